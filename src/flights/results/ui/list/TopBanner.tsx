/*
 * Chooses what stands above the departures: the Travel Tuesday promotion while its schedule says
 * so, otherwise a banner for the guarantee. The latter highlights the product name in its text and
 * has a button that opens the landing page.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { Button } from '@/ui/buttons/Button';
import { Highlighter } from '@/ui/text/Highlighter';
import { Fonts, Radius, Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';
import { TravelTuesdayPromo } from '@/ui/travelTuesday/TravelTuesdayPromo';
import { shouldShowTravelTuesdayPromo } from '@/ui/travelTuesday/travelTuesdaySchedule';

/** The banner above the first departure. */
export const TopBanner = () =>
	shouldShowTravelTuesdayPromo() ? (
		<TravelTuesdayPromo viewType="flights" />
	) : (
		<GuaranteeFlightsBanner />
	);

/**
 * A minimum, not a fixed height: longer translations or larger text can make the banner grow.
 */
const GUARANTEE_TOP_BANNER_HEIGHT = 76;

function GuaranteeFlightsBanner() {
	const styles = getStyles(useTheme());
	const navigation = useAppNavigation();
	const { productName, flights } = LocalizedStrings.guarantee;
	// The name can contain a line break, which would split the sentence. The same cleaned name
	// goes into the text and into `searchWords`; if they differed, the highlighter would find
	// nothing to mark.
	const name = productName.replace('\n', ' ');
	return (
		<View style={styles.banner}>
			<Highlighter
				highlightStyle={styles.name}
				searchWords={[name]}
				style={styles.text}
				textToHighlight={flights.bannerText(name)}
			/>
			<Button
				onPress={() => {
					AnalyticsHelper.addTapButtonEvent('learn_more', 'GuaranteeFlightsBanner');
					// The landing page is a screen inside the `InnerModal` navigator, so it is
					// named as a nested target.
					navigation.navigate('InnerModal', { screen: 'GuaranteeLanding' });
				}}
				style={styles.button}
				text={flights.bannerCta}
				textStyle={styles.buttonText}
			/>
		</View>
	);
}

const getStyles = themedStyle(Roles, ({ guarantee, text }) =>
	StyleSheet.create({
		banner: {
			alignItems: 'center',
			backgroundColor: guarantee,
			flexDirection: 'row',
			gap: 12,
			minHeight: GUARANTEE_TOP_BANNER_HEIGHT,
			paddingHorizontal: 16,
			paddingVertical: Space.s,
		},
		text: { color: text, flex: 1, fontFamily: Fonts.light, fontSize: 13, lineHeight: 18 },
		name: { fontFamily: Fonts.medium },
		button: { borderRadius: Radius.medium, height: 36 },
		// On small phones the text beside the button just fits.
		buttonText: { paddingHorizontal: 14 },
	}),
);
