/*
 * Provides the messages for a game that is undecided, lost or won. They do not check whether they
 * apply; the caller picks one. The undecided one changes with the remaining seconds, from a long
 * countdown through the fading last minute to a spinner.
 */
import { StyleSheet, Text, View } from 'react-native';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Countdown } from '@/ui/countdown/Countdown';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Spinner } from '@/ui/screen/Spinner';
import { FittedText } from '@/ui/text/FittedText';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Radius, Space, Typography } from '@/ui/theme/theme';
import type { PlayedGame } from '../../model/games';
import { Prize } from '../Prize';
import { FadingCountdown } from './FadingCountdown';

const { dashboard, results: texts } = LocalizedStrings.tarvguesser;

/**
 * 86,400. The countdown leaves out its seconds from a whole day upwards: 90,000 hides them, 80,000
 * shows them.
 */
const daySeconds = 24 * 60 * 60;

/**
 * The stages meet without a gap: 60 and more give `Countdown`, 59 down to 1 give
 * `FadingCountdown`, and exactly 0 gives the spinner and its own title. NaN fails every test but
 * `!== 0`, so the clock stays empty while the waiting title and the text below remain.
 */
interface PendingProps {
	/**
	 * Only the long countdown needs it; without it that stage stays empty. The others go by
	 * `remainingSeconds` alone.
	 */
	endTime: string | null | undefined;
	/** `NaN` when the time of the draw is unknown. */
	remainingSeconds: number;
}

/** Shown until the winner is known. */
export const PendingResult = ({ endTime, remainingSeconds }: PendingProps) => (
	<View style={styles.block}>
		<FittedText style={styles.title}>
			{remainingSeconds === 0 ? dashboard.selectingWinner : dashboard.wait}
		</FittedText>
		<View style={styles.clock}>
			{remainingSeconds >= 60 && endTime && (
				<Countdown
					endTimestamp={Date.parse(endTime)}
					labelStyle={styles.label}
					labelsPosition="top"
					separatorStyle={styles.separator}
					showSeconds={remainingSeconds < daySeconds}
					textStyle={styles.digits}
				/>
			)}
			{remainingSeconds > 0 && remainingSeconds < 60 && (
				<FadingCountdown remainingSeconds={remainingSeconds} />
			)}
			{remainingSeconds === 0 && <Spinner color={Colors.white} size={50} />}
		</View>
		{remainingSeconds !== 0 && <Text style={styles.text}>{texts.nextGame}</Text>}
	</View>
);

interface RevealedProps {
	/**
	 * Without a winner the box is left out and the message of the loss stands alone. An empty
	 * location is turned into false by the `!!`, since React Native accepts strings only inside a
	 * `Text`.
	 */
	winner: PlayedGame['winner'];
	/**
	 * Whether to add the encouraging line and the prize.
	 */
	hasNextGame: boolean;
}

/** Shown when another player has won. */
export const RevealedResult = ({ winner, hasNextGame }: RevealedProps) => (
	<View style={styles.block}>
		{winner && (
			<View style={styles.winner}>
				<Text style={styles.winnerText}>{texts.winnerHeader}</Text>
				<Picture size={75} source={Images.tarvguesser.champion} />
				<Text style={styles.winnerName}>{winner.name}</Text>
				{!!winner.location && <Text style={styles.winnerText}>{winner.location}</Text>}
			</View>
		)}
		<FittedText style={styles.title}>{texts.youLostTitle}</FittedText>
		{hasNextGame && (
			<>
				<Text style={styles.text}>{texts.youLostSubtitle}</Text>
				<Prize style={styles.prize} />
			</>
		)}
	</View>
);

/**
 * `largePrize` comes last in the list, so its size of 96 replaces the 56 of `prize` and the other
 * styles stay. Players who are not signed in get one more line here, while the button for it
 * belongs to the caller.
 */
export const YouWonResult = ({ isSignedIn }: { isSignedIn: boolean }) => (
	<View style={styles.block}>
		<Picture source={Images.tarvguesser.trophy} />
		<FittedText style={styles.title}>{inCapitals(texts.youWonTitle)}</FittedText>
		<Prize style={[styles.prize, styles.largePrize]} />
		<Text style={styles.text}>{inCapitals(texts.youWonSubtitle)}</Text>
		{!isSignedIn && <Text style={styles.text}>{inCapitals(texts.youWonSignin)}</Text>}
	</View>
);

/**
 * The height of `clock` equals that of `FadingCountdown`, so the text below does not jump when one
 * stage follows another.
 */
const styles = StyleSheet.create({
	block: { alignItems: 'center', gap: Space.m },
	title: {
		color: Colors.white,
		fontFamily: Fonts.bold,
		fontSize: 24,
		maxWidth: '100%',
		textAlign: 'center',
	},
	text: { ...Typography.heading, color: Colors.white, textAlign: 'center' },
	/** For countdown and spinner alike. */
	clock: { alignItems: 'center', height: 140, justifyContent: 'center' },
	digits: { color: Colors.creamCan, fontFamily: Fonts.bold, fontSize: 52, minWidth: 76 },
	separator: { color: Colors.creamCan, fontFamily: Fonts.bold, fontSize: 44 },
	label: { color: Colors.white, fontSize: 11 },
	prize: { color: Colors.creamCan, fontFamily: Fonts.black, fontSize: 56, maxWidth: '100%' },
	largePrize: { fontSize: 96 },
	winner: {
		alignItems: 'center',
		alignSelf: 'stretch',
		backgroundColor: Colors.white10,
		borderRadius: Radius.large,
		gap: Space.s,
		padding: Space.l,
	},
	winnerName: { ...Typography.title, color: Colors.white, textAlign: 'center' },
	winnerText: { ...Typography.body, color: Colors.white, textAlign: 'center' },
});
