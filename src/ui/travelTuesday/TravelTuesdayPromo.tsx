/*
 * Shows the promotion in the layout that belongs to a view type and keeps it current while it is
 * on screen. TravelTuesdayPromo works out the state and hands it to the layout, which passes it on
 * to the offer and the code, so they change together. The overlay and the news card also offer a
 * button to book hotels once the countdown is over. That button copies the code, logs the tap and
 * opens the hotel search.
 */
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Constants } from '@/core/constants/Constants';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useOpenSearchTab } from '@/navigation/navigation';
import { clipboard } from '@/platform/links/clipboard';
import { Button, ButtonShape } from '../buttons/Button';
import { useEverySecond } from '../countdown/Countdown';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import { AlertHelper } from '../popups/AlertHelper';
import { Sheet } from '../popups/Sheet';
import { HeaderButton } from '../screen/navigationBarButtons';
import { useHasTabletWidth } from '../screen/useHasTabletWidth';
import { TestIDGenerator } from '../testIds/TestIDGenerator';
import { Radius, Roles, Space, themedStyle, useTheme } from '../theme/theme';
import { FlightsBand } from './FlightsBand';
import { PromoCode, type TravelTuesdayViewType } from './PromoCode';
import { PromoOffer } from './PromoOffer';
import { getTravelTuesdayPromoState, type TravelTuesdayPromoState } from './travelTuesdaySchedule';

/** The yearly offer on hotels. The parent checks `shouldShowTravelTuesdayPromo` first. */
export function TravelTuesdayPromo({ viewType }: { viewType: TravelTuesdayViewType }) {
	// Worked out again as time passes, so a screen left open over midnight goes from the countdown
	// to the code by itself.
	const state = useEverySecond(() => getTravelTuesdayPromoState());
	// The components come from a constant map, so the type of Layout is the same in each render. A
	// component created here would be mounted anew with every change and lose its state.
	const Layout = layouts[viewType];
	return <Layout state={state} />;
}

interface LayoutProps {
	state: TravelTuesdayPromoState;
}

const texts = LocalizedStrings.travelTuesday;
const { Promo } = TestIDGenerator.TravelTuesday;

function LoadingColumn({ state }: LayoutProps) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.column} testID={Promo.Loading}>
			<PromoOffer state={state} />
			<Picture size={150} source={Images.travelTuesday.resort} style={styles.picture} />
			<PromoCode state={state} viewType="loading" />
		</View>
	);
}

/**
 * The button to book stands in the foot of the sheet, outside the column with the offer and the
 * code. During the countdown the foot is `false`, because the button would copy the code before it
 * is revealed.
 */
function Overlay({ state }: LayoutProps) {
	const theme = useTheme();
	const styles = getStyles(theme);
	// The height sets the size of the picture: a window 600 high gives 600 - 460 = 140, and from
	// 660 on it stays at 200. The width is used only on tablets, where the sheet takes half of it.
	const { width, height } = useWindowDimensions();
	const isWide = useHasTabletWidth();
	// On small phones the picture shrinks to leave room for the code.
	const pictureSize = Math.min(200, height - 460);
	return (
		<Sheet
			foot={
				state !== 'countdown' && (
					<View style={styles.foot}>
						<BookHotels shape={ButtonShape.big} text={texts.cta1} viewType="overlay" />
					</View>
				)
			}
			header={
				<HeaderButton
					label={LocalizedStrings.profile.preferences.button.close}
					onPress={AlertHelper.dismiss}
					source={Images.navigation.cross}
					style={styles.close}
					tintColor={Roles[theme].mutedText}
				/>
			}
			tabletWidth={isWide ? width / 2 : undefined}
			testID={Promo.Overlay}
		>
			<View style={[styles.column, styles.overlay]}>
				<PromoOffer state={state} />
				<Picture size={pictureSize} source={Images.travelTuesday.resort} style={styles.picture} />
				<PromoCode state={state} viewType="overlay" />
			</View>
		</Sheet>
	);
}

/**
 * The offer and the button share the left side, the picture and the code the right. As in the
 * overlay, the button is left out during the countdown.
 */
function NewsCard({ state }: LayoutProps) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.card} testID={Promo.Dashboard}>
			<View style={styles.cardSide}>
				<PromoOffer isSmall state={state} />
				{state !== 'countdown' && (
					<BookHotels shape={styles.cardButton} text={texts.cta2} viewType="dashboard" />
				)}
			</View>
			<View style={styles.cardCode}>
				<Picture size={90} source={Images.travelTuesday.resort} />
				<PromoCode state={state} viewType="dashboard" />
			</View>
		</View>
	);
}

/**
 * Each view type needs an entry here, and each layout has to work with the state as its only prop.
 */
const layouts = {
	dashboard: NewsCard,
	flights: FlightsBand,
	loading: LoadingColumn,
	overlay: Overlay,
};

interface BookHotelsProps {
	text: string;
	shape: ViewStyle;
	viewType: TravelTuesdayViewType;
}

/** Copies the code, ready to be pasted at the booking. */
function BookHotels({ text, shape, viewType }: BookHotelsProps) {
	const openSearch = useOpenSearchTab();
	// The copy isn't awaited, so the hotel search opens even if the browser refuses access to the
	// clipboard.
	const book = () => {
		clipboard.setText(Constants.TRAVEL_TUESDAY_PROMO_CODE);
		// The view type becomes part of the event's name, such as
		// travel_tuesday_book_hotels_overlay, so renaming a view type also renames its event.
		AnalyticsHelper.addTapButtonEvent(`travel_tuesday_book_hotels_${viewType}`);
		openSearch(SuggestionsViewType.HOTELS);
	};
	return <Button onPress={book} style={shape} text={text} />;
}

/**
 * In the card, cardSide starts at 97 and takes the spare width, while cardCode starts at 164 and
 * is the one that may shrink. In the overlay, paddingTop wins over the paddingVertical of the
 * column, so only the space at the top goes.
 */
const getStyles = themedStyle(Roles, ({ surface }) =>
	StyleSheet.create({
		column: { alignItems: 'center', paddingHorizontal: Space.l, paddingVertical: Space.xl },
		picture: { marginVertical: 24 },
		close: { alignSelf: 'flex-start', margin: Space.xs },
		overlay: { paddingTop: 0 },
		foot: { padding: Space.l },
		card: {
			backgroundColor: surface,
			borderRadius: Radius.large,
			flexDirection: 'row',
			flexGrow: 1,
			gap: Space.s,
			justifyContent: 'space-between',
			marginHorizontal: Space.l,
			marginTop: Space.l,
			minHeight: 187,
			padding: Space.m,
		},
		cardSide: {
			alignItems: 'flex-start',
			// On small phones the code becomes narrower instead of these texts.
			flexBasis: 97,
			flexGrow: 1,
			gap: Space.s,
			justifyContent: 'space-between',
		},
		cardButton: {
			borderRadius: Radius.medium,
			minHeight: 36,
			paddingVertical: Space.xs,
		},
		cardCode: { alignItems: 'flex-end', flexShrink: 1, gap: Space.xs, width: 164 },
	}),
);
