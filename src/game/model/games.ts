import type { ApiResponse } from '@/core/backend/ApiResponse';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { reportError } from '@/core/errors';

type GameId = string | number;

/** The daily game: a picture, and the place that it shows. */
export interface Game {
	id: GameId;
	location: { lat: number; lng: number };
	/** Address of the picture. */
	image: string;
}

export interface TarvGuesserGamesResponse {
	/** Can be played now, unless it is also the one that was played last. */
	current_game: (Partial<Game> & Pick<Game, 'id'> & { end_time?: string | null }) | null;
	last_game_played?: PlayedGame | null;
}

/** What became of the player's last game; nothing but its id is always known. */
export interface PlayedGame {
	id: GameId;
	/** The winner is drawn then. */
	end_time?: string | null;
	/** Whether this player won; absent until the winner is drawn. */
	is_winner?: boolean | null;
	/** Every point is a chance in the draw. */
	score?: number | null;
	/** Points that friends have earned. */
	bonus?: number | null;
	/** Points for not having missed a day. */
	streak?: number | null;
	/** Of other players, whom this one has beaten. */
	percentile?: number | null;
	/** An address, or a path on the web site. */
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
		},
		last_game_played: last,
	};
}

/** There is one game a day: one without an id can still be played and handed in. */
function idOfToday(): GameId {
	reportError('Tarvguesser', new Error("Couldn't find game level"));
	return DateFormatter.jsUtcDateObjectToAPIFormat(new Date());
}

const placeOf = (place?: Partial<Game['location']> | null) =>
	Number.isFinite(place?.lat) && Number.isFinite(place?.lng)
		? { lat: Number(place?.lat), lng: Number(place?.lng) }
		: undefined;

/** The game to play; none when this player has done so, or when its place or its picture is missing. */
export function playableGame(games: TarvGuesserGamesResponse | undefined): Game | undefined {
	const { id, location, image } = games?.current_game ?? {};
	const isNew = id !== undefined && id !== games?.last_game_played?.id;
	return isNew && location && image ? { id, location, image } : undefined;
}

/** Whole seconds until a game ends, never below 0; not a number when nobody knows its end. */
export const calculateInitialSecondsToReveal = (endTime: string | null | undefined): number =>
	endTime ? Math.max(0, DateFormatter.secondsBetween(endTime)) : Number.NaN;

type DashboardGameState = 'play' | 'wait' | 'results' | 'winner';

/** What there is to say of the games. The last one played counts until another one is played. */
export function calculateDashboardGameState({
	current_game: current,
	last_game_played: last,
}: TarvGuesserGamesResponse): DashboardGameState {
	const hasEnded = calculateInitialSecondsToReveal(last?.end_time) === 0;
	if (hasEnded && last?.is_winner) return 'winner';
	if (hasEnded && last?.is_winner === false) return 'results';
	return hasEnded || current?.id === last?.id ? 'wait' : 'play';
}

/** The last game has ended, and its winner isn't known yet. */
export const isWinnerDue = ({ last_game_played: last }: TarvGuesserGamesResponse) =>
	calculateInitialSecondsToReveal(last?.end_time) === 0 && typeof last?.is_winner !== 'boolean';
