/*
 * Gathers the operations for rewards: those of the creator programme, the statistics, and the
 * balance and history of an account, both for signed-in users only.
 */
import type { Operations } from '../Operation';
import { creatorOperations } from './creatorProgram';
import { balanceOf, historyOf } from './history';
import { statistics } from './statistics';

export const rewardsOperations: Operations = {
	...creatorOperations,
	'GET affiliate_balance.php': ({ session }) => {
		const account = session?.account;
		// Compares with false, so that a missing session or account is refused too.
		return account?.user.pseudo === false
			? { success: true, ...balanceOf(account) }
			: { success: false, message: 'Please sign in first.' };
	},
	'GET affiliate_history.php': ({ session }) => {
		const account = session?.account;
		return account?.user.pseudo === false
			? { success: true, historyData: historyOf(account) }
			: { success: false, message: 'Please sign in first.' };
	},
	'GET affiliate_statistics.php': statistics,
};
