import type { ReactNode, Ref } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useLocationContext } from '@/contexts/location';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Constants } from '@/core/constants/Constants';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { formattedPercentage } from '@/core/text/numbers';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useOpenSearchTab } from '@/navigation/navigation';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Highlighter } from '@/ui/text/Highlighter';
import { defaultContainerHorizontalPadding } from '@/ui/theme/Style';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { FlightDealsList } from '../deals/FlightDealsList';
import { CoverageSection } from './CoverageSection';
import { CoverageTableSection } from './CoverageTableSection';
import { FAQSection } from './FAQSection';
import { HeaderSection, HeaderSectionSmall } from './HeaderSection';
import { HowItWorksSection } from './HowItWorksSection';
import { TestimonialsSection } from './TestimonialsSection';

interface Props {
	/** The headings that can be scrolled to. */
	coverage: Ref<Text>;
	questions: Ref<Text>;
	onSeeCoverage: () => void;
}

const { landing } = LocalizedStrings.guarantee;

/** All there is to know. */
export function FullLayout({ coverage, questions, onSeeCoverage }: Props) {
	const styles = getStyles(useTheme());
	const searchAt = useSearch();
	return (
		<>
			<Column>
				<HeaderSection onSearch={searchAt('top')} />
			</Column>
			<Column>
				<Text style={styles.large}>
					{landing.explainer2(formattedPercentage(Constants.TARVOLIN_SUCCESS_RATIO))}
				</Text>
			</Column>
			<Block title={landing.coverageTitle}>
				<CoverageSection onCtaPress={onSeeCoverage} />
			</Block>
			<Block title={landing.howGuaranteeWorks}>
				<Column>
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
				</Column>
				<Column>
					<HowItWorksSection onCtaPress={openClaims('claims_button')} />
				</Column>
			</Block>
			<Block title={landing.understandCoverage} titleRef={coverage}>
				<Column>
					<CoverageTableSection />
				</Column>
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

/** For those who see the service fee in the checkout. */
export const CompactLayout = () => (
	<>
		<Column>
			<HeaderSectionSmall />
		</Column>
		<Block title={landing.howGuaranteeWorks}>
			<Column>
				<HowItWorksSection />
			</Column>
		</Block>
		<Footnote />
	</>
);

/** For campaigns, with flights to begin with. */
export function PushLayout({ questions, onSeeCoverage }: Props) {
	const searchAt = useSearch();
	return (
		<>
			<Column>
				<HeaderSection onSearch={searchAt('top')} />
			</Column>
			<DealsSection />
			<Block title={landing.coverageTitle2}>
				<CoverageSection onCtaPress={onSeeCoverage} />
			</Block>
			<Questions titleRef={questions} />
			<Block title={landing.pressTitle}>
				<Column>
					<Picture source={Images.guarantee.pressCoverage} style={centered.self} />
				</Column>
			</Block>
			<DealsSection />
			<Farewell onSearch={searchAt('bottom')} />
		</>
	);
}

function useSearch() {
	const openSearch = useOpenSearchTab();
	return (place: 'top' | 'bottom') => () => {
		recordTap(`search_flights_${place}`);
		openSearch(SuggestionsViewType.FLIGHTS);
	};
}

const openClaims = (tap: string) => () => {
	recordTap(tap);
	InAppBrowser.open(Constants.GUARANTEE_CLAIMS_REDIRECT_URL);
};

export const recordTap = (name: string) =>
	AnalyticsHelper.addTapButtonEvent(name, 'GuaranteeLanding');

/** Keeps its sides free; on tablets it is as wide as texts are read with ease. */
function Column({ children }: { children: ReactNode }) {
	const window = useWindowDimensions();
	const paddingHorizontal = defaultContainerHorizontalPadding(Space.l, 0, window);
	return <View style={{ paddingHorizontal }}>{children}</View>;
}

interface BlockProps {
	title: string;
	titleRef?: Ref<Text>;
	subtitle?: string;
	children: ReactNode;
}

function Block({ title, titleRef, subtitle, children }: BlockProps) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.block}>
			<Text accessibilityRole="header" ref={titleRef} style={styles.title}>
				{title}
			</Text>
			{subtitle && <Text style={styles.text}>{subtitle}</Text>}
			{children}
		</View>
	);
}

const Questions = ({ titleRef }: { titleRef: Ref<Text> }) => (
	<Block title={landing.frequentlyAskedQuestions} titleRef={titleRef}>
		<Column>
			<FAQSection />
		</Column>
	</Block>
);

/** Cheap flights from nearby; of somebody who may be anywhere there are none. */
function DealsSection() {
	const from = useLocationContext()?.airport.src;
	return (
		from && (
			<Block subtitle={landing.guaranteeDealsSubtitle} title={landing.guaranteeDealsTitle}>
				<FlightDealsList requestParams={{ from, count: 5 }} />
			</Block>
		)
	);
}

const Footnote = () => (
	<Column>
		<Text style={getStyles(useTheme()).footnote}>{landing.footnotes}</Text>
	</Column>
);

const Farewell = ({ onSearch }: { onSearch: () => void }) => (
	<Block title={landing.joinMillions}>
		<Button
			onPress={onSearch}
			style={[ButtonShape.big, centered.self]}
			text={landing.searchFlights}
		/>
	</Block>
);

const centered = StyleSheet.create({ self: { alignSelf: 'center' } });

const getStyles = themedStyle(Roles, (colors) => {
	const text = { color: colors.text, paddingHorizontal: Space.l, textAlign: 'center' } as const;
	return StyleSheet.create({
		large: { ...text, fontFamily: Fonts.bold, fontSize: 24, lineHeight: 32, paddingHorizontal: 0 },
		block: { gap: Space.l },
		title: { ...text, fontFamily: Fonts.bold, fontSize: 24, lineHeight: 30 },
		text: { ...text, ...Typography.body2, lineHeight: 22 },
		link: {
			color: colors.accent,
			fontFamily: Fonts.medium,
			textDecorationLine: 'underline',
		},
		footnote: { ...Typography.label, color: colors.mutedText },
	});
});
