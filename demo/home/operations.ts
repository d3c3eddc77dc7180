/*
 * Maps the requests of the home screen to their handlers, by HTTP method and file name.
 */
import type { Operations } from '../Operation';
import { deals } from './deals';
import { stories } from './stories';
import { searchRoute } from './widgetSearch';
import { winners } from './winners';

export const homeOperations: Operations = {
	'GET deals.php': deals,
	'GET stories.php': stories,
	'GET winners.php': winners,
	'POST widget_search.php': searchRoute,
};
