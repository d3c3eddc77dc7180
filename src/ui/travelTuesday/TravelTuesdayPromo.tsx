import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useEverySecond } from '../countdown/Countdown';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import { TestIDGenerator } from '../testIds/TestIDGenerator';
import { Colors } from '../theme/Colors';
import { Fonts, Roles, themedStyle, useTheme } from '../theme/theme';
import { PromoCode, type TravelTuesdayViewType } from './PromoCode';
import { getTravelTuesdayPromoState, type TravelTuesdayPromoState } from './travelTuesdaySchedule';

/** The yearly offer on hotels. Whether it is on is for the place to ask: `shouldShowTravelTuesdayPromo`. */
export function TravelTuesdayPromo({ viewType }: { viewType: TravelTuesdayViewType }) {
	const styles = getStyles(useTheme());
	const state = useEverySecond(() => getTravelTuesdayPromoState());
	const { subtitle, extraOff, tarvolinRates, bannerTimeframe1, bannerTimeframe2 } =
		LocalizedStrings.travelTuesday;
	const code = (
		<PromoCode
			instruction={promoInstruction(state, viewType)}
			isRevealed={state !== 'countdown'}
			viewType={viewType}
		/>
	);
	if (viewType === 'flights') {
		const isLastChance = state === 'last_chance';
		return (
			<View style={styles.band} testID={TestIDGenerator.TravelTuesday.Promo.Flights}>
				<View style={styles.offer}>
					<Text numberOfLines={2} style={[styles.timeframe, isLastChance && styles.urgent]}>
						{isLastChance ? bannerTimeframe2 : bannerTimeframe1}
					</Text>
					<Text numberOfLines={1} style={styles.bandDiscount}>
						{extraOff}
					</Text>
					<Text numberOfLines={1} style={styles.bandRates}>
						{tarvolinRates}
					</Text>
				</View>
				{code}
			</View>
		);
	}
	return (
		<View style={styles.column} testID={TestIDGenerator.TravelTuesday.Promo.Loading}>
			<Text style={styles.title}>{promoTitle(state)}</Text>
			<Text style={styles.badge}>{subtitle}</Text>
			<Text style={styles.discount}>{extraOff}</Text>
			<Text style={styles.rates}>{tarvolinRates}</Text>
			<Picture size={150} source={Images.travelTuesday.resort} style={styles.picture} />
			{code}
		</View>
	);
}

const texts = LocalizedStrings.travelTuesday;

function promoTitle(state: TravelTuesdayPromoState) {
	if (state === 'countdown') return texts.countdownTitle;
	return state === 'active' ? texts.activeTitle : texts.lastChanceTitle;
}

/** Stands above the countdown or the code. */
function promoInstruction(state: TravelTuesdayPromoState, viewType: TravelTuesdayViewType) {
	const isBand = viewType === 'flights';
	if (state === 'countdown') return isBand ? texts.countdownPromo2 : texts.countdownPromo1;
	if (isBand) return texts.promo3;
	return state === 'last_chance' ? texts.promo2 : texts.promo1;
}

const palette = {
	light: { ...Roles.light, urgent: Colors.dingyDungeon },
	dark: { ...Roles.dark, urgent: Colors.salmonTwo },
};

const getStyles = themedStyle(palette, ({ note, text, urgent }) => {
	const capitals = { color: text, textTransform: 'uppercase' as const };
	return StyleSheet.create({
		column: { alignItems: 'center', paddingHorizontal: 20, paddingVertical: 32 },
		title: { color: text, fontFamily: Fonts.medium, fontSize: 24, textAlign: 'center' },
		badge: {
			backgroundColor: Colors.dingyDungeon,
			borderRadius: 12,
			color: Colors.white,
			fontFamily: Fonts.medium,
			fontSize: 13,
			marginTop: 10,
			overflow: 'hidden',
			paddingHorizontal: 12,
			paddingVertical: 4,
		},
		discount: { ...capitals, fontFamily: Fonts.black, fontSize: 32, marginTop: 18 },
		rates: { ...capitals, fontFamily: Fonts.medium, fontSize: 14, letterSpacing: 1 },
		picture: { marginVertical: 24 },
		band: {
			alignItems: 'center',
			backgroundColor: note,
			flexDirection: 'row',
			gap: 12,
			minHeight: 76,
			paddingHorizontal: 16,
			paddingVertical: 6,
		},
		offer: { flex: 1 },
		timeframe: { color: text, fontFamily: Fonts.light, fontSize: 12 },
		urgent: { color: urgent },
		bandDiscount: { ...capitals, fontFamily: Fonts.black, fontSize: 18 },
		bandRates: { ...capitals, fontFamily: Fonts.medium, fontSize: 11 },
	});
});
