/*
 * Provides building blocks from which the guarantee layouts are put together. A block stacks a
 * centred heading, an optional subtitle and its content; questions, deals and the closing search
 * button are blocks with fixed texts. The side padding is a separate wrapper, so content such as
 * the list of deals isn't narrowed by it.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocationContext } from '@/contexts/location';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { useSidePadding } from '@/ui/screen/useSidePadding';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { FlightDealsList } from '../deals/FlightDealsList';
import { FAQSection } from './FAQSection';

const { landing } = LocalizedStrings.guarantee;

/** Side padding that limits the width of texts on tablets. */
export function PaddedColumn({ children }: { children: ReactNode }) {
	const paddingHorizontal = useSidePadding(Space.l, Space.l);
	return <View style={{ paddingHorizontal }}>{children}</View>;
}

interface BlockProps {
	title: string;
	titleRef?: Ref<Text>;
	subtitle?: string;
	children: ReactNode;
}

/**
 * Pads the heading and subtitle but not the children; those that need side space are wrapped in
 * PaddedColumn by the caller. The titleRef lands on the heading text, which makes it the target
 * for measuring and scrolling.
 */
export function Block({ title, titleRef, subtitle, children }: BlockProps) {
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

export const Questions = ({ titleRef }: { titleRef: Ref<Text> }) => (
	<Block title={landing.frequentlyAskedQuestions} titleRef={titleRef}>
		<PaddedColumn>
			<FAQSection />
		</PaddedColumn>
	</Block>
);

/** Cheap flights from the nearest airport; hidden when the location is unknown. */
export function DealsSection() {
	// Undefined without a location context, and then nothing is rendered, not even the heading.
	const from = useLocationContext()?.airport.src;
	return (
		from && (
			<Block subtitle={landing.guaranteeDealsSubtitle} title={landing.guaranteeDealsTitle}>
				<FlightDealsList requestParams={{ from, count: 5 }} />
			</Block>
		)
	);
}

export const Footnote = () => (
	<PaddedColumn>
		<Text style={getStyles(useTheme()).footnote}>{landing.footnotes}</Text>
	</PaddedColumn>
);

export const Farewell = ({ onSearch }: { onSearch: () => void }) => (
	<Block title={landing.joinMillions}>
		<Button
			onPress={onSearch}
			style={[ButtonShape.big, getStyles(useTheme()).button]}
			text={landing.searchFlights}
		/>
	</Block>
);

const getStyles = themedStyle(Roles, (colors) => {
	// Typed as const so that 'center' stays a literal, as the style types demand, instead of
	// widening to string.
	const text = { color: colors.text, paddingHorizontal: Space.l, textAlign: 'center' } as const;
	return StyleSheet.create({
		block: { gap: Space.l },
		title: { ...text, fontFamily: Fonts.bold, fontSize: 24, lineHeight: 30 },
		text: { ...text, ...Typography.body2, lineHeight: 22 },
		button: { alignSelf: 'center' },
		footnote: { ...Typography.label, color: colors.mutedText },
	});
});
