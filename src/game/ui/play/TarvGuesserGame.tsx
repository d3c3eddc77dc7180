/*
 * Draws the playing screen: the street picture above, the map below, and over them the question or
 * verdict, the clock and the points. The picture and the map report to the session when they have
 * loaded, and it is told when they are unmounted. A tap on a half of the map goes to the session,
 * which also holds the ref to the map view, and the page's verdict comes back through `onMessage`
 * to `selectAnswer`. The overlays read the session's store themselves, so a change there doesn't
 * render the two loaded views again.
 */
import { BlurView } from 'expo-blur';
import { useLayoutEffect } from 'react';
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useFadeIn } from '@/ui/motion/FadeIn';
import { Spinner } from '@/ui/screen/Spinner';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Radius, Space } from '@/ui/theme/theme';
import type { GameSession } from '../../data/GameSession';
import { isGameLoaded, maxAnswers, runningLevel } from '../../model/gameRules';
import type { Game } from '../../model/games';
import { AnswerCircle } from './AnswerCircle';
import { GameProgressView, gameProgressViewHeight } from './GameProgressView';
import { LevelCountdown, timerSize } from './LevelCountdown';
import { MapButton, TarvGuesserMapView } from './TarvGuesserMapView';
import { TarvGuesserStreetView } from './TarvGuesserStreetView';
import { Tutorial } from './Tutorial';

const texts = LocalizedStrings.tarvguesser.game;

interface Props {
	session: GameSession;
	/** The current or next game: its picture and map load before they are shown. */
	game: Game;
	/**
	 * While false, the picture and map stay mounted and go on loading, but the overlays are left
	 * out.
	 */
	isPlaying: boolean;
}

/** A picture of a street, above the map on which the player looks for it. */
export function TarvGuesserGame({ session, game, isPlaying }: Props) {
	// Opacity alone would leave the hidden views open to touches and screen readers, hence also
	// `aria-hidden` and the untouchable style below.
	const opacity = useFadeIn(isPlaying);
	const { mapViewRef } = session;
	// In a layout effect, since the next game's picture may load from the cache at once.
	useLayoutEffect(() => () => session.dispatch({ type: 'VIEWS_TAKEN_DOWN' }), [session]);
	return (
		<Animated.View
			aria-hidden={!isPlaying}
			style={[StyleSheet.absoluteFill, { opacity }, !isPlaying && styles.untouchable]}
		>
			<View style={styles.street}>
				<TarvGuesserStreetView
					imageURLs={[game.image]}
					onStreetViewLoaded={() => session.dispatch({ type: 'STREET_VIEW_LOADED' })}
				/>
			</View>
			<View style={styles.map}>
				<TarvGuesserMapView
					mapPosition={game.location}
					onLoad={() => session.dispatch({ type: 'MAP_VIEW_LOADED' })}
					onMessage={(answer) => session.selectAnswer(answer)}
					ref={mapViewRef}
					style={StyleSheet.absoluteFill}
				/>
				{isPlaying && <MapHalves session={session} />}
			</View>
			{isPlaying && <Level session={session} />}
		</Animated.View>
	);
}

/** Overlay of the map: first the question, then the points for the answer. */
function MapHalves({ session }: Pick<Props, 'session'>) {
	// Undefined means that there is no verdict to show, which differs from 0: an answer worth
	// nothing still gets its circle.
	const points = useStore(session.store, ({ currentPointsEarned }) => currentPointsEarned);
	const isLoaded = useStore(session.store, isGameLoaded);
	// Comes before the other cases, so the halves don't exist until the game has loaded and no
	// answer can be given early.
	if (!isLoaded) {
		return (
			<View style={[StyleSheet.absoluteFill, styles.loading]}>
				<Spinner color={Colors.white} />
			</View>
		);
	}
	// The sign carries the verdict: 50 shows as correct with 50 points, -20 as wrong with 20, and
	// 0 as wrong without a points line. The verdict covers the whole map, so a press anywhere on
	// it calls `hideAnswerLabel`.
	if (points !== undefined) {
		return (
			<Pressable
				accessibilityRole="button"
				onPress={() => session.hideAnswerLabel()}
				style={styles.answer}
			>
				<AnswerCircle isCorrect={points > 0} points={Math.abs(points)} />
			</Pressable>
		);
	}
	return (
		<>
			<View style={styles.halves}>
				<MapButton
					label={`${texts.whichSide} ←`}
					onTap={() => session.tapMap('left')}
					style={styles.half}
				/>
				<MapButton
					label={`${texts.whichSide} →`}
					onTap={() => session.tapMap('right')}
					style={styles.half}
				/>
			</View>
			<View style={styles.divider} />
			<View style={styles.question}>
				{DeviceProfile.isIOS && (
					<BlurView intensity={10} style={StyleSheet.absoluteFill} tint="systemUltraThinMaterial" />
				)}
				<Text style={styles.questionText}>{texts.whichSide}</Text>
			</View>
		</>
	);
}

/** Clock and points, between the picture and the map. */
function Level({ session }: Pick<Props, 'session'>) {
	// Subscribes to the whole state, so it renders on each change, including those of the level's
	// time. Being a component of its own keeps that work away from the picture and the map.
	const state = useStore(session.store);
	// Serves twice: as the key, it replaces the countdown after an answer and so gives the next
	// level a full ring; divided by the maximum, it is the progress. With 3 answers of 10 that
	// would be 0.3.
	const { length } = state.answers;
	return (
		<>
			<LevelCountdown
				isRunning={runningLevel(state) !== undefined}
				key={length}
				style={styles.countdown}
				time={state.levelTime}
			/>
			<GameProgressView
				points={state.totalPoints}
				progress={length / maxAnswers}
				style={styles.progress}
				username={texts.username}
			/>
			{state.isTutorialDisplayed && <Tutorial onClose={() => session.closeTutorial()} />}
		</>
	);
}

/** The picture's share of the screen height. */
const streetViewToMapProportion = 7 / 12;
/**
 * About 58.33%. The picture's height and the `top` of the clock and the points all use it, so they
 * stay together when the proportion changes. `as const` keeps the type a percentage, which the
 * styles require, instead of any string.
 */
const seam = `${100 * streetViewToMapProportion}%` as const;

/**
 * The divider and the question ignore touches, so that taps on them reach the halves beneath. The
 * negative margins count up from the seam: the points bar starts 60 / 2 + 10 = 40 above it and
 * ends 20 below. The clock starts 30 + 20 + 46 = 96 above and ends 50 above, which leaves a space
 * of 10 between the two.
 */
const styles = StyleSheet.create({
	untouchable: { pointerEvents: 'none' },
	street: { height: seam },
	map: { flex: 1, overflow: 'hidden' },
	loading: { alignItems: 'center', justifyContent: 'center' },
	halves: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
	half: { flex: 1 },
	divider: {
		alignSelf: 'center',
		backgroundColor: 'rgba(255, 0, 0, 0.5)',
		height: '100%',
		pointerEvents: 'none',
		width: 2,
	},
	question: {
		alignSelf: 'center',
		backgroundColor: 'rgba(27, 77, 174, 0.6)',
		borderRadius: Radius.medium,
		bottom: 20,
		overflow: 'hidden',
		paddingHorizontal: Space.m,
		paddingVertical: Space.s,
		pointerEvents: 'none',
		position: 'absolute',
	},
	questionText: { color: Colors.white, fontFamily: Fonts.bold, fontSize: 18 },
	answer: {
		...StyleSheet.absoluteFill,
		alignItems: 'center',
		backgroundColor: Colors.black50,
		justifyContent: 'center',
	},
	countdown: {
		// Above the progress view, which overlaps the seam.
		marginTop: -(gameProgressViewHeight / 2 + 20 + timerSize),
		position: 'absolute',
		right: 20,
		top: seam,
	},
	progress: {
		marginTop: -(gameProgressViewHeight / 2 + 10),
		position: 'absolute',
		top: seam,
	},
});
