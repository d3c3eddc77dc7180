/*
 * Draws one row for a partner's offer: the price on the left, then the logo and a button. It keeps
 * no state and opens nothing itself; a tap goes straight to the caller's callback, which is left
 * to report it and open the page. The colours come from a local palette with one set per theme.
 */
import { StyleSheet, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '@/ui/buttons/Button';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { RemoteImage } from '@/ui/remoteImages/RemoteImage';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';
import type { PartnerLinkOption } from '../../model/whereToBook';

interface Props {
	option: PartnerLinkOption;
	onBookNow: () => void;
}

/** A partner's offer, priced as the partner's own page will show it. */
export function PartnerLink({ option, onBookNow }: Props) {
	const styles = getStyles(useTheme());
	// The rate of 1 shows the price unconverted beside its own currency code. Passing the option's
	// rate would change the amount: 123.9 at a rate of 0.9 would become 111.51.
	return (
		<View style={styles.row}>
			<PriceWithCurrencyText
				currencyCode={option.currency.currency_code}
				currencyRate={1}
				price={option.price}
				style={styles.price}
			/>
			<RemoteImage
				forceHeight={false}
				height={40}
				label={option.name}
				placeholderImageText={option.name}
				placeholderImageTextStyle={styles.name}
				resizeMode="contain"
				showLoading={false}
				url={option.logoUrl}
				width={80}
			/>
			<Button onPress={onBookNow} style={styles.button} text={LocalizedStrings.flights.bookNow} />
		</View>
	);
}

const palette = {
	light: {
		row: Colors.white,
		border: Colors.border,
		text: Colors.marine,
		button: Colors.clearBlueTwo,
	},
	dark: {
		row: DarkColors.whiteTwo,
		border: DarkColors.border,
		text: DarkColors.marine,
		button: DarkColors.clearBlueTwo,
	},
};

/**
 * The price has flex 1, so it takes the width that the logo and the button leave over and pushes
 * them to the right edge.
 */
const getStyles = themedStyle(palette, ({ row, border, text, button }) =>
	StyleSheet.create({
		row: {
			alignItems: 'center',
			backgroundColor: row,
			borderColor: border,
			borderRadius: 8,
			borderWidth: 1,
			flexDirection: 'row',
			gap: 16,
			minHeight: 70,
			paddingHorizontal: 16,
			paddingVertical: 12,
		},
		price: { color: text, flex: 1, fontFamily: Fonts.bold, fontSize: 18 },
		name: { color: text, fontSize: 13, textAlign: 'center' },
		button: { backgroundColor: button, borderRadius: 6, maxWidth: 140, minHeight: 44 },
	}),
);
