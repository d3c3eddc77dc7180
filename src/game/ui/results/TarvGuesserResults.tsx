/*
 * Decides what a player sees after a game: the wait for the draw, a loss or a win. The games reply
 * and the remaining seconds are reduced to a few flags, which then select the message, the score
 * panel, the button at the foot and the confetti. Taps leave through the callbacks, and new
 * results arrive as props.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUserAuth } from '@/contexts/session';
import { useSwitch } from '@/contexts/useSwitch';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Spinner } from '@/ui/screen/Spinner';
import { Colors } from '@/ui/theme/Colors';
import { Space } from '@/ui/theme/theme';
import { playableGame, type TarvGuesserGamesResponse } from '../../model/games';
import { GameButton } from '../GameButton';
import { TarvGuesserHeader } from '../TarvGuesserHeader';
import { useSecondsToReveal } from '../useGames';
import { Confetti } from './Confetti';
import { CurrentGameStats } from './CurrentGameStats';
import { PendingResult, RevealedResult, YouWonResult } from './outcomes';
import { column } from './TarvGuesserIntro';
import { TarvGuesserLocationInfoBox } from './TarvGuesserLocationInfoBox';

const texts = LocalizedStrings.tarvguesser.results;

interface Props {
	results: TarvGuesserGamesResponse;
	isStarting: boolean;
	onPlay: () => void;
	onShare: (link: string) => void;
	onSignIn: () => void;
}

/** The outcome of the last game, or a countdown until its winner is drawn. */
export function TarvGuesserResults({ results, isStarting, onPlay, onShare, onSignIn }: Props) {
	const { top, bottom } = useSafeAreaInsets();
	const { isLoggedIn } = useUserAuth();
	const { current_game: current, last_game_played: played } = results;
	// The played game is still running while it is also the current one. Once another game is
	// current, the ids differ and the played one counts as over.
	const isLive = current !== null && current.id === played?.id;
	const secondsToReveal = useSecondsToReveal(current?.end_time);
	// When the played game is over, the seconds belong to the next game, so they are replaced by
	// 0.
	const remainingSeconds = isLive ? secondsToReveal : 0;
	// NaN fails this comparison too, so an unknown time of the draw counts as not yet announced.
	const isWinnerAnnounced = remainingSeconds <= 0;
	// Time running out is not enough: at 0 seconds without a boolean `is_winner`, this and
	// `isWinnerAnnounced` are both true, and the wait goes on.
	const isPending = !isWinnerAnnounced || typeof played?.is_winner !== 'boolean';
	// The hook comes before the `&&` because hooks have to run on every render. During its delay a
	// win shows none of the three messages.
	const hasWon = useLate(played?.is_winner === true) && isWinnerAnnounced;
	const canPlay = playableGame(results) !== undefined;
	const { share, score } = played ?? {};
	return (
		<>
			<ScrollView contentContainerStyle={[styles.content, { paddingTop: top + Space.m }]}>
				<TarvGuesserHeader showVertical style={styles.header} />
				<LocationBox name={played?.name} url={played?.image} />
				<View style={styles.body}>
					{isPending && (
						<PendingResult endTime={current?.end_time} remainingSeconds={remainingSeconds} />
					)}
					{isWinnerAnnounced && played?.is_winner === false && (
						<RevealedResult hasNextGame={canPlay} winner={played.winner} />
					)}
					{hasWon && <YouWonResult isSignedIn={isLoggedIn} />}
				</View>
				{!isWinnerAnnounced && typeof score === 'number' && (
					<CurrentGameStats {...played} onShare={share ? () => onShare(share) : undefined} />
				)}
			</ScrollView>
			{isWinnerAnnounced && (
				<View style={[styles.foot, { paddingBottom: bottom + Space.l }]}>
					{hasWon && !isLoggedIn ? (
						<GameButton onPress={onSignIn} text={texts.buttonSignIn} />
					) : (
						canPlay &&
						!isPending && (
							<GameButton isBusy={isStarting} onPress={onPlay} text={texts.buttonPlayAgain} />
						)
					)}
				</View>
			)}
			{DeviceProfile.isIOS && hasWon && (
				<Confetti
					colors={confettiColors}
					image={Images.tarvguesser.confetti}
					imageSize={confettiSize}
				/>
			)}
		</>
	);
}

const confettiColors = [Colors.white, Colors.yellowDaises, Colors.lightblueTwo];
/**
 * `Confetti` subtracts this width from the screen's to limit the path: 390 - 8 = 382.
 */
const confettiSize = { width: 8, height: 22 };

/** Milliseconds before the winner's message and confetti. */
const effectsDelay = 300;

/**
 * Becomes true 300 ms after `isTrue`, even if that was true at mount, but false at once, because
 * the result also needs the current value. A change within the delay cancels the timer.
 */
function useLate(isTrue: boolean) {
	const [wasTrue, setWasTrue] = useState(false);
	useEffect(() => {
		const timer = setTimeout(() => setWasTrue(isTrue), effectsDelay);
		return () => clearTimeout(timer);
	}, [isTrue]);
	return wasTrue && isTrue;
}

/** Lower screens have no room for the place. */
const heightForLocation = 800;

function LocationBox({ name, url }: { name?: string | null; url?: string | null }) {
	const { height } = useWindowDimensions();
	// The switch is read before the height is tested; the other way round, its hook would be
	// skipped on low screens.
	const isShown =
		useSwitch('isTarvGuesserShowLocationInSummaryEnabled') && height >= heightForLocation;
	return (
		isShown && name && url && <TarvGuesserLocationInfoBox imageUrl={url} locationName={name} />
	);
}

/** Shown while the games are loading. */
export function TarvGuesserResultsLoading() {
	const { top } = useSafeAreaInsets();
	return (
		<View style={[styles.loading, { paddingTop: top + 50 }]}>
			<TarvGuesserHeader showVertical />
			<View style={styles.spinner}>
				<Spinner color={Colors.white} size={50} />
			</View>
		</View>
	);
}

/**
 * `flexGrow` lets the scrolled content fill a high screen and still outgrow a low one, with the
 * message centred in whatever room is left.
 */
const styles = StyleSheet.create({
	content: { ...column, flexGrow: 1 },
	header: { transform: [{ scale: 0.6 }] },
	body: { flex: 1, justifyContent: 'center', paddingHorizontal: Space.l, paddingVertical: Space.m },
	foot: { ...column, paddingHorizontal: Space.l, paddingTop: Space.m },
	loading: { alignItems: 'center', flex: 1 },
	spinner: { flex: 1, justifyContent: 'center' },
});
