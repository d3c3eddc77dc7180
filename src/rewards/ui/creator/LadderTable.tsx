/*
 * Draws the tiers as three columns: views, a ladder of circles, and credit. The columns are laid
 * out from bottom to top, so the lowest tier comes first in the data and last on the screen. The
 * ladder measures its own height after layout and stores the distance to climb, from which the
 * plane's position is then calculated. Circles and small steps are colored by comparing the same
 * number of views with the tiers.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { creditText, type SponsoredTier } from '@/core/user/SponsoredProgram';
import { inCapitals, Localization } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Roles, themedStyle, useTheme } from '@/ui/theme/theme';
import { planeHeight, reachedSteps } from '../../model/creator/ladder';

const { summary: texts } = LocalizedStrings.profile.tiktok;
/**
 * `Table` marks the ladder column, not the whole table, so tests can relate the plane's position
 * to it.
 */
const { Plane, Table } = TestIDGenerator.TikTokSummary;

interface Props {
	/** Lowest first; it is shown at the bottom. */
	tiers: readonly SponsoredTier[];
	/**
	 * In the same unit as `tier`, since the two are compared directly.
	 */
	views: number;
}

/** The tiers, with a plane that climbs from one to the next. */
export function LadderTable({ tiers, views }: Props) {
	const styles = getStyles(useTheme());
	// Zero until the first layout. A measured height of 200 then gives 200 − 12 − 14 = 174. The
	// plane has an absolute position, so moving it doesn't change the measured height and can't
	// start a loop.
	const [climb, setClimb] = useState(0);
	// Calculated in each render, so new views move the plane without another layout. Undefined
	// means that no plane is drawn.
	const bottom = planeHeight(tiers, views, climb);
	return (
		<View style={styles.table}>
			<View style={styles.header}>
				<Text style={[styles.title, styles.left]}>{inCapitals(texts.views)}</Text>
				<View style={styles.column} />
				<Text style={styles.title}>{inCapitals(texts.credits)}</Text>
			</View>
			<View style={styles.body}>
				<View style={styles.column}>
					{tiers.map(({ tier }) => (
						<Text key={tier} style={[styles.value, styles.left]}>
							{Localization.numberToDelimited(tier)}
						</Text>
					))}
				</View>
				<View
					aria-hidden
					onLayout={({ nativeEvent }) => setClimb(climbIn(nativeEvent.layout.height))}
					style={[styles.column, styles.ladder]}
					testID={Table}
				>
					{tiers.map((tier, index) => (
						<Rung key={tier.tier} next={tiers[index + 1]} tier={tier} views={views} />
					))}
					{bottom !== undefined && (
						<View style={[styles.plane, { bottom }]} testID={Plane}>
							<Picture source={Images.tiktok.planeLadder} />
						</View>
					)}
				</View>
				<View style={styles.column}>
					{tiers.map(({ tier, credits }) => (
						<Text key={tier} style={styles.value}>
							{creditText(credits)}
						</Text>
					))}
				</View>
			</View>
		</View>
	);
}

/** Distance between the lowest and the highest circle. */
const climbIn = (height: number) => Math.max(0, Math.floor(height - 12 - 14));

/** A tier's circle, and the small steps to the next one. */
function Rung({ tier, next, views }: { tier: SponsoredTier; next?: SponsoredTier; views: number }) {
	const styles = getStyles(useTheme());
	// A tier counts as reached when the views equal it exactly. The highest one has no next tier,
	// so the ladder ends with its circle.
	return (
		<>
			<EllipseIcon isActive={views >= tier.tier} size="big" />
			{next && (
				<View style={styles.steps}>
					{reachedSteps(tier, next, views).map((isReached, place) => (
						// biome-ignore lint/suspicious/noArrayIndexKey: always the same three
						<EllipseIcon key={place} isActive={isReached} size="small" />
					))}
				</View>
			)}
		</>
	);
}

function EllipseIcon({ size, isActive }: { size: 'small' | 'big'; isActive: boolean }) {
	const styles = getStyles(useTheme());
	// The second key is put together from the size, so a new size needs a style of that name and
	// one ending in "Active". An active big circle is filled but keeps its border color.
	return <View style={[styles[size], isActive && styles[`${size}Active`]]} />;
}

/**
 * Adds a color for unreached circles to both themes, because `themedStyle` hands the styles one
 * set of colors.
 */
const palette = {
	light: { ...Roles.light, circle: Colors.medium_grey },
	dark: { ...Roles.dark, circle: Roles.dark.unselected },
};

/**
 * The numbers and circles line up because these sizes fit together. Lines of 24 with gaps of 36
 * put the numbers 60 apart. A padding of 6 and half a circle of 12 put the lowest center at 12,
 * the middle of a line, and the flexible steps fill the 48 left between circles. Change one of
 * them and the others have to follow.
 */
const getStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		table: { marginBottom: 30, marginTop: 40 },
		header: { flexDirection: 'row', marginBottom: 20 },
		title: { color: colors.text, flex: 1, fontFamily: Fonts.bold, fontSize: 10 },
		left: { textAlign: 'right' },
		body: { flexDirection: 'row' },
		/** Bottom to top. */
		column: { flex: 1, flexDirection: 'column-reverse', gap: 36 },
		value: { color: colors.text, fontFamily: Fonts.medium, fontSize: 18, lineHeight: 24 },
		ladder: { alignItems: 'center', gap: 0, paddingVertical: 6 },
		steps: {
			alignItems: 'center',
			flex: 1,
			flexDirection: 'column-reverse',
			justifyContent: 'space-evenly',
		},
		small: { backgroundColor: colors.circle, borderRadius: 2, height: 4, width: 4 },
		smallActive: { backgroundColor: Colors.purple },
		big: { borderColor: colors.circle, borderRadius: 6, borderWidth: 2, height: 12, width: 12 },
		bigActive: { backgroundColor: Colors.purple },
		plane: { position: 'absolute' },
	}),
);
