import { html } from 'hono/html';

/** Stands in for a page of the product's web site or of a partner. */
export const standInPage = (title: string, lines: string[]) => html`<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
body { margin: 0; font: 16px/1.5 Roboto, system-ui, sans-serif; color: #22313f; background: #f4f7f9; }
main { max-width: 34rem; margin: 0 auto; padding: 2rem 1.25rem; }
section { background: #fff; border-radius: 12px; padding: 1.25rem 1.5rem; box-shadow: 0 1px 4px #0002; }
h1 { font-size: 1.5rem; margin: 0 0 1rem; }
p { overflow-wrap: anywhere; }
small { color: #61727f; }
</style>
</head>
<body><main>
<h1>${title}</h1>
<section>${lines.map((line) => html`<p>${line}</p>`)}</section>
<p><small>A stand-in page of the demo: nothing can be bought here.</small></p>
</main></body>
</html>`;
