/*
 * Covers the page with one plain element, then fades it out and removes it.
 */
import type { Splash } from './contracts/Screen';

const fadeTime = 250;
let cover: HTMLElement | undefined;

export const splash: Splash = {
	hold() {
		if (cover) return;
		cover = document.createElement('div');
		cover.style.cssText = `position:fixed;inset:0;z-index:100000;background:#162a47;transition:opacity ${fadeTime}ms`;
		document.body.append(cover);
	},
	async hide() {
		// Forgetting the cover first lets hold() add a new one while the old one still fades.
		const leaving = cover;
		cover = undefined;
		if (!leaving) return;
		leaving.style.opacity = '0';
		leaving.style.pointerEvents = 'none';
		setTimeout(() => leaving.remove(), fadeTime);
	},
};
