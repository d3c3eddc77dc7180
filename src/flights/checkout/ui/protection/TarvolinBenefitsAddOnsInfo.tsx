/*
 * Lists what the traveller gets for the service fee: the earned rewards, two further benefits and
 * a disclaimer that depends on the kind of fare. The reward is converted to the traveller's
 * currency once, and that string is used both in the sentence and as the words to highlight. Each
 * benefit is drawn as a checked line with a bold name.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useUserCurrencyContext } from '@/contexts/session';
import { convertPrice } from '@/core/prices/convertPrice';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Highlighter } from '@/ui/text/Highlighter';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { CheckedLine } from './CheckedLine';

interface Props {
	isHiddenCity: boolean;
	/** Travel credit earned by the booking. */
	rewardsAmount: number;
}

const texts = LocalizedStrings.flights.booking.benefits;

/** Explains what the service fee pays for. */
export function TarvolinBenefitsAddOnsInfo({ isHiddenCity, rewardsAmount }: Props) {
	const styles = getStyles(useTheme());
	const { currency_rate, currency_code } = useUserCurrencyContext();
	// Cents appear just for a fractional amount: at a rate of 1 in dollars, 12 reads $12 and 12.5
	// reads $12.50. The test looks at the amount before its conversion.
	const showCents = !Number.isInteger(rewardsAmount);
	const rewards = convertPrice(rewardsAmount, { showCents }, currency_rate, currency_code);
	return (
		<View style={styles.info}>
			<Text accessibilityRole="header" style={styles.title}>
				{texts.title}
			</Text>
			<Text style={styles.text}>{texts.description}</Text>
			<Text style={[styles.text, styles.strong]}>{texts.includeTitle}</Text>
			<Benefit
				highlight={rewards}
				name={texts.featureRewards}
				text={texts.featureRewardsText(rewards)}
			/>
			<Benefit
				highlight={texts.featureRuvevIvedozHighlightedText}
				name={texts.featureRuvevIvedoz}
				text={texts.featureRuvevIvedozText}
			/>
			<Benefit
				highlight={texts.featureGuaranteeHighlightedText}
				name={texts.featureGuarantee}
				text={texts.featureGuaranteeText}
			/>
			<Text style={styles.foot}>
				{isHiddenCity ? texts.disclaimerHiddenCity : texts.disclaimerRegular}
			</Text>
		</View>
	);
}

/**
 * Shows the name in bold, then the text with the highlighted words in the same bold style. The
 * highlight has to be spelt as it is in the text, or there is nothing to mark, so change the two
 * strings together.
 */
function Benefit({ name, text, highlight }: { name: string; text: string; highlight: string }) {
	const { strong } = getStyles(useTheme());
	return (
		<CheckedLine>
			<Text style={strong}>{`${name}: `}</Text>
			<Highlighter highlightStyle={strong} searchWords={[highlight]} textToHighlight={text} />
		</CheckedLine>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		info: { gap: Space.m },
		title: { ...Typography.heading, color: colors.text },
		text: { ...Typography.body2, color: colors.text, lineHeight: 20 },
		strong: { fontFamily: Fonts.bold },
		foot: { ...Typography.label, color: colors.mutedText },
	}),
);
