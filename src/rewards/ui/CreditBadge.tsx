import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { Colors } from '@/ui/theme/Colors';
import { Fonts } from '@/ui/theme/theme';

/** Room that a title must leave at each side, so that it doesn't touch the badge. */
export const BADGE_SPACE = 106;

const rewardsBalanceFormat = (amount: string) => `+ ${amount}`;

/** Travel credit in a header, in the user's currency. */
export const CreditBadge = (
	credit: Pick<ComponentProps<typeof PriceWithCurrencyText>, 'price' | 'options'>,
) => (
	<View style={styles.badge}>
		<PriceWithCurrencyText {...credit} style={styles.text} transformPrice={rewardsBalanceFormat} />
	</View>
);

const styles = StyleSheet.create({
	badge: {
		backgroundColor: '#36ae86',
		borderRadius: 2,
		marginLeft: 'auto',
		marginRight: 10,
		// Browsers leave no more room beside the title.
		maxWidth: 88,
		paddingHorizontal: 6,
		paddingVertical: 2,
	},
	text: { color: Colors.white, fontFamily: Fonts.medium, fontSize: 12 },
});
