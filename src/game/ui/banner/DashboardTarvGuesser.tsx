/*
 * Draws the dashboard's banner from the games that the hook returns: a spinner until they arrive,
 * then the content for the calculated state. The state is used in two places: `BannerContent`
 * picks what to show, and the banner adds a redeem button for a winner. Tapping the banner opens
 * the game, while the redeem button lies above it as a sibling, with its own press handler and
 * target.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Spinner } from '@/ui/screen/Spinner';
import { FittedText } from '@/ui/text/FittedText';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Radius, Space } from '@/ui/theme/theme';
import { calculateDashboardGameState, type TarvGuesserGamesResponse } from '../../model/games';
import { TarvGuesserHeader } from '../TarvGuesserHeader';
import { useGames } from '../useGames';
import { BannerPlay, BannerWait, BannerWinner } from './bannerContents';

/** The daily game on the home dashboard: an invitation, or the outcome of the last game. */
export function DashboardTarvGuesser() {
	const { data: games, isError } = useGames();
	const navigation = useAppNavigation();
	// An error removes the banner only when there is nothing to show; games that are already at
	// hand stay visible.
	if (!games && isError) return null;

	// Undefined while the games load, so the redeem button can't appear before the outcome is
	// known.
	const state = games && calculateDashboardGameState(games);
	const play = () => {
		navigation.navigate('InnerModal', { screen: 'TarvGuesser' });
		AnalyticsHelper.addTapButtonEvent('tarvguesser', 'Dashboard');
	};
	const redeem = () => {
		navigation.navigate('InnerModal', { screen: 'Rewards' });
		AnalyticsHelper.addTapButtonEvent('redeem', 'Dashboard');
	};
	return (
		<View style={styles.banner}>
			<Picture fit="cover" source={Images.tarvguesser.background} style={styles.background} />
			<Pressable
				accessibilityRole="button"
				disabled={!games}
				onPress={play}
				style={({ pressed }) => [styles.content, pressed && styles.pressed]}
			>
				<TarvGuesserHeader />
				{games ? <BannerContent games={games} /> : <Spinner color={Colors.white} size={30} />}
			</Pressable>
			{state === 'winner' && (
				<Pressable accessibilityRole="button" hitSlop={8} onPress={redeem} style={styles.redeem}>
					<FittedText style={styles.redeemText}>
						{inCapitals(LocalizedStrings.tarvguesser.dashboard.redeem)}
					</FittedText>
				</Pressable>
			)}
		</View>
	);
}

/**
 * Rendered only once the games are there. The switch has no default, so a new state needs its own
 * case here, or the banner shows only its header.
 */
function BannerContent({ games }: { games: TarvGuesserGamesResponse }) {
	const endTime = games.current_game?.end_time;
	// A missing end time stays undefined instead of becoming NaN, and `BannerPlay` takes undefined
	// to mean that no game is open. For example, '1970-01-01T00:00:10Z' becomes 10000.
	const endGameTimestamp = endTime ? Date.parse(endTime) : undefined;
	switch (calculateDashboardGameState(games)) {
		case 'play':
			return <BannerPlay endGameTimestamp={endGameTimestamp} />;
		// A loss still invites to the current game, with other words; waiting, in contrast, counts
		// down to the end of the game that was last played.
		case 'results':
			return <BannerPlay endGameTimestamp={endGameTimestamp} hasLost />;
		case 'wait':
			return <BannerWait endTime={games.last_game_played?.end_time} />;
		case 'winner':
			return <BannerWinner />;
	}
}

/**
 * The hidden overflow clips the background picture to the rounded corners. The redeem button is
 * positioned absolutely, so it takes no room from the content.
 */
const styles = StyleSheet.create({
	banner: {
		backgroundColor: '#0B2E50',
		borderRadius: Radius.large,
		marginHorizontal: Space.l,
		marginTop: Space.l,
		minHeight: 145,
		overflow: 'hidden',
	},
	background: { height: '100%', opacity: 0.4, position: 'absolute', width: '100%' },
	content: { alignItems: 'center', flex: 1, gap: Space.s, padding: Space.m },
	pressed: { opacity: 0.75 },
	redeem: { bottom: Space.m, position: 'absolute', right: Space.m },
	redeemText: { color: Colors.yellowDaises, fontFamily: Fonts.bold, fontSize: 11 },
});
