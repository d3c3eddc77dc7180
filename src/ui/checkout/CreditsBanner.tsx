import type { UserPreferences } from '@/core/user/UserPreferences';

type Props = {
	/** Travel credit that the booking earns, in the same currency as `total`. */
	credits: number;
	/** What the traveller pays. */
	total: number;
	currencyCode: string;
	currencyRate: number;
	isSignedIn: boolean;
	user?: Pick<UserPreferences, 'first_name' | 'email'> | null;
	/** The city that the trip goes to. */
	destination: string;
	onSignIn: () => void;
};

/** Greets the traveller of a checkout and says what the booking earns. */
export function CreditsBanner(_: Props) {
	return null;
}
