import { StyleSheet, View } from 'react-native';
import { useSponsoredAPI } from '@/contexts/creatorProgram';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { Colors } from '@/ui/theme/Colors';
import { Fonts } from '@/ui/theme/theme';

const RewardsBalanceFormat = (amount: string) => `+ ${amount}`;

/** The creator's credit, in the user's own currency. It goes while the figures are being read. */
export function TikTokViewsNavigationHeader() {
	const { data, isFetching } = useSponsoredAPI();
	const credits = data?.summary.credits;
	if (isFetching || credits === undefined) return null;
	return (
		<View style={styles.badge}>
			<PriceWithCurrencyText
				price={credits}
				style={styles.text}
				transformPrice={RewardsBalanceFormat}
			/>
		</View>
	);
}

const styles = StyleSheet.create({
	badge: {
		backgroundColor: '#36ae86',
		borderRadius: 2,
		marginHorizontal: 10,
		paddingHorizontal: 6,
		paddingVertical: 2,
	},
	text: { color: Colors.white, fontFamily: Fonts.medium, fontSize: 12 },
});
