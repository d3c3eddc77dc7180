/**
 * Texts for the list of charges. The traveler counts are plural entries, which need two values:
 * count picks the form and formatted_number is what the reader sees, and formattedNumber supplies
 * both. A count of 0 gives "No Adults", 1 gives "1 Adult" and 12345 gives "12,345 Adults". As zero
 * and one spell the number out, translations of these two forms can't use the placeholder either;
 * the catalogue tests compare form by form.
 */
export const chargeSummary = {
	charge_summary_number_of_adults: {
		zero: 'No Adults',
		one: '1 Adult',
		other: '{{formatted_number}} Adults',
	},
	charge_summary_number_of_children: {
		zero: 'No Children',
		one: '1 Child',
		other: '{{formatted_number}} Children',
	},
	charge_summary_number_of_infants_lap: {
		zero: 'No Infants (lap)',
		one: '1 Infant (lap)',
		other: '{{formatted_number}} Infants (lap)',
	},
	charge_summary_number_of_infants_seat: {
		zero: 'No Infants (seat)',
		one: '1 Infant (seat)',
		other: '{{formatted_number}} Infants (seat)',
	},
	charge_summary_tarvolin_benefits: 'Tarvolin Benefits',
	charge_summary_tarvolin_discount: 'Tarvolin Discount',
	charge_summary_affiliate_discount: 'Rewards Used',
	charge_summary_summary: 'Summary of charges',
	charge_summary_total_charges: 'Total Charges',
	charge_summary_trip_protection: 'Trip Protection (Allianz)',
	charge_summary_baggage_protection: 'Baggage Protection (Blue Ribbon)',
	charge_summary_unconfirmed: 'Unconfirmed',
	charge_summary_rewards_earned: 'Rewards Earned',
	charge_summary_guarantee_disclaimer:
		'*Allows us to offer Tarvolin Guarantee and operate the Tarvolin platform.',
	charge_summary_fee_title: 'Optional Tip',
	charge_summary_fee_description:
		'Tarvolin has fought the airlines to make flights more affordable. As a result, they don’t pay us anything. Support our mission and help us stand up to these big companies.',
	charge_summary_turn_on_tipping: 'Turn on tipping to earn rewards for this booking.',
} as const;
