/*
 * Shows a panel with the place where the traveller gets off and the figures of earlier travellers,
 * followed by a link that opens in the in-app browser. The figures come from `useInsights`, are
 * formatted, and go into one text in which the destination and the percentage stand out.
 */
import { StyleSheet, Text, View } from 'react-native';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Constants } from '@/core/constants/Constants';
import { formattedPercentage } from '@/core/text/numbers';
import { useInsights } from '@/flights/details/data/useInsights';
import type { HiddenCityNotesParams } from '@/flights/details/model/hiddenCity';
import { formattedNumber } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Highlighter } from '@/ui/text/Highlighter';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';
import { destinationText } from '../destinationText';

const { hiddenCityCheckboxes, hiddenCityCheckboxesNew } = LocalizedStrings.flights.booking;

/** Where the traveller gets off, and how others fared who did the same. */
export function Statistics({ trip }: { trip: HiddenCityNotesParams }) {
	const styles = getStyles(useTheme());
	const { total_travelers, success_rate } = useInsights();
	// The same string goes into the text and into the search words, so the highlighter can find
	// it. Formatting it separately for each could lose the highlight.
	const destination = destinationText(trip);
	const percents = formattedPercentage(success_rate);
	const { formatted_number } = formattedNumber(total_travelers);
	// Two localized texts are joined by a space into one string, because the highlighter searches
	// a single text. The link is a child that continues the same paragraph, so it brings its own
	// leading space.
	return (
		<View style={styles.panel}>
			<Highlighter
				highlightStyle={styles.strong}
				searchWords={[destination, percents]}
				style={styles.text}
				textToHighlight={`${hiddenCityCheckboxes.header2(destination)} ${hiddenCityCheckboxesNew.header3(formatted_number, percents)}`}
			>
				<Text
					accessibilityRole="link"
					onPress={() => InAppBrowser.open(Constants.INSIGHTS_URL)}
					style={styles.link}
				>
					{` ${hiddenCityCheckboxesNew.learnMore}`}
				</Text>
			</Highlighter>
		</View>
	);
}

const palette = {
	light: { background: Colors.aliceBlue, text: Colors.slate, strong: Colors.marine },
	dark: {
		background: DarkColors.darkSlateBlue,
		text: DarkColors.battleshipGrey,
		strong: DarkColors.marine,
	},
};

const getStyles = themedStyle(palette, ({ background, text, strong }) =>
	StyleSheet.create({
		panel: { backgroundColor: background, borderRadius: 12, padding: 16 },
		text: {
			color: text,
			fontFamily: Fonts.light,
			fontSize: 14,
			lineHeight: 21,
			textAlign: 'center',
		},
		strong: { color: strong, fontFamily: Fonts.medium },
		link: { color: Colors.clearBlueTwo, fontFamily: Fonts.medium },
	}),
);
