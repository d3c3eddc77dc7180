/*
 * Lists the partners that sell a trip below a header with notes, one row per offer. A tap reports
 * the option to the caller and then opens its address through the in-app browser. The row
 * component knows nothing of this order and just calls what it is given. Options appear in the
 * order in which they arrive, without sorting or filtering.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import type { Direction } from '@/core/trip/Direction';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '@/ui/buttons/Button';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { RemoteImage } from '@/ui/remoteImages/RemoteImage';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { PartnerLinkOption } from '../../model/whereToBook';
import { PartnerLinksHeader } from './PartnerLinksHeader';

interface ListProps {
	options: readonly PartnerLinkOption[];
	shouldShowPriceDiscrepancyNotice: boolean;
	showBookOtherFlightReminder?: Direction;
	/** Called before the partner's page opens. */
	onBookNow: (option: PartnerLinkOption) => void;
}

/** The partners that sell the trip. There are too few to need a recycling list. */
export function PartnersLinkList({ options, onBookNow, ...notices }: ListProps) {
	const styles = getStyles(useTheme());
	// The report comes first and is not awaited, so a slow one cannot hold up the page. If the
	// callback throws, though, the page does not open.
	const didTapBookNow = (option: PartnerLinkOption) => {
		onBookNow(option);
		InAppBrowser.openTarvolinRedirect(option.bookUrl);
	};
	// The rest object holds the two notice props, whose names match those of the header, so a new
	// prop in ListProps would be passed on to it too unless it is taken out above. Rows are keyed
	// by bookUrl, so two options must not share an address, even if their names differ.
	return (
		<ScrollView alwaysBounceVertical contentContainerStyle={styles.list}>
			<PartnerLinksHeader
				{...notices}
				style={styles.header}
				title={LocalizedStrings.flights.booking.partnersLinks.bookingLinks}
			/>
			{options.map((option) => (
				<PartnerLink key={option.bookUrl} onBookNow={() => didTapBookNow(option)} option={option} />
			))}
		</ScrollView>
	);
}

interface RowProps {
	option: PartnerLinkOption;
	onBookNow: () => void;
}

/** A partner's offer, in the currency of the partner's page. */
function PartnerLink({ option, onBookNow }: RowProps) {
	const styles = getStyles(useTheme());
	// An empty partnerName falls back to the name as well, which ?? would not do. With the
	// partnerName 'Paper Plane' and the name 'Skyscanner', the row says 'Paper Plane'.
	const seller = option.partnerName || option.name;
	// The price is already in the partner's currency, hence the rate of 1: 123.9 with the code EUR
	// appears as €123, whatever rate the option carries.
	return (
		<View style={styles.row}>
			<PriceWithCurrencyText
				currencyCode={option.currency.currency_code}
				currencyRate={1}
				price={option.price}
				style={styles.price}
			/>
			<View style={styles.partner}>
				<RemoteImage
					forceHeight={false}
					height={40}
					label={seller}
					placeholderImageText={seller}
					placeholderImageTextStyle={styles.name}
					resizeMode="contain"
					showLoading={false}
					url={option.logoUrl}
					width={72}
				/>
				<Button onPress={onBookNow} style={styles.button} text={LocalizedStrings.flights.bookNow} />
			</View>
		</View>
	);
}

/**
 * The price only grows, so its own width still counts when the row decides whether to wrap. With
 * flex 1 it would start from a width of 0 and be squeezed instead of sending the partner block to
 * the next line. The automatic left margin keeps that block at the right edge there too.
 */
const getStyles = themedStyle(Roles, ({ surface, line, text }) =>
	StyleSheet.create({
		list: {
			alignSelf: 'center',
			gap: Space.m,
			maxWidth: 600,
			paddingBottom: Space.l,
			paddingHorizontal: Space.l,
			width: '100%',
		},
		header: { marginBottom: Space.s },
		row: {
			alignItems: 'center',
			backgroundColor: surface,
			borderColor: line,
			borderRadius: Radius.medium,
			borderWidth: 1,
			flexDirection: 'row',
			flexWrap: 'wrap',
			gap: Space.m,
			minHeight: 70,
			paddingHorizontal: Space.m,
			paddingVertical: Space.m,
		},
		price: { color: text, flexGrow: 1, fontFamily: Fonts.bold, fontSize: 18 },
		/** Wraps below the price if there is no room beside it. */
		partner: { alignItems: 'center', flexDirection: 'row', gap: Space.m, marginLeft: 'auto' },
		name: { ...Typography.body, color: text, textAlign: 'center' },
		button: { borderRadius: 2, height: 40, maxWidth: 140 },
	}),
);
