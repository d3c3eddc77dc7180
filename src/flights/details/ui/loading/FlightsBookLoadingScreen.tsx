/*
 * Shows a loading title and spinner with one of three promotions below, and a reminder above if
 * another flight is still to be booked. The promotion is picked from the date and a switch, and
 * the choice also decides the background. That colour goes to ScrollablePromotion, which compares
 * the height of its content with its own and turns on scrolling and a fade at the top when the
 * content is higher. The guarantee banner is drawn here, the other two promotions elsewhere.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Config } from '@/core/config/Config';
import type { Direction } from '@/core/trip/Direction';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useEverySecond } from '@/ui/countdown/Countdown';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { Highlighter } from '@/ui/text/Highlighter';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { TravelTuesdayPromo } from '@/ui/travelTuesday/TravelTuesdayPromo';
import { shouldShowTravelTuesdayPromo } from '@/ui/travelTuesday/travelTuesdaySchedule';
import { BookOtherFlightReminder } from './BookOtherFlightReminder';
import { StaticHotelPromo } from './StaticHotelPromo';

interface Props {
	subtitle?: string;
	/**
	 * Without a direction the header stays empty.
	 */
	showBookOtherFlightReminder?: Direction;
	/** The index of the sample hotel to show. */
	hotelIndex?: number;
	style?: StyleProp<ViewStyle>;
}

/** Shows a promotion while waiting for the partners, who may take a minute. */
export function FlightsBookLoadingScreen({
	subtitle = LocalizedStrings.flights.booking.loading.subtitle,
	showBookOtherFlightReminder,
	hotelIndex,
	style,
}: Props) {
	// Passes the function itself, not its result, so that the hook can choose again as time
	// passes.
	const promotion = useEverySecond(choosePromotion);
	const theme = useTheme();
	const styles = getStyles(theme);
	// The background is needed as a plain colour string, because the fade is built from it too.
	const { page, plainPage } = Roles[theme];
	return (
		<LoadingScreen
			alignContent="top"
			childrenContainerStyle={styles.promotion}
			header={
				showBookOtherFlightReminder && (
					<BookOtherFlightReminder
						direction={showBookOtherFlightReminder}
						style={styles.reminder}
					/>
				)
			}
			spinnerPosition="belowTitle"
			style={style}
			subtitle={subtitle}
			subtitleStyle={styles.subtitle}
			title={LocalizedStrings.flights.booking.loading.title}
			titleStyle={styles.title}
		>
			<ScrollablePromotion background={promotion === 'travelTuesday' ? page : plainPage}>
				{promotion === 'travelTuesday' && <TravelTuesdayPromo viewType="loading" />}
				{promotion === 'guarantee' && <GuaranteeLoadingBanner />}
				{promotion === 'hotel' && <StaticHotelPromo hotelIndex={hotelIndex} />}
			</ScrollablePromotion>
		</LoadingScreen>
	);
}

function choosePromotion() {
	// The schedule comes first: the guarantee switch counts only while it shows no promotion.
	if (shouldShowTravelTuesdayPromo()) return 'travelTuesday';
	return Config.getBooleanValue('isGuaranteeBannerEnabled') ? 'guarantee' : 'hotel';
}

/**
 * The six digits matter, since "00" is appended for a transparent end: #ffffff becomes #ffffff00.
 * A short #fff would become #fff00, which is no valid colour.
 */
interface PromotionProps {
	/** As #rrggbb. */
	background: string;
	children: ReactNode;
}

/** Fills the rest of the screen, and scrolls only if the promotion is higher. */
function ScrollablePromotion({ background, children }: PromotionProps) {
	const styles = getStyles(useTheme());
	// Both heights start at 0 and are filled in by layout events, so nothing scrolls or fades
	// before the first measurement.
	const [place, setPlace] = useState(0);
	const [content, setContent] = useState(0);
	// Content of 700 in a place of 500 scrolls, while content of exactly 500 does not.
	const isTooHigh = content > place;
	return (
		<View style={[styles.place, { backgroundColor: background }]}>
			<ScrollView
				onContentSizeChange={(_, height) => setContent(height)}
				onLayout={({ nativeEvent }) => setPlace(nativeEvent.layout.height)}
				scrollEnabled={isTooHigh}
				showsVerticalScrollIndicator={false}
			>
				{children}
			</ScrollView>
			{isTooHigh && <LinearGradient colors={[background, `${background}00`]} style={styles.fade} />}
		</View>
	);
}

function GuaranteeLoadingBanner() {
	const { productName, loading } = LocalizedStrings.guarantee;
	// Puts the name on one line by replacing its first line break. The same string is searched for
	// and inserted into the text, so that the highlighter finds it.
	const name = productName.replace('\n', ' ');
	const styles = getStyles(useTheme());
	return (
		<View style={styles.banner}>
			<Picture size={30} source={Images.guarantee.shieldBadge} style={styles.badge} />
			<Text style={styles.text}>{loading.worried}</Text>
			<Highlighter
				highlightStyle={styles.name}
				searchWords={[name]}
				style={styles.text}
				textToHighlight={loading.covered(name)}
			/>
		</View>
	);
}

/**
 * The band comes from the theme roles, and the text colour is added for this banner.
 */
const palette = {
	light: { band: Roles.light.guarantee, bandText: Colors.denimBlue },
	dark: { band: Roles.dark.guarantee, bandText: DarkColors.denimBlue },
};

/**
 * The promotion and its place both have flex 1, so the measured place is the room left over, not
 * the height of the content. The fade lies over the top 20 points and ignores touches, so drags
 * there still reach the scroll view.
 */
const getStyles = themedStyle(palette, ({ band, bandText }) =>
	StyleSheet.create({
		reminder: { marginBottom: Space.l },
		title: { ...Typography.heading, fontFamily: Fonts.bold, marginBottom: Space.xs },
		subtitle: { ...Typography.caption, marginBottom: 0 },
		promotion: { alignSelf: 'stretch', flex: 1 },
		place: { flex: 1 },
		fade: { height: 20, left: 0, pointerEvents: 'none', position: 'absolute', right: 0, top: 0 },
		banner: {
			alignItems: 'center',
			alignSelf: 'stretch',
			backgroundColor: band,
			marginTop: 40,
			paddingHorizontal: Space.l,
			paddingVertical: 40,
		},
		badge: { marginBottom: Space.l },
		text: {
			color: bandText,
			fontFamily: Fonts.light,
			fontSize: 26,
			lineHeight: 30,
			textAlign: 'center',
		},
		name: { fontFamily: Fonts.medium },
	}),
);
