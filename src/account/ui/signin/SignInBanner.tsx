import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { Colors } from '@/ui/theme/Colors';
import { Space, Typography } from '@/ui/theme/theme';

/** US dollars. */
const registrationBonus = 10;

/** On the smallest phones the choice of services needs the room. */
const isTall = (windowHeight: number) => windowHeight > 568;

export const bannerHeight = (windowHeight: number) => (isTall(windowHeight) ? 190 : 100);

/** What a new account is worth. */
export function SignInBanner({ windowHeight }: { windowHeight: number }) {
	return (
		<View style={[styles.banner, { height: bannerHeight(windowHeight) }]}>
			<Picture
				fit="cover"
				source={Images.signin.background}
				style={[styles.picture, !isTall(windowHeight) && styles.pale]}
			/>
			<PriceWithCurrencyText
				accessibilityRole="header"
				price={registrationBonus}
				style={styles.title}
				transformPrice={LocalizedStrings.auth.bannerHeader1}
			/>
			<Text style={styles.subtitle}>{LocalizedStrings.auth.bannerHeader2}</Text>
		</View>
	);
}

const styles = StyleSheet.create({
	banner: {
		backgroundColor: Colors.marine,
		gap: Space.xs,
		justifyContent: 'flex-end',
		overflow: 'hidden',
		paddingBottom: Space.l,
		paddingHorizontal: 48,
	},
	picture: { height: '100%', left: 0, position: 'absolute', top: 0, width: '100%' },
	pale: { opacity: 0.4 },
	title: {
		...Typography.title,
		color: Colors.white,
		fontSize: 26,
		lineHeight: 32,
		textAlign: 'center',
	},
	subtitle: { ...Typography.body, color: Colors.white, textAlign: 'center' },
});
