import { build } from 'esbuild';
import { Hono } from 'hono';

/** Bundles the page with the phone and the panel at each visit, which is quick enough. */
async function bundle() {
	const { outputFiles } = await build({
		entryPoints: ['panel/main.ts'],
		bundle: true,
		write: false,
		outdir: 'panel',
		format: 'esm',
	});
	const text = (ending: string) =>
		outputFiles.find(({ path }) => path.endsWith(ending))?.text ?? '';
	return { script: text('.js'), styles: text('.css') };
}

export const panel = new Hono().get('/', async (context) => {
	const { script, styles } = await bundle();
	// Keeps iPhones from enlarging the page at each tap on a text field. People can still zoom.
	const isIPhone = /iPhone/.test(context.req.header('User-Agent') ?? '');
	return context.html(`<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1${isIPhone ? ', maximum-scale=1' : ''}">
<title>Tarvolin</title>
<style>${styles}</style>
</head>
<body><script type="module">${script.replaceAll('</script', '<\\/script')}</script></body>
</html>`);
});
