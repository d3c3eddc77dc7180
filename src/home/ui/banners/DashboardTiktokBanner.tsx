/*
 * Draws a card for the creator programme, with texts and a button over a picture. The subtitle's
 * figures come from the first of the sponsored tiers, and the button's destination depends on
 * whether the user's account is linked.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';
import { creditText } from '@/core/user/SponsoredProgram';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { useIsTokTokLinked, useSponsoredAPITiers } from '@/queries/creatorProgram';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { behindContent, Picture } from '@/ui/images/Picture';
import { Colors } from '@/ui/theme/Colors';
import { Radius, Space, Typography } from '@/ui/theme/theme';

const { tiktok: texts } = LocalizedStrings.dashboard;

/** Links to the creator programme. */
export function DashboardTiktokBanner() {
	const navigation = useAppNavigation();
	const isLinked = useIsTokTokLinked();
	// Takes the first tier. An empty list leaves entry undefined, and the subtitle then shows tier
	// 0. The data has to be an array from the first render on, or the destructuring throws.
	const [entry] = useSponsoredAPITiers().data;
	// Later siblings are drawn above earlier ones, so the picture and the shade have to come
	// before the texts.
	return (
		<View style={styles.banner}>
			<Picture fit="cover" source={Images.tiktok.banner2} style={styles.ground} />
			<LinearGradient colors={shade} style={StyleSheet.absoluteFill} />
			<Text accessibilityRole="header" style={styles.title}>
				{texts.title}
			</Text>
			<Text style={styles.subtitle}>
				{texts.subtitle(entry?.tier ?? 0, creditText(entry?.credits))}
			</Text>
			<Button
				onPress={() =>
					navigation.navigate('InnerModal', {
						screen: isLinked ? 'TikTokViews' : 'TikTokLanding',
					})
				}
				style={ButtonShape.normal}
				text={texts.cta}
			/>
		</View>
	);
}

/** Darkens the top of the picture, where texts are on a bright sky. */
const shade = ['rgba(6, 20, 50, 0.65)', 'rgba(6, 20, 50, 0)'] as const;

/**
 * Hiding the overflow cuts the picture and the shade to the rounded corners. The minimum height
 * plus the top margin equals the minimum height of the band in DashboardBannerNews.
 */
const styles = StyleSheet.create({
	banner: {
		alignItems: 'center',
		borderRadius: Radius.large,
		gap: Space.m,
		justifyContent: 'center',
		marginHorizontal: Space.l,
		marginTop: Space.l,
		minHeight: 187,
		overflow: 'hidden',
		padding: Space.l,
	},
	ground: behindContent,
	title: { ...Typography.title, color: Colors.white, textAlign: 'center' },
	subtitle: { ...Typography.body, color: Colors.white, textAlign: 'center' },
});
