// Draws the PNG files for phone builds: node --import tsx scripts/drawIcons.mjs
import { readFileSync } from 'node:fs';
import { launchBrowser } from '../e2e/launchBrowser.ts';

const folder = 'img/app';

/**
 * `part` is the drawing's share of the side. Android crops icons by a third, in a shape that
 * depends on the phone.
 */
const pictures = [
	{ name: 'icon', side: 1024, ground: 'sky', drawing: 'mark', part: 0.66 },
	{ name: 'sky', side: 432, ground: 'sky' },
	{ name: 'foreground', side: 432, drawing: 'mark', part: 0.46 },
	{ name: 'splash', side: 600, drawing: 'mark', part: 1 },
	{ name: 'notification', side: 96, drawing: 'mark', part: 0.92 },
	{ name: 'shortcuts/star_fill', side: 432, drawing: 'shortcuts/star_fill', part: 0.3 },
	{
		name: 'shortcuts/questionmark_circle',
		side: 432,
		drawing: 'shortcuts/questionmark_circle',
		part: 0.3,
	},
];

const layer = (drawing, part = 1) => {
	const svg = readFileSync(`${folder}/${drawing}.svg`, 'utf8');
	return `<div style="position: absolute; inset: ${((1 - part) / 2) * 100}%">${svg}</div>`;
};

const browser = await launchBrowser();
const page = await browser.newPage();
for (const { name, side, ground, drawing, part } of pictures) {
	await page.setViewportSize({ width: side, height: side });
	await page.setContent((ground ? layer(ground) : '') + (drawing ? layer(drawing, part) : ''));
	await page.screenshot({ path: `${folder}/${name}.png`, omitBackground: !ground });
}
await browser.close();
