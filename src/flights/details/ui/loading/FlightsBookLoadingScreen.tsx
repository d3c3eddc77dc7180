import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Config } from '@/core/config/Config';
import type { Direction } from '@/core/trip/Direction';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useEverySecond } from '@/ui/countdown/Countdown';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, useTheme } from '@/ui/theme/theme';
import { TravelTuesdayPromo } from '@/ui/travelTuesday/TravelTuesdayPromo';
import { shouldShowTravelTuesdayPromo } from '@/ui/travelTuesday/travelTuesdaySchedule';
import { BookOtherFlightReminder } from './BookOtherFlightReminder';
import { GuaranteeLoadingBanner } from './GuaranteeLoadingBanner';
import { ScrollablePromotion } from './ScrollablePromotion';
import { StaticHotelPromo } from './StaticHotelPromo';

interface Props {
	subtitle?: string;
	showBookOtherFlightReminder?: Direction;
	/** Which of the sample hotels to show. */
	hotelIndex?: number;
	style?: StyleProp<ViewStyle>;
}

/** Sweetens the wait for the partners, who may take a minute. */
export function FlightsBookLoadingScreen({
	subtitle = LocalizedStrings.flights.booking.loading.subtitle,
	showBookOtherFlightReminder,
	hotelIndex,
	style,
}: Props) {
	const promotion = useEverySecond(choosePromotion);
	const isDark = useTheme() === 'dark';
	const grey = isDark ? DarkColors.background : Colors.light_grey;
	const white = isDark ? DarkColors.white : Colors.white;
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
			<ScrollablePromotion background={promotion === 'travelTuesday' ? grey : white}>
				{promotion === 'travelTuesday' && <TravelTuesdayPromo viewType="loading" />}
				{promotion === 'guarantee' && <GuaranteeLoadingBanner />}
				{promotion === 'hotel' && <StaticHotelPromo hotelIndex={hotelIndex} />}
			</ScrollablePromotion>
		</LoadingScreen>
	);
}

function choosePromotion() {
	if (shouldShowTravelTuesdayPromo()) return 'travelTuesday';
	return Config.getBooleanValue('isGuaranteeBannerEnabled') ? 'guarantee' : 'hotel';
}

const styles = StyleSheet.create({
	reminder: { marginBottom: 20 },
	title: { fontFamily: Fonts.bold, fontSize: 16, marginBottom: 6 },
	subtitle: { fontFamily: Fonts.medium, fontSize: 12, marginBottom: 0 },
	promotion: { alignSelf: 'stretch', flex: 1 },
});
