/*
 * Arranges the guarantee page's sections into three variants and handles their taps. Two layouts
 * receive refs from the page and attach them to headings, so that the page can measure and scroll
 * to them; the compact one ignores them. Search and claim handlers are built during rendering and,
 * when pressed, record the tap before they open the search or the browser.
 */
import type { Ref } from 'react';
import { StyleSheet, Text } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Constants } from '@/core/constants/Constants';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { formattedPercentage } from '@/core/text/numbers';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useOpenSearchTab } from '@/navigation/navigation';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Highlighter } from '@/ui/text/Highlighter';
import { Fonts, Roles, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { Block, DealsSection, Farewell, Footnote, PaddedColumn, Questions } from './blocks';
import { CoverageSection } from './CoverageSection';
import { CoverageTableSection } from './CoverageTableSection';
import { HeaderSection, HeaderSectionSmall } from './HeaderSection';
import { HowItWorksSection } from './HowItWorksSection';
import { TestimonialsSection } from './TestimonialsSection';

interface Props {
	/** The headings to scroll to. */
	coverage: Ref<Text>;
	questions: Ref<Text>;
	/**
	 * Called by the coverage section's button; the page decides which heading to scroll to.
	 */
	onSeeCoverage: () => void;
}

const { landing } = LocalizedStrings.guarantee;

/** The complete page. */
export function FullLayout({ coverage, questions, onSeeCoverage }: Props) {
	const styles = getStyles(useTheme());
	const searchAt = useSearch();
	// The highlighted phrase is inserted into the description and then searched for in it, so the
	// link style follows the localized wording. The text and the button below lead to the same
	// claims page, under different tap names.
	return (
		<>
			<PaddedColumn>
				<HeaderSection onSearch={searchAt('top')} />
			</PaddedColumn>
			<PaddedColumn>
				<Text style={styles.large}>
					{landing.explainer2(formattedPercentage(Constants.TARVOLIN_SUCCESS_RATIO))}
				</Text>
			</PaddedColumn>
			<Block title={landing.coverageTitle}>
				<CoverageSection onCtaPress={onSeeCoverage} />
			</Block>
			<Block title={landing.howGuaranteeWorks}>
				<PaddedColumn>
					<Highlighter
						accessibilityRole="link"
						highlightStyle={styles.link}
						onPress={openClaims('claims_text')}
						searchWords={[landing.howGuaranteeWorksHighlight]}
						style={styles.text}
						textToHighlight={landing.howGuaranteeWorksDescription(
							landing.howGuaranteeWorksHighlight,
						)}
					/>
				</PaddedColumn>
				<PaddedColumn>
					<HowItWorksSection onCtaPress={openClaims('claims_button')} />
				</PaddedColumn>
			</Block>
			<Block title={landing.understandCoverage} titleRef={coverage}>
				<PaddedColumn>
					<CoverageTableSection />
				</PaddedColumn>
			</Block>
			<Block title={landing.testimonials}>
				<TestimonialsSection />
			</Block>
			<Questions titleRef={questions} />
			<Footnote />
			<Farewell onSearch={searchAt('bottom')} />
		</>
	);
}

/** For travellers who see the service fee in the checkout. */
export const CompactLayout = () => (
	<>
		<PaddedColumn>
			<HeaderSectionSmall />
		</PaddedColumn>
		<Block title={landing.howGuaranteeWorks}>
			<PaddedColumn>
				<HowItWorksSection />
			</PaddedColumn>
		</Block>
		<Footnote />
	</>
);

/** For campaigns; starts with flight deals. */
export function PushLayout({ questions, onSeeCoverage }: Props) {
	const styles = getStyles(useTheme());
	const searchAt = useSearch();
	// The coverage ref isn't used here, so it stays null and the page scrolls to the questions
	// instead. The deals appear twice, above the coverage and again before the closing button.
	return (
		<>
			<PaddedColumn>
				<HeaderSection onSearch={searchAt('top')} />
			</PaddedColumn>
			<DealsSection />
			<Block title={landing.coverageTitle2}>
				<CoverageSection onCtaPress={onSeeCoverage} />
			</Block>
			<Questions titleRef={questions} />
			<Block title={landing.pressTitle}>
				<PaddedColumn>
					<Picture source={Images.guarantee.pressCoverage} style={styles.press} />
				</PaddedColumn>
			</Block>
			<DealsSection />
			<Farewell onSearch={searchAt('bottom')} />
		</>
	);
}

/**
 * A hook, because opening the search tab needs one; call it at the top level of a component. The
 * result takes a place and returns the press handler: searchAt('top') gives one that records
 * search_flights_top and then opens the flight search.
 */
function useSearch() {
	const openSearch = useOpenSearchTab();
	return (place: 'top' | 'bottom') => () => {
		recordTap(`search_flights_${place}`);
		openSearch(SuggestionsViewType.FLIGHTS);
	};
}

/**
 * Needs no hook, so it can live outside the components. Calling it in the JSX opens nothing; it
 * returns the function that does so on a press.
 */
const openClaims = (tap: string) => () => {
	recordTap(tap);
	InAppBrowser.open(Constants.GUARANTEE_CLAIMS_REDIRECT_URL);
};

/**
 * Files each tap under the same screen name; the page uses it too, for its coverage button.
 */
export const recordTap = (name: string) =>
	AnalyticsHelper.addTapButtonEvent(name, 'GuaranteeLanding');

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		large: {
			color: colors.text,
			fontFamily: Fonts.bold,
			fontSize: 24,
			lineHeight: 32,
			textAlign: 'center',
		},
		text: { ...Typography.body2, color: colors.text, lineHeight: 22, textAlign: 'center' },
		link: {
			color: colors.accent,
			fontFamily: Fonts.medium,
			textDecorationLine: 'underline',
		},
		press: { alignSelf: 'center' },
	}),
);
