/*
 * Assembles the demo's web site by mounting each part under its path. `pages` and `pictures` share
 * the root, and `pages` gets the first chance to answer. `siteWithApp` puts the built app behind
 * all this, and there the order matters: the site's own routes come first, then the app's files,
 * and last a catch-all that returns the app's HTML for any other address. A missing file under the
 * app's folders gives a 404 instead of that HTML. Compression applies only to what is registered
 * after it.
 */
import { readFile } from 'node:fs/promises';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { compress } from 'hono/compress';
import { demoRemoteConfig } from '@/platform/services/demoRemoteConfig';
import { mailbox } from './account/mailbox';
import { googlePlaces } from './booking/addressSearch';
import { faults } from './faults';
import { bank } from './flights/bank';
import { offerStyles } from './flights/insurance';
import { mapLibrary } from './game/mapLibrary';
import { gameSettings } from './game/rounds';
import { streetPicture } from './game/streetPicture';
import { newsletters } from './home/newsletters';
import { operations } from './operations';
import { pages } from './pages';
import { panel } from './panel';
import { pictures } from './pictures';

/** Everything on the web site except the app itself. */
export const site = new Hono({ strict: false })
	.route('/api', operations)
	.get('/demo/remote-config', (context) =>
		context.text(JSON.stringify(demoRemoteConfig, undefined, '\t')),
	)
	.route('/demo/faults', faults)
	.route('/demo/bank', bank)
	.route('/css', offerStyles)
	.route('/demo/mailbox', mailbox)
	.route('/demo/maps/api/place', googlePlaces)
	.route('/demo/maps/api/js', mapLibrary)
	.route('/demo/game', gameSettings)
	.route('/img/game', streetPicture)
	.route('/demo/catalogs/Newsletters', newsletters)
	.route('/panel', panel)
	.route('/', pages)
	.route('/', pictures);

/** The web site with the built app, which handles every other address as a link. */
export const siteWithApp = (folder: string) =>
	new Hono({ strict: false })
		.route('/', site)
		.use(compress())
		.get('/:folder{_expo|assets}/*', serveStatic({ root: folder }), (context) => context.notFound())
		.get('*', async (context) => {
			// Otherwise browsers would go on showing an earlier build.
			context.header('Cache-Control', 'no-cache');
			// Read again on each request, so a new build shows up without restarting the server.
			return context.html(await readFile(`${folder}/index.html`, 'utf8'));
		});
