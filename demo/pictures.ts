/*
 * Maps the picture addresses that the app asks for to functions that draw the pictures on request.
 * The routes take the city, hotel, shape or code from the path, mostly without the file's ending,
 * and hand it to a drawing function, whose result is the response. A few names lead to deliberate
 * failures or delays instead, so that the app's handling of missing, broken and slow pictures can
 * be seen.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { Hono } from 'hono';
import { hotelView } from './hotels/hotelViews';
import { carPicture } from './pictures/carPicture';
import { cityPicture, cityView } from './pictures/cityPicture';
import { hotelPhoto } from './pictures/hotelPhoto';
import { airlineIcon, hintIcon, partnerLogo } from './pictures/icons';

/** This airline has flights but no icon, to show the app's fallback. */
const airlineWithoutIcon = 'KQ';

/**
 * Cuts off just the last ending: "a.b.png" becomes "a.b", and a name without a dot stays as it is.
 */
const withoutEnding = (file: string) => file.replace(/\.\w+$/, '');

export const pictures = new Hono()
	.get('/:folder{cities(_\\d+)?}/:file', ({ req }) => cityPicture(withoutEnding(req.param('file'))))
	.get('/img/airlines-favicon/:file{[A-Z0-9]+\\.png}', (context) => {
		const code = withoutEnding(context.req.param('file'));
		return code === airlineWithoutIcon ? context.notFound() : airlineIcon(code);
	})
	.get('/img/tarv-flights/:file', ({ req }) => hotelPhoto(req.param('file'), 'front'))
	.get('/img/hotels/:hotel/:file', ({ req }) => hotelView(req.param('hotel'), req.param('file')))
	.get('/img/stories/:city/:file', async (context) => {
		const view = withoutEnding(context.req.param('file'));
		// Answers with status 200 but no image data, so the browser has a broken picture, not a
		// missing one.
		if (view === 'lost') return context.text('');
		// After the four seconds, "slow" is drawn like any other view.
		if (view === 'slow') await wait(4_000);
		return cityView(context.req.param('city'), view);
	})
	.get('/img/cars/:shape/:file', (context) => {
		const { shape, file } = context.req.param();
		// Reply with an empty picture: browsers log an error for a missing one, but not for a broken
		// one.
		return carPicture(shape, withoutEnding(file)) ?? context.text('');
	})
	.get('/img/partners/:file{[A-Za-z ]+\\.png}', ({ req }) =>
		partnerLogo(withoutEnding(req.param('file'))),
	)
	.get('/img/hint/:file{[a-z]+\\.png}', ({ req }) => hintIcon(withoutEnding(req.param('file'))))
	.get('/img/flights/world.svg', () => hintIcon('world'))
	.get('/img/flights/continents/:file{[a-z]+\\.svg}', ({ req }) =>
		hintIcon(withoutEnding(req.param('file'))),
	);
