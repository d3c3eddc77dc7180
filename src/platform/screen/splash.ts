import type { Splash } from '../contracts/Screen';

export const splash: Splash = {
	// The page itself contains it, so that it shows before any script has loaded.
	hold() {},
	async hide() {
		const cover = document.querySelector<HTMLElement>('#splash');
		if (!cover) return;
		cover.style.pointerEvents = 'none';
		await cover.animate({ opacity: 0 }, 250).finished;
		cover.remove();
	},
};
