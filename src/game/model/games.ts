import type { ApiResponse } from '@/core/backend/ApiResponse';
import { flagOf, numberOf, numbersIn, textOf } from '@/core/backend/sentValues';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { reportError } from '@/core/errors';

type GameId = string | number;

/** A picture, and the place that it shows. */
export interface Game {
	id: GameId;
	location: { lat: number; lng: number };
	/** Address of the picture. */
	image: string;
}

export interface TarvGuesserGamesResponse {
	/** The current game. It has the same id as the last one if the player has already played it. */
	current_game: (Partial<Game> & Pick<Game, 'id'> & { end_time?: string | null }) | null;
	last_game_played?: PlayedGame | null;
}

/** The player's last game. Only its id is always present. */
export interface PlayedGame {
	id: GameId;
	/** When the winner is drawn. */
	end_time?: string | null;
	/** Absent until the winner is drawn. */
	is_winner?: boolean | null;
	/** Each point is a chance to win. */
	score?: number | null;
	/** Points earned by friends. */
	bonus?: number | null;
	/** Points for playing every day. */
	streak?: number | null;
	/** Percentage of players with a lower score. */
	percentile?: number | null;
	/** A URL, or a path on the web site. */
	share?: string | null;
	image?: string | null;
	name?: string | null;
	winner?: { name?: string | null; location?: string | null } | null;
}

type GamesReply = ApiResponse & {
	current_game?: Partial<TarvGuesserGamesResponse['current_game']>;
	last_game_played?: PlayedGame | null;
};

export function readGames({
	message,
	current_game: current,
	last_game_played: last,
}: GamesReply): TarvGuesserGamesResponse {
	if (current === undefined) throw new Error(message ?? '');
	if (!current && !last) throw new Error('No games found');
	return {
		current_game: current && {
			...current,
			id: current.id ?? idOfToday(),
			location: placeOf(current.location),
			image: textOf(current.image),
			end_time: timeOf(current.end_time),
		},
		last_game_played: last && playedOf(last),
	};
}

/** There is one game a day, so its date can replace a missing id. */
function idOfToday(): GameId {
	reportError('Tarvguesser', new Error("Couldn't find game level"));
	return DateFormatter.jsUtcDateObjectToAPIFormat(new Date());
}

function placeOf(sent: unknown): Game['location'] | undefined {
	const { lat, lng } = numbersIn(sent);
	return lat === undefined || lng === undefined ? undefined : { lat, lng };
}

/** The points may be texts, and the outcome a number. */
const playedOf = (last: PlayedGame): PlayedGame => ({
	...last,
	end_time: timeOf(last.end_time),
	is_winner: flagOf(last.is_winner),
	score: numberOf(last.score),
	bonus: numberOf(last.bonus),
	streak: numberOf(last.streak),
	percentile: last.percentile === null ? null : numberOf(last.percentile),
	share: textOf(last.share),
	image: textOf(last.image),
	name: textOf(last.name),
	winner: last.winner && {
		name: textOf(last.winner.name),
		location: textOf(last.winner.location),
	},
});

/** An unreadable time counts as unknown. */
const timeOf = (sent?: string | null) =>
	sent && Number.isFinite(Date.parse(sent)) ? sent : undefined;

/** The current game, unless it has been played, or lacks its place or picture. */
export function playableGame(games: TarvGuesserGamesResponse | undefined): Game | undefined {
	const { id, location, image } = games?.current_game ?? {};
	const isNew = id !== undefined && id !== games?.last_game_played?.id;
	return isNew && location && image ? { id, location, image } : undefined;
}

/** Whole seconds until a game ends, at least 0; `NaN` when its end is unknown. */
export const calculateInitialSecondsToReveal = (endTime: string | null | undefined): number =>
	endTime ? Math.max(0, DateFormatter.secondsBetween(endTime)) : Number.NaN;

type DashboardGameState = 'play' | 'wait' | 'results' | 'winner';

/** What the banner shows: the last game's outcome until the next game has been played. */
export function calculateDashboardGameState({
	current_game: current,
	last_game_played: last,
}: TarvGuesserGamesResponse): DashboardGameState {
	const hasEnded = calculateInitialSecondsToReveal(last?.end_time) === 0;
	if (hasEnded && last?.is_winner) return 'winner';
	if (hasEnded && last?.is_winner === false) return 'results';
	return hasEnded || current?.id === last?.id ? 'wait' : 'play';
}

/** Whether the last game has ended without a known winner. */
export const isWinnerDue = ({ last_game_played: last }: TarvGuesserGamesResponse) =>
	calculateInitialSecondsToReveal(last?.end_time) === 0 && typeof last?.is_winner !== 'boolean';
