/*
 * Lists the charges of a rental and its total in the user's currency. The model decides which rows
 * there are and gets a formatter bound to the current currency, while the total is drawn by a
 * price component of its own. The row for taxes and fees can open a sheet with the individual
 * fees.
 */
import { StyleSheet, Text, View } from 'react-native';
import { UserCurrencyContext, useUserCurrencyContext } from '@/contexts/session';
import { convertPrice } from '@/core/prices/convertPrice';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { DashedLine } from '@/ui/flights/DashedLine';
import { showSheet } from '@/ui/popups/Sheet';
import { ChargeRow } from '@/ui/price/ChargeRow';
import {
	DefaultPriceTextOptionsWithCents,
	PriceWithCurrencyText,
} from '@/ui/price/PriceWithCurrencyText';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { type CarCharges, chargeRows } from '../../../model/booking/charges';
import type { Fee } from '../../../model/booking/RentalPrice';
import { TaxesAndFeesOverlay } from './overlays';

type Props = CarCharges & {
	/** The individual fees; empty if they are unknown. */
	fees: readonly Fee[];
	/**
	 * Passed on to chargeRows, and false if left out. A row named 'dueNow' is set in the accent
	 * colour.
	 */
	hasDueNow?: boolean;
};

const texts = LocalizedStrings.cars.booking.details;

/** The price of a rental, in the currency of the screen. */
export function CarChargesSummary({ fees, hasDueNow = false, ...charges }: Props) {
	const styles = getStyles(useTheme());
	// Kept whole as well as taken apart, because the sheet's provider needs the complete context
	// value.
	const currency = useUserCurrencyContext();
	const { currency_rate, currency_code } = currency;
	// The rate and the code come from the same context value, so each amount is converted and
	// labelled for one currency.
	const rows = chargeRows(charges, hasDueNow, (amount) =>
		convertPrice(amount, { showCents: true }, currency_rate, currency_code),
	);
	// The total given here is the sum of the fees, not the price of the rental. The overlay
	// compares it with the last fee to recognise a sum row. An open sheet keeps the currency it
	// was created with.
	const showFees = () =>
		showSheet(
			// Popups are rendered outside the screen, so they need the context again.
			<UserCurrencyContext value={currency}>
				<TaxesAndFeesOverlay fees={fees} total={charges.price.fees} />
			</UserCurrencyContext>,
		);
	// Only the 'fees' row can get a press handler, and only if there are fees to list. With an
	// empty list it stays undefined, so no empty sheet can be opened.
	return (
		<View style={styles.list}>
			<Text accessibilityRole="header" style={styles.heading}>
				{texts.summaryOfCharges}
			</Text>
			{rows.map(({ name, title, amount }) => (
				<ChargeRow
					key={name}
					look={name === 'dueNow' && styles.dueNow}
					onPress={name === 'fees' && fees.length > 0 ? showFees : undefined}
					price={amount}
					title={title}
				/>
			))}
			<View style={styles.divider}>
				<DashedLine />
				<Text style={styles.totalTitle}>{inCapitals(texts.totalCharges)}</Text>
				<DashedLine />
			</View>
			<PriceWithCurrencyText
				options={DefaultPriceTextOptionsWithCents}
				price={charges.price.total}
				style={styles.total}
			/>
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		list: { gap: Space.s },
		heading: { ...Typography.heading, color: colors.text },
		dueNow: { color: colors.accent, fontFamily: Fonts.medium },
		divider: { alignItems: 'center', flexDirection: 'row', gap: Space.m, marginTop: Space.xs },
		totalTitle: { ...Typography.label, color: colors.mutedText },
		total: {
			color: colors.text,
			fontFamily: Fonts.bold,
			fontSize: 24,
			lineHeight: 30,
			textAlign: 'center',
		},
	}),
);
