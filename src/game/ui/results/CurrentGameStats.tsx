/*
 * Shows a panel with the total points, the rows they consist of and an optional share button.
 * Which rows appear depends on which of the optional values are present, and each one is laid out
 * by `Row` with its icon, content and points side by side. Nothing is kept between renders; all of
 * it follows from the props.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { inCapitals, Localization, shortFormToNumber } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { ProgressBar } from '@/ui/screen/ProgressBar';
import { FittedText } from '@/ui/text/FittedText';
import { Highlighter } from '@/ui/text/Highlighter';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Radius, Space, Typography } from '@/ui/theme/theme';
import type { PlayedGame } from '../../model/games';
import { GameButton } from '../GameButton';

const texts = LocalizedStrings.tarvguesser.stats;
const { location, share, streak: flame } = Images.tarvguesser;

/**
 * Used for the total, the score and a bonus that stands alone. A bonus and a streak shown together
 * go through `shortForm` instead, which puts a tilde only before values above 1000, so exactly
 * 1000 has none.
 */
const rounded = (points: number) => Localization.numberToRounded(points, { precision: 0 });

type Props = Pick<PlayedGame, 'score' | 'bonus' | 'streak' | 'percentile'> & {
	/** Absent when there is nothing to share. */
	onShare?: () => void;
};

/** The player's points, and what they consist of. */
export function CurrentGameStats({ score, bonus, streak, percentile = 0, onShare }: Props) {
	// The panel adds this inset to its own padding, so that its last element stays clear of the
	// system's area at the bottom edge.
	const { bottom } = useSafeAreaInsets();
	// A missing score counts as 0, and so do a missing bonus and streak in the total: 1200 points
	// with a bonus of 300 and no streak give 1500.
	const points = score ?? 0;
	// An undefined percentile becomes 0 by the default above and shows an empty bar, while null
	// gets past the default and hides the row; this line runs in both cases, hence the `??`. The
	// same string goes into the sentence and into the search, so that the highlighter can find it:
	// 87.4 gives "87%" in both.
	const beaten = `${Math.round(percentile ?? 0)}%`;
	// Tests the type and not the truth, so that a bonus of 0 still gets its row. The same goes for
	// the streak, whose presence switches from one plain row to two rows with headers.
	const hasBonus = typeof bonus === 'number';
	const hasStreak = typeof streak === 'number';
	return (
		<View style={[styles.panel, { paddingBottom: bottom + Space.l }]}>
			<View style={styles.head}>
				<Text style={styles.heading}>{texts.header}</Text>
				<Text style={styles.total}>{rounded(points + (bonus ?? 0) + (streak ?? 0))}</Text>
				<Text style={styles.text}>{texts.chances}</Text>
			</View>
			{percentile !== null && (
				<Row icon={location} points={rounded(points)}>
					<Text style={styles.title}>{texts.percentileHeader}</Text>
					<ProgressBar
						animationDelay={500}
						innerTrackStyle={styles.fill}
						progress={percentile / 100}
						trackStyle={styles.track}
					>
						<LinearGradient
							colors={['#6A4BD8', '#C77DFF']}
							end={{ x: 1, y: 0 }}
							start={{ x: 0, y: 0 }}
							style={styles.fill}
						/>
					</ProgressBar>
					<Highlighter
						highlightStyle={styles.accent}
						searchWords={[beaten]}
						style={styles.text}
						textToHighlight={texts.percentile(beaten)}
					/>
				</Row>
			)}
			{hasBonus && !hasStreak && (
				<Row icon={share} points={rounded(bonus)}>
					<Text style={styles.text}>{texts.shareTitle.trim()}</Text>
				</Row>
			)}
			{hasBonus && hasStreak && (
				<View>
					<Row icon={flame} points={shortForm(streak)}>
						<FittedText style={styles.title}>{texts.streakHeader}</FittedText>
						<Text style={styles.text}>{texts.streakContent}</Text>
					</Row>
					<Row icon={share} points={shortForm(bonus)}>
						<FittedText style={styles.title}>{texts.shareHeader}</FittedText>
						<Text style={styles.text}>{texts.shareContent}</Text>
					</Row>
				</View>
			)}
			{onShare && (
				<GameButton onPress={onShare} text={LocalizedStrings.tarvguesser.results.buttonShare} />
			)}
		</View>
	);
}

/** Formats 1500 as "~1.5k". */
const shortForm = (points: number) => (points > 1000 ? '~' : '') + shortFormToNumber(points);

interface RowProps {
	icon: PictureSource;
	/**
	 * Already formatted, because the callers choose between the two formats.
	 */
	points: string;
	children: ReactNode;
}

/**
 * The unit is chosen by the text on show and not by the number behind it: whatever is written as
 * "1" takes the singular, and "0" takes the plural. The points keep a fixed width, so the columns
 * line up from row to row while the content takes the rest.
 */
const Row = ({ icon, points, children }: RowProps) => (
	<View style={styles.row}>
		<Picture size={25} source={icon} style={styles.icon} />
		<View style={styles.content}>{children}</View>
		<View style={styles.points}>
			<FittedText style={styles.number}>{points}</FittedText>
			<FittedText style={styles.unit}>
				{inCapitals(points === '1' ? texts.dictPoint : texts.dictPoints)}
			</FittedText>
		</View>
	</View>
);

/**
 * Shared by the total, the highlighted percentage and the points in the rows.
 */
const accent = '#FFAE57';

/**
 * The bar's track and its filling both have a height of 10, and the radius of 5 is half of that,
 * which makes the ends round; change them together. The hidden overflow of `row` clips the darker
 * points column to the rounded corners.
 */
const styles = StyleSheet.create({
	panel: {
		backgroundColor: '#1A1940',
		borderTopLeftRadius: 30,
		borderTopRightRadius: 30,
		gap: Space.m,
		padding: Space.l,
		width: '100%',
	},
	head: { alignItems: 'center' },
	heading: { ...Typography.heading, color: Colors.white },
	total: { color: accent, fontFamily: Fonts.black, fontSize: 40, lineHeight: 48 },
	title: { ...Typography.body, color: Colors.white },
	text: { ...Typography.label, color: Colors.white },
	accent: { color: accent, fontFamily: Fonts.bold },
	row: {
		backgroundColor: Colors.white10,
		borderRadius: Radius.large,
		flexDirection: 'row',
		minHeight: 64,
		overflow: 'hidden',
	},
	icon: { alignSelf: 'center', marginHorizontal: 15 },
	content: { flex: 1, gap: Space.xs, justifyContent: 'center', paddingVertical: Space.s },
	track: { height: 10, marginTop: 0, width: '60%' },
	fill: { borderRadius: 5, height: 10 },
	points: {
		alignItems: 'center',
		backgroundColor: 'rgba(0, 0, 0, 0.25)',
		justifyContent: 'center',
		marginLeft: Space.s,
		paddingHorizontal: Space.xs,
		width: 72,
	},
	number: { color: accent, fontFamily: Fonts.bold, fontSize: 20, maxWidth: '100%' },
	unit: {
		color: Colors.white,
		fontFamily: Fonts.medium,
		fontSize: 10,
		maxWidth: '100%',
	},
});
