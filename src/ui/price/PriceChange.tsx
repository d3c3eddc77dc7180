import { StyleSheet } from 'react-native';
import { useUserCurrencyContext } from '@/contexts/session';
import { exact } from '@/core/prices/exact';
import { Radius, Roles, Typography, themedStyle, useTheme } from '../theme/theme';
import { PriceWithCurrencyText } from './PriceWithCurrencyText';

/** The price change of a tracked search, in US cents. */
export function PriceChange({ cents }: { cents: number }) {
	const styles = getStyles(useTheme());
	const { currency_rate } = useUserCurrencyContext();
	// Rounded down to whole units of the user's currency, so that a fall by a few cents counts.
	const change = Math.floor(exact((cents / 100) * currency_rate));
	return (
		<PriceWithCurrencyText
			currencyRate={1}
			options={options}
			price={change}
			style={[styles.badge, change < 0 && styles.fall, change > 0 && styles.rise]}
		/>
	);
}

const options = { showCents: false, hideCurrency: true, showPlusSign: true, zeroSymbol: '－' };

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		badge: {
			...Typography.caption,
			borderRadius: Radius.small,
			color: colors.mutedText,
			overflow: 'hidden',
			paddingHorizontal: 6,
			paddingVertical: 2,
		},
		fall: { backgroundColor: 'rgb(0, 216, 162)', color: colors.textOnColor },
		rise: { backgroundColor: 'rgb(255, 81, 126)', color: colors.textOnColor },
	}),
);
