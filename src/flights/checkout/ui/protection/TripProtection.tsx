import type { ProtectionState } from '../../model/protection';

type Props = {
	protection: ProtectionState;
	/** Those who have a seat of their own. */
	passengers: number;
	/** Travel credit that the booking earns. */
	credits: number;
	isHiddenCity: boolean;
	onAnswerInsurance: (isWanted: boolean) => void;
	onAnswerBaggage: (isWanted: boolean) => void;
	/** The insurer's page said nothing for 3 seconds. */
	onPageFailure: () => void;
};

/** What can be bought to protect the trip. */
export function TripProtection(_: Props) {
	return null;
}
