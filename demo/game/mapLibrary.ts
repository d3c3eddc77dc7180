/*
 * Bundles the map code in memory with esbuild and serves it as one script. The `map` setting is
 * read anew on each request and can turn the reply into a 503 or hold it back for five seconds.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { build } from 'esbuild';
import { Hono } from 'hono';
import { remembered } from '../data/seeded';
import { settings } from './rounds';

const libraryText = remembered(
	() => '',
	async () => {
		const { outputFiles } = await build({
			entryPoints: ['demo/game/map.ts'],
			bundle: true,
			minify: true,
			write: false,
			format: 'iife',
		});
		return outputFiles[0]?.text ?? '';
	},
);

const patience = 5000;

/** The map library that the game's pages load. */
export const mapLibrary = new Hono().get('/', async (context) => {
	if (settings.map === 'never') return context.text('Told to fail.', 503);
	if (settings.map === 'late') await wait(patience);
	return context.body(await libraryText(), 200, {
		'Content-Type': 'text/javascript; charset=utf-8',
	});
});
