import type { Operations } from '../Operation';
import { deals } from './deals';
import { winners } from './winners';

export const homeOperations: Operations = {
	'GET deals.php': deals,
	'GET winners.php': winners,
};
