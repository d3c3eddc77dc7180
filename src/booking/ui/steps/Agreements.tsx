import { StyleSheet, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { GenericToggleSwitchForm } from '@/ui/forms/GenericToggleSwitchForm';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Space } from '@/ui/theme/theme';

interface Props {
	/** What analytics call the checkout. */
	screen: string;
	/** The sentence that the traveller agrees to. */
	terms: string;
	/** The words of it that open a page of the web site, and what analytics call each. */
	links: readonly { words: string; name: string; path: string }[];
	hasAgreedToTerms: boolean;
	wantsMarketing: boolean;
	onToggleTerms: () => void;
	onToggleMarketing: () => void;
}

/** What a traveller agrees to before the book button. */
export function Agreements({ screen, terms, links, ...choice }: Props) {
	const open = (name: string, path: string) => () => {
		AnalyticsHelper.addTapButtonEvent(name, screen);
		InAppBrowser.openBackendUrl(path);
	};
	return (
		<View style={styles.switches}>
			<GenericToggleSwitchForm
				hasAgreed={choice.hasAgreedToTerms}
				linkText={links.map(({ words }) => words)}
				onLinkTap={Object.fromEntries(
					links.map(({ words, name, path }) => [words, open(name, path)]),
				)}
				onToggle={choice.onToggleTerms}
				testID={TestIDGenerator.FlightsBook.termsToggle}
				text={terms}
			/>
			<GenericToggleSwitchForm
				hasAgreed={choice.wantsMarketing}
				onToggle={choice.onToggleMarketing}
				testID={TestIDGenerator.FlightsBook.marketingToggle}
				text={LocalizedStrings.flights.booking.paymentInformation.marketing}
			/>
		</View>
	);
}

const styles = StyleSheet.create({
	/** Each takes taps above and below itself. */
	switches: { gap: Space.l, paddingVertical: Space.s },
});
