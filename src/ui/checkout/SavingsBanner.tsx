type Props = {
	/** How much less the booking costs than elsewhere; above 0. */
	savings: number;
	/** Travel credit that the booking earns. */
	credits: number;
	/** What the traveller pays. */
	total: number;
	/** Of all three. */
	currencyCode: string;
	currencyRate: number;
	isHiddenCity?: boolean;
};

/** Tells the traveller of a checkout what the booking saves. */
export function SavingsBanner(_: Props) {
	return null;
}
