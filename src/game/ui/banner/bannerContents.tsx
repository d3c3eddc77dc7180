/*
 * Supplies the banner's contents: an invitation with a countdown, the wait for a winner, and the
 * winner's message. None of them handles taps; even the button in the invitation is a plain view,
 * so a press goes to whatever wraps the content. The invitation and the wait share one styled
 * clock, and its optional `onZero` lets the invitation drop the countdown when time is up.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Countdown } from '@/ui/countdown/Countdown';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Spinner } from '@/ui/screen/Spinner';
import { FittedText } from '@/ui/text/FittedText';
import { Highlighter } from '@/ui/text/Highlighter';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Radius, Space, Typography } from '@/ui/theme/theme';
import { Prize } from '../Prize';
import { useSecondsToReveal } from '../useGames';

const texts = LocalizedStrings.tarvguesser.dashboard;

interface PlayProps {
	/** Milliseconds since the epoch; undefined when the end is unknown. */
	endGameTimestamp: number | undefined;
	/** Whether the player has lost the last game. */
	hasLost?: boolean;
}

export function BannerPlay({ endGameTimestamp, hasLost = false }: PlayProps) {
	// Keeps the timestamp that ran out instead of a flag, so a later game gets its countdown
	// without a reset. When the clock for 5000 reaches zero, this becomes 5000 and the clock goes;
	// a new end of 9000 differs from it and brings the clock back.
	const [endedAt, setEndedAt] = useState<number>();
	// Without an end time only the title remains, centred. This stays true after the clock reaches
	// zero, so the button and the second line remain until the caller passes another end.
	const isOpen = endGameTimestamp !== undefined;
	const hasCountdown = isOpen && endedAt !== endGameTimestamp;
	return (
		<View style={styles.columns}>
			<View style={[styles.invitation, !hasCountdown && styles.centred]}>
				<FittedText style={styles.title}>
					{hasLost ? texts.looser_line_1 : texts.play_line_1}
				</FittedText>
				{isOpen &&
					(hasLost ? (
						<Text style={styles.line}>{inCapitals(texts.looser_line_2)}</Text>
					) : (
						<Prize numberOfLines={2} style={styles.line} transformPrice={texts.play_line_2} />
					))}
				{isOpen && (
					<View style={styles.button}>
						<FittedText style={styles.buttonText}>
							{hasLost ? texts.play_again : texts.play_now}
						</FittedText>
					</View>
				)}
			</View>
			{hasCountdown && (
				<View style={styles.end}>
					<Text style={styles.caption}>{inCapitals(texts.game_ends_in)}</Text>
					<Clock endTimestamp={endGameTimestamp} onZero={() => setEndedAt(endGameTimestamp)} />
				</View>
			)}
		</View>
	);
}

/** Shown until the winner is known. */
export function BannerWait({ endTime }: { endTime: string | null | undefined }) {
	// Only exactly 0 counts as passed. Any other result keeps the waiting text, with a clock if
	// there is an end time, so the spinner and the clock never show together.
	const hasTimePassed = useSecondsToReveal(endTime) === 0;
	return (
		<View style={styles.centred}>
			<FittedText style={styles.title}>
				{hasTimePassed ? texts.selectingWinner : texts.wait}
			</FittedText>
			{hasTimePassed && <Spinner color={Colors.white} size={30} />}
			{!hasTimePassed && endTime && <Clock endTimestamp={Date.parse(endTime)} />}
		</View>
	);
}

/**
 * The callback uses one price string both to build the sentence and to find it there, so the two
 * can't differ in format. With a price of '$5', the sentence is yellow and its '$5' white.
 */
export const BannerWinner = () => (
	<View style={styles.centred}>
		<Prize
			transformPrice={(price) => (
				<Highlighter
					highlightStyle={styles.white}
					searchWords={[price]}
					style={styles.title}
					textToHighlight={texts.winner(price)}
				/>
			)}
		/>
		<Picture size={36} source={Images.tarvguesser.trophy} />
	</View>
);

/**
 * `endTimestamp` is in milliseconds since the epoch, like the results of `Date.parse`.
 */
const Clock = (time: { endTimestamp: number; onZero?: () => void }) => (
	<Countdown
		{...time}
		separatorStyle={styles.white}
		style={styles.clock}
		textStyle={styles.digits}
	/>
);

/**
 * The invitation is as tall as its row, so the button's automatic top margin pushes it to the
 * bottom, where `end` also aligns the clock. Tabular figures and a minimum width keep the clock
 * from shifting as its digits change.
 */
const styles = StyleSheet.create({
	columns: { alignSelf: 'stretch', flex: 1, flexDirection: 'row', gap: Space.m },
	invitation: { alignItems: 'flex-start', flex: 1, gap: Space.xs },
	centred: { alignItems: 'center', alignSelf: 'stretch', gap: Space.s },
	title: {
		color: Colors.yellowDaises,
		fontFamily: Fonts.bold,
		fontSize: 20,
		maxWidth: '100%',
		textAlign: 'center',
	},
	line: { color: Colors.white, fontFamily: Fonts.bold, fontSize: 12, maxWidth: '100%' },
	button: {
		backgroundColor: Colors.white,
		borderRadius: Radius.medium,
		height: 37,
		justifyContent: 'center',
		marginTop: 'auto',
		maxWidth: '100%',
		paddingHorizontal: 16,
	},
	buttonText: { color: Colors.curiousBlue, fontFamily: Fonts.bold, fontSize: 14 },
	end: { alignItems: 'center', gap: Space.xs, justifyContent: 'flex-end' },
	caption: { ...Typography.caption, color: Colors.white, fontSize: 10 },
	clock: {
		backgroundColor: Colors.white10,
		borderRadius: Radius.medium,
		paddingHorizontal: Space.s,
		paddingVertical: Space.s,
	},
	digits: { color: Colors.white, fontVariant: ['tabular-nums'], minWidth: 24 },
	white: { color: Colors.white },
});
