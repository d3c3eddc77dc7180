/*
 * Presents the programme with figures from the tiers query and offers the same dashboard button
 * near the top and at the end. The first tier fills the description, the last one the promise of
 * credit, and the whole list goes to the ladder. A press runs the handler from useOpenDashboard: a
 * signed-in user moves on at once, others first get the Auth screen, whose onClose callback
 * decides later whether to go on. Where the dashboard opens depends on whether the current
 * navigator has a TikTokViews route.
 */
import { useNavigationState, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUserAuth } from '@/contexts/session';
import { creditText } from '@/core/user/SponsoredProgram';
import { User } from '@/core/user/User';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { LiveParam } from '@/navigation/LiveParam';
import { isScreenOpen, replaceScreen, useAppNavigation } from '@/navigation/navigation';
import { useSponsoredAPITiers } from '@/queries/creatorProgram';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { useSidePadding } from '@/ui/screen/useSidePadding';
import { Highlighter } from '@/ui/text/Highlighter';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { RewardsLadder } from './RewardsLadder';

const texts = LocalizedStrings.flights.booking.confirmation.tiktok.landing;
/**
 * Kept as a list because searchWords takes one; the description, the tiles and the terms share it,
 * so the hashtag is bold in each of them.
 */
const hashtag = [texts.tarvolinHashtag];

/** Explains the creator programme, and leads to the creator's dashboard. */
export function TikTokLanding() {
	const styles = getStyles(useTheme());
	const paddingHorizontal = useSidePadding();
	// Added inside the scrolled content, so the page can run down to the screen's edge while its
	// last block can still be scrolled clear of the inset.
	const { bottom } = useSafeAreaInsets();
	const { data: tiers } = useSponsoredAPITiers();
	const openDashboard = useOpenDashboard();

	// The same pair fills the description and its highlight, so both carry equal numbers, which
	// the search for the highlighted phrase relies on. With an empty tier list the views fall back
	// to 0 and creditText gets undefined.
	const entry = [tiers[0]?.tier ?? 0, creditText(tiers[0]?.credits)] as const;
	const dashboardButton = (
		<Button
			onPress={openDashboard}
			style={[ButtonShape.big, styles.button]}
			text={texts.viewDashboard}
		/>
	);
	return (
		<ScrollView
			contentContainerStyle={{ paddingBottom: bottom, paddingHorizontal }}
			style={styles.screen}
		>
			<View style={styles.block}>
				<Text accessibilityRole="header" style={styles.title}>
					{texts.header}
				</Text>
				<Highlighter
					highlightStyle={styles.bold}
					searchWords={[texts.descriptionHighlight(...entry), ...hashtag]}
					style={styles.text}
					textToHighlight={texts.description(...entry)}
				/>
				{dashboardButton}
			</View>
			<Picture fit="cover" source={Images.tiktok.influencerExample} style={styles.picture} />
			<View style={styles.block}>
				<Text accessibilityRole="header" style={styles.heading}>
					{texts.readyToEarn}
				</Text>
				<Tile image={Images.tiktok.logo} text={texts.postDescription} title={texts.postHeader} />
				<Tile
					image={Images.tiktok.graph}
					text={texts.linkAccountDescription}
					title={texts.linkAccountHeader}
				/>
				<Tile
					image={Images.tiktok.plane}
					text={texts.earnCreditDescription(creditText(tiers.at(-1)?.credits))}
					title={texts.earnCreditHeader}
				/>
			</View>
			<View style={styles.block}>
				<RewardsLadder tiers={tiers} />
			</View>
			<View style={[styles.block, styles.connect]}>
				<Text accessibilityRole="header" style={styles.heading}>
					{texts.connectAccountHeader}
				</Text>
				<Text style={styles.text}>{texts.connectAccountDescription}</Text>
				{dashboardButton}
				<Highlighter
					highlightStyle={styles.bold}
					searchWords={hashtag}
					style={styles.terms}
					textToHighlight={texts.connectAccountTerms}
				/>
			</View>
		</ScrollView>
	);
}

/** Milliseconds until the app has updated the session. */
const SIGN_IN_DELAY = 100;

/** Replaces this screen with the creator's dashboard, after signing in if necessary. */
function useOpenDashboard() {
	// Identifies this very screen, so that open can still tell whether it is there after the Auth
	// screen has been on top of it.
	const { key } = useRoute();
	const navigation = useAppNavigation();
	const { isLoggedIn } = useUserAuth();
	// In the booking flow, the dashboard isn't in this stack and opens above it.
	const isBesideDashboard = useNavigationState(({ routeNames }) =>
		routeNames.includes('TikTokViews'),
	);
	// With TikTokViews among the navigator's own routes, this screen is swapped for it. Otherwise
	// the dashboard goes into InnerModal, but just while this screen is still open, so that a late
	// callback does not raise it over something else.
	const open = () => {
		if (isBesideDashboard) replaceScreen(key, 'TikTokViews', undefined);
		else if (isScreenOpen(key)) navigation.navigate('InnerModal', { screen: 'TikTokViews' });
	};
	return () => {
		if (isLoggedIn) return open();
		// Keeps the isLoggedIn of the render in which the button was pressed, which is false on
		// this path. It therefore asks User.isLoggedIn() afresh when the timer fires: whoever
		// closes the Auth screen without signing in stays on this page.
		const onClose = () => {
			setTimeout(() => User.isLoggedIn() && open(), SIGN_IN_DELAY);
		};
		navigation.navigate('InnerModal', {
			screen: 'Auth',
			params: { onClose: new LiveParam(onClose) },
		});
	};
}

/** A step towards earning credit. */
function Tile({ image, title, text }: { image: PictureSource; title: string; text: string }) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.tile}>
			<Picture source={image} />
			<View style={styles.tileTexts}>
				<Text style={styles.tileTitle}>{title}</Text>
				<Highlighter
					highlightStyle={styles.bold}
					searchWords={hashtag}
					style={styles.tileText}
					textToHighlight={text}
				/>
			</View>
		</View>
	);
}

/**
 * In the last block, connect follows block in the style array and sets just a background, so the
 * gap and padding of block still apply there.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.surface, flex: 1 },
		block: { gap: Space.l, padding: Space.l },
		title: {
			color: colors.text,
			fontFamily: Fonts.black,
			fontSize: 28,
			lineHeight: 34,
			textAlign: 'center',
		},
		heading: { ...Typography.title, color: colors.text, textAlign: 'center' },
		text: { ...Typography.body2, color: colors.text, lineHeight: 22, textAlign: 'center' },
		bold: { fontFamily: Fonts.bold },
		button: { alignSelf: 'stretch' },
		picture: { height: 400, width: '100%' },
		tile: {
			alignItems: 'center',
			backgroundColor: colors.note,
			borderRadius: Radius.large,
			flexDirection: 'row',
			gap: Space.l,
			padding: Space.l,
		},
		tileTexts: { flex: 1, gap: Space.xs },
		tileTitle: { ...Typography.heading, color: colors.text },
		tileText: { ...Typography.body2, color: colors.text, lineHeight: 20 },
		connect: { backgroundColor: colors.note },
		terms: { ...Typography.label, color: colors.mutedText, textAlign: 'center' },
	}),
);
