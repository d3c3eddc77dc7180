/*
 * Serves plain HTML pages, most of them built by the one template standInPage from a title and
 * some lines. The partner route echoes the path and query it was called with, so the page shows
 * what the app opened. The short-link route redirects instead, to an address looked up in
 * shortLinks, a map that lives in memory and starts empty. Both constants are declared below the
 * routes, which works because the handlers read them on a request, after the module has loaded.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';

/** Pages of partners and of the web site that the app opens in its browser. */
export const pages = new Hono()
	.get('/partner/:name/*', (context) => {
		const { path } = context.req;
		const name = context.req.param('name');
		// Keeps what follows the partner's name, slashes included: /partner/x/stays/12 gives
		// "stays/12", and /partner/x/ gives an empty string.
		const within = decodeURIComponent(path.slice(`/partner/${name}/`.length));
		const asked = Object.entries(context.req.query()).map(([key, value]) => `${key}: ${value}`);
		// An empty rest is left out, so that the page does not start with a blank row.
		return context.html(standInPage(name, [...(within ? [within] : []), ...asked]));
	})
	.get('/terms', (context) => context.html(standInPage('Terms and privacy', ['Travel safely.'])))
	.get('/insights', (context) => context.html(standInPage('Traveler insights', ['Travel wisely.'])))
	.get('/guarantee/claim', (context) =>
		context.html(standInPage('Claim the guarantee', ['Tell us.'])),
	)
	.get('/s/:key', (context) => {
		const address = shortLinks.get(context.req.param('key'));
		// An unknown key gives undefined and so a 404 rather than a redirect to nowhere.
		return address ? context.redirect(address) : context.notFound();
	});

/** Stands in for a page of the web site or of a partner. */
export const standInPage = (
	title: string,
	lines: (string | Promise<string>)[],
) => html`<!doctype html>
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
p, section div { margin: 1rem 0; overflow-wrap: anywhere; }
button { display: block; width: 100%; margin: .75rem 0; padding: .75rem; border: 0; border-radius: 8px; background: #2268c7; color: #fff; font: inherit; }
button + button { background: #e4eaee; color: inherit; }
small { color: #61727f; }
</style>
</head>
<body><main>
<h1>${title}</h1>
<section>${lines.map((line) => html`<div>${line}</div>`)}</section>
<p><small>A stand-in page of the demo: nothing can be bought here.</small></p>
</main></body>
</html>`;

/** Long addresses by the last part of their short ones. */
export const shortLinks = new Map<string, string>();
