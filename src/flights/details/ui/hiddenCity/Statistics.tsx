/*
 * Shows a panel with the place where the trip ends, the number of travellers and the success rate,
 * followed by a link to the insights page. The figures come from `useInsights`; the destination
 * and the percentage are emphasised.
 */
import { StyleSheet, Text, View } from 'react-native';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Constants } from '@/core/constants/Constants';
import { formattedPercentage } from '@/core/text/numbers';
import { formattedNumber } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Highlighter } from '@/ui/text/Highlighter';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { useInsights } from '../../data/useInsights';
import { destinationText, type HiddenCityNotesParams } from '../../model/hiddenCity';

/**
 * The sentence joins the wording of both designs: `header2` from the first and `header3` from the
 * new one.
 */
const { hiddenCityCheckboxes, hiddenCityCheckboxesNew } = LocalizedStrings.flights.booking;

/** Where the traveller ends the trip, and how often such trips succeed. */
export function Statistics({ trip }: { trip: HiddenCityNotesParams }) {
	const styles = getStyles(useTheme());
	// The test expects built-in figures here when the reply doesn't fit, such as a traveller count
	// sent as text.
	const { total_travelers, success_rate } = useInsights();
	const destination = destinationText(trip);
	// Formatted once, 0.95 as 95%, and used both in the sentence and as a search word; the
	// highlight needs the two to be the same text.
	const percents = formattedPercentage(success_rate);
	const { formatted_number } = formattedNumber(total_travelers);
	// The link's text starts with a space because it follows directly on the sentence.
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

const getStyles = themedStyle(Roles, ({ note, text, mutedText, accent }) =>
	StyleSheet.create({
		panel: { backgroundColor: note, borderRadius: Radius.large, padding: Space.m },
		text: { ...Typography.body2, color: mutedText, lineHeight: 20, textAlign: 'center' },
		strong: { color: text, fontFamily: Fonts.medium },
		link: { color: accent, fontFamily: Fonts.medium },
	}),
);
