/*
 * Makes the phones' bundles current, or ends with an error.
 */
import { build } from './build.mjs';
import { prepare } from './prepare.mjs';
import { stop } from './stop.mjs';

await prepare();
if (!(await build('phones'))) stop('The bundles for the phones could not be built.');
