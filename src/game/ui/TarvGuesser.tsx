/*
 * Runs the screen of the daily game: the hook supplies the session, its state, the games and the
 * name of the current step, which decide whether introduction, loading, results or play views are
 * drawn over a shaded background. The play view is already mounted behind the introduction, so
 * that its picture and map can load before the player starts. The container hides the status bar
 * while the screen has focus, and locks the orientation when it mounts. Sharing and signing in
 * reach the results as callbacks.
 */
import { type RouteProp, useFocusEffect, useRoute } from '@react-navigation/native';
import { Image } from 'expo-image';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { askForPushPermission } from '@/core/notifications/askForPushPermission';
import { showShareSheet } from '@/core/sharing/showShareSheet';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { LiveParam } from '@/navigation/LiveParam';
import { replaceScreen, useAppNavigation } from '@/navigation/navigation';
import { orientation } from '@/platform/screen/orientation';
import { statusBar } from '@/platform/screen/statusBar';
import { Images } from '@/ui/images/Images';
import { NavigationBarCloseButton } from '@/ui/screen/navigationBarButtons';
import { Colors } from '@/ui/theme/Colors';
import { Space } from '@/ui/theme/theme';
import { isGameLoaded } from '../model/gameRules';
import { playableGame } from '../model/games';
import type { GameModalRoutes } from '../routes';
import { TarvGuesserGame } from './play/TarvGuesserGame';
import { TarvGuesserIntro } from './results/TarvGuesserIntro';
import { TarvGuesserResults, TarvGuesserResultsLoading } from './results/TarvGuesserResults';
import { useTarvGuesser } from './useTarvGuesser';

/** The daily game, from its introduction to its results. */
export function TarvGuesser() {
	const { session, state, games, screen, onStartNewGame } = useTarvGuesser();
	const signIn = useSignIn();
	const { isStarting } = state;
	// On the introduction this is the next playable game, which is mounted but not shown. If play
	// then starts with the same place and picture, the key below doesn't change and the loaded
	// views are kept. On the other steps it is false and no game is mounted.
	const game = screen === 'game' ? state.game : screen === 'intro' && playableGame(games);
	return (
		<TarvGuesserContainer>
			{screen === 'intro' && <TarvGuesserIntro isStarting={isStarting} onPlay={onStartNewGame} />}
			{screen === 'results' && games && (
				<TarvGuesserResults
					isStarting={isStarting}
					onPlay={onStartNewGame}
					onShare={shareResults}
					onSignIn={signIn}
					results={games}
				/>
			)}
			{(screen === undefined || screen === 'sending-results') && <TarvGuesserResultsLoading />}
			{game && (
				<TarvGuesserGame
					game={game}
					isPlaying={screen === 'game'}
					// Reload the views for another place or picture.
					key={`${game.location.lat} ${game.location.lng} ${game.image}`}
					session={session}
				/>
			)}
			{(screen !== 'game' || !isGameLoaded(state)) && (
				<CloseButton asksForPush={screen !== undefined && screen !== 'intro'} />
			)}
		</TarvGuesserContainer>
	);
}

/** Milliseconds until the screen has closed. */
const closing = 300;

/**
 * The inset keeps the button below a notch, and `Space.s` is the least distance where the inset is
 * smaller. The timer isn't cleared on unmount, because the question has to come when this button
 * is already gone.
 */
function CloseButton({ asksForPush }: { asksForPush: boolean }) {
	const { top } = useSafeAreaInsets();
	const ask = () => setTimeout(() => askForPushPermission('close_tarvguesser'), closing);
	return (
		<NavigationBarCloseButton
			action={asksForPush ? ask : undefined}
			style={[styles.close, { top: Math.max(top, Space.s) }]}
			tintColor={Colors.white}
		/>
	);
}

/**
 * Defined once outside the component, since `useFocusEffect` would undo and repeat the effect for
 * a new function on each render. The arrow returns what `push` returns, which serves as the
 * cleanup on blur.
 */
const withoutStatusBar = () => statusBar.push({ isHidden: true });

/** Locks the game to portrait, also on tablets. */
function TarvGuesserContainer({ children }: { children: ReactNode }) {
	useFocusEffect(withoutStatusBar);
	useEffect(() => {
		// A failed lock is ignored, so it neither stops the game nor becomes an unhandled
		// rejection.
		const lock = (to: 'portrait' | 'free') => orientation.lock(to).catch(() => {});
		lock('portrait');
		return () => {
			// On phones the portrait lock stays in place after the game; only tablets may rotate
			// again.
			if (DeviceProfile.isPad) lock('free');
		};
	}, []);
	return (
		<View style={styles.screen}>
			<Image
				accessibilityLabel=""
				blurRadius={DeviceProfile.isIOS ? 2 : 0}
				contentFit="cover"
				source={Images.tarvguesser.gameBackground.file}
				style={StyleSheet.absoluteFill}
			/>
			<View style={styles.shade} />
			{children}
		</View>
	);
}

/** `link`: a URL, or a path on the web site. */
async function shareResults(link: string) {
	// No slash is added between the two parts: a link of '/game/5' becomes the backend's address
	// directly followed by '/game/5'.
	const url = link.startsWith('http') ? link : Router.backendAddress() + link;
	// Sent before the sheet opens, so the tap counts even if sharing never finishes; a second
	// event reports the outcome, where anything but 'shared' is a 'fail'.
	AnalyticsHelper.addTapButtonEvent('share', 'Tarvguesser');
	const subject = LocalizedStrings.tarvguesser.share.title;
	const outcome = await showShareSheet({ subject, message: '', url });
	const result = outcome === 'shared' ? 'ok' : 'fail';
	AnalyticsHelper.addTapButtonEvent('share', 'Tarvguesser', undefined, result);
}

/** Opens the rewards after the sign-in screen, even if the user didn't sign in. */
function useSignIn() {
	const navigation = useAppNavigation();
	// The key names this very screen, so `replaceScreen` can still find it when the sign-in screen
	// lies on top.
	const { key } = useRoute<RouteProp<GameModalRoutes>>();
	return () => {
		AnalyticsHelper.addTapButtonEvent('results_sign_in', 'Tarvguesser');
		navigation.navigate('InnerModal', {
			screen: 'Auth',
			params: { onClose: new LiveParam(() => replaceScreen(key, 'Rewards', undefined)) },
		});
	};
}

const styles = StyleSheet.create({
	screen: { backgroundColor: Colors.black, flex: 1, overflow: 'hidden' },
	shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
	close: { position: 'absolute', right: 8 },
});
