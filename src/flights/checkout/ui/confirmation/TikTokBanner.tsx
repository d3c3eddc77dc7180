/*
 * Draws an advertising banner with the terms of the entry tier and a button into the creator
 * programme. The tiers come from one query and the link state from another, read by the button
 * itself. Tablets get another picture and a lower banner, while the content stays the same.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { creditText } from '@/core/user/SponsoredProgram';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { useIsTokTokLinked, useSponsoredAPITiers } from '@/queries/creatorProgram';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { behindContent, Picture } from '@/ui/images/Picture';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Radius, Space, Typography } from '@/ui/theme/theme';

const texts = LocalizedStrings.flights.booking.confirmation.tiktok;

/** Invites travellers to the creator programme after a booking. */
export function TikTokBanner() {
	// The first tier in the list is the one advertised. An empty list leaves entry undefined, and
	// the subtitle is then built with 0 as the tier and without credits.
	const [entry] = useSponsoredAPITiers().data;
	const { banner1, banner2 } = Images.tiktok;
	return (
		<View style={[styles.banner, DeviceProfile.isPad && styles.flat]}>
			<Picture fit="cover" source={DeviceProfile.isPad ? banner2 : banner1} style={styles.ground} />
			<Text accessibilityRole="header" style={styles.title}>
				{texts.title}
			</Text>
			<Text style={styles.subtitle}>
				{texts.subtitle(entry?.tier ?? 0, creditText(entry?.credits))}
			</Text>
			<Picture source={Images.tiktok.logo} style={styles.logo} tint={Colors.white} />
			<TikTokButton />
		</View>
	);
}

/** Creators get to their own page, other users to an introduction. */
function TikTokButton() {
	const navigation = useAppNavigation();
	// Decides both the label and the target, so the two can't disagree. The linked page is a
	// screen inside the InnerModal navigator, hence the nested params.
	const isLinked = useIsTokTokLinked();
	return (
		<Button
			onPress={() =>
				isLinked
					? navigation.navigate('InnerModal', { screen: 'TikTokViews' })
					: navigation.navigate('TikTokLanding')
			}
			style={[ButtonShape.normal, styles.button]}
			text={isLinked ? texts.buttonConnected : texts.buttonNotConnected}
		/>
	);
}

/**
 * The logo and the button are placed absolutely, 20 above the bottom edge, and take no room in the
 * column. The fixed heights, 412 or 220 on tablets, therefore have to leave space for them below
 * the subtitle. The button has no side distance, so alignItems centres it.
 */
const styles = StyleSheet.create({
	banner: {
		alignItems: 'center',
		borderRadius: Radius.large,
		gap: Space.m,
		height: 412,
		marginBottom: Space.m,
		marginTop: 35,
		overflow: 'hidden',
		padding: Space.l,
	},
	// On tablets, the upright picture would lose the face behind the button.
	flat: { height: 220 },
	ground: behindContent,
	title: {
		color: Colors.white,
		fontFamily: Fonts.black,
		fontSize: 26,
		lineHeight: 32,
		marginTop: Space.m,
		textAlign: 'center',
	},
	subtitle: { ...Typography.heading, color: Colors.white, textAlign: 'center' },
	logo: { bottom: 20, height: 48, position: 'absolute', right: 20, width: 48 },
	button: { bottom: 20, position: 'absolute' },
});
