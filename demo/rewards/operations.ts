import type { Operations } from '../Operation';
import { creatorOperations } from './creatorProgram';

export const rewardsOperations: Operations = {
	...creatorOperations,
	'GET affiliate_balance.php': ({ session }) => {
		const isSignedIn = session?.account.user.pseudo === false;
		return {
			success: true,
			available_balance: isSignedIn ? 42.5 : 0,
			locked_balance: isSignedIn ? 18 : 0,
			total_payout: isSignedIn ? 120 : 0,
			credit_spent: isSignedIn ? 35 : 0,
		};
	},
};
