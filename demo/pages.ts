import { Hono } from 'hono';
import { shortLinks } from './shortLinks';
import { standInPage } from './standInPage';

/** Pages of partners and of the product's web site that the app opens in its browser. */
export const pages = new Hono()
	.get('/partner/:name/*', (context) => {
		const { path } = context.req;
		const name = context.req.param('name');
		const within = decodeURIComponent(path.slice(`/partner/${name}/`.length));
		const asked = Object.entries(context.req.query()).map(([key, value]) => `${key}: ${value}`);
		return context.html(standInPage(name, [...(within ? [within] : []), ...asked]));
	})
	.get('/terms', (context) => context.html(standInPage('Terms and privacy', ['Travel safely.'])))
	.get('/insights', (context) => context.html(standInPage('Traveler insights', ['Travel wisely.'])))
	.get('/guarantee/claim', (context) =>
		context.html(standInPage('Claim the guarantee', ['Tell us.'])),
	)
	.get('/s/:key', (context) => {
		const address = shortLinks.get(context.req.param('key'));
		return address ? context.redirect(address) : context.notFound();
	});
