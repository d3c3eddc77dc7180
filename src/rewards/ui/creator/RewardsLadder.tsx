/*
 * Lets the user try out numbers of views and see the credit for them, followed by a table of all
 * tiers. The slider and the text below it share one index into `tiers`, which is limited again in
 * each render. The closing sentence uses the last tier, so the list has to be sorted with the
 * highest at the end.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { customCompactFormat } from '@/core/text/numbers';
import { creditText, type SponsoredTier } from '@/core/user/SponsoredProgram';
import { Localization } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { TikTokSlider } from './TikTokSlider';

const texts = LocalizedStrings.flights.booking.confirmation.tiktok.landing;

/**
 * Without a tier it gives the text for 0, which covers an empty list.
 */
const viewsText = (tier?: SponsoredTier) => Localization.numberToDelimited(tier?.tier ?? 0);

/** The credit for views, as a slider and as a table. */
export function RewardsLadder({ tiers }: { tiers: readonly SponsoredTier[] }) {
	const styles = getStyles(useTheme());
	// This is −1 for an empty list; `top` and `tier` are then undefined, and the texts below allow
	// for that.
	const last = tiers.length - 1;
	const top = tiers[last];
	// Starts at the fourth tier, or at the last if there are fewer: six tiers give index 3, two
	// give index 1.
	const [chosen, choose] = useState(Math.min(3, last));
	// The backend may later send fewer tiers.
	const simulated = Math.min(chosen, last);
	// `chosen` itself isn't changed by the limit, so the user's choice returns if the list grows
	// again.
	const tier = tiers[simulated];
	return (
		<>
			<Text accessibilityRole="header" style={styles.heading}>
				{texts.rewardsLadderHeader}
			</Text>
			<Text style={styles.text}>{texts.rewardsLadderDescription}</Text>
			<Text style={styles.subheading}>{texts.simulateHeader}</Text>
			<TikTokSlider onChange={choose} tiers={tiers} value={simulated} />
			<View style={styles.outcome}>
				<Text style={styles.text}>
					{`${texts.currentSimulatedViews} `}
					<Text style={styles.bold}>{viewsText(tier)}</Text>
				</Text>
				<Text style={styles.text}>
					{`${texts.potentialTravelCredit} `}
					<Text style={[styles.bold, styles.credit]}>{creditText(tier?.credits)}</Text>
				</Text>
			</View>
			<View>
				<View style={styles.row}>
					<Text style={styles.columnTitle}>{texts.lifetimeViews}</Text>
					<Text numberOfLines={2} style={[styles.columnTitle, styles.right]}>
						{texts.totalCredit}
					</Text>
				</View>
				{tiers.map((row, index) => (
					<View key={row.tier} style={[styles.row, index < last && styles.divided]}>
						<Text style={styles.cell}>{viewsText(row)}</Text>
						<Text style={[styles.cell, styles.right]}>{creditText(row.credits)}</Text>
					</View>
				))}
			</View>
			<Text style={styles.text}>
				{texts.hundredMillionViewsDescription(
					customCompactFormat(top?.tier ?? 0),
					creditText(top?.credits),
				)}
			</Text>
		</>
	);
}

/**
 * Nested texts inherit from the text around them, so `bold` and `credit` set just what differs.
 * Titles and cells share `flex: 1`, which keeps the two columns aligned across separate rows.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		heading: { ...Typography.title, color: colors.text, textAlign: 'center' },
		subheading: { ...Typography.heading, color: colors.text, textAlign: 'center' },
		text: { ...Typography.body2, color: colors.text, lineHeight: 22, textAlign: 'center' },
		bold: { fontFamily: Fonts.bold },
		credit: { color: colors.success },
		outcome: { gap: Space.xs },
		row: {
			flexDirection: 'row',
			gap: Space.m,
			justifyContent: 'space-between',
			paddingVertical: Space.m,
		},
		divided: { borderBottomColor: colors.line, borderBottomWidth: StyleSheet.hairlineWidth },
		columnTitle: { ...Typography.body, color: colors.mutedText, flex: 1 },
		cell: { ...Typography.body, color: colors.text, flex: 1 },
		right: { textAlign: 'right' },
	}),
);
