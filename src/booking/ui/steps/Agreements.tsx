import { StyleSheet, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { GenericToggleSwitchForm } from '@/ui/forms/GenericToggleSwitchForm';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Roles, Space, useTheme } from '@/ui/theme/theme';

interface Props {
	/** The name of the checkout in analytics. */
	screen: string;
	/** The sentence that the traveller agrees to. */
	terms: string;
	/** The linked words in the sentence. */
	links: readonly (PageLink | { words: string; onPress: () => void })[];
	hasAgreedToTerms: boolean;
	wantsMarketing: boolean;
	onToggleTerms: () => void;
	onToggleMarketing: () => void;
}

/** Opens a page of the web site. Analytics use the `name`. */
interface PageLink {
	words: string;
	name: string;
	path: string;
}

/** The agreements above the book button. */
export function Agreements({ screen, terms, links, ...choice }: Props) {
	const open = ({ name, path }: PageLink) => {
		AnalyticsHelper.addTapButtonEvent(name, screen);
		InAppBrowser.openBackendUrl(path);
	};
	return (
		<View style={styles.switches}>
			<GenericToggleSwitchForm
				hasAgreed={choice.hasAgreedToTerms}
				linkTextStyle={{ color: Roles[useTheme()].accent }}
				linkText={links.map(({ words }) => words)}
				onLinkTap={Object.fromEntries(
					links.map((link) => [link.words, 'onPress' in link ? link.onPress : () => open(link)]),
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
	/** Each switch can also be tapped above and below itself. */
	switches: { gap: Space.l, paddingVertical: Space.s },
});
