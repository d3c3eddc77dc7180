/*
 * Reads the game's settings from the demo backend and draws fields that send back single changes.
 * The rounds live in the backend, so after each change the app is made to load them again.
 */
import type { Device } from '@/platform/browser/deviceWindow';
import type { GameSettings } from '../demo/game/rounds';
import { button, choice, group } from './fields';

const address = '/demo/game';

/**
 * In minutes, the unit of the backend's setting: a day is 1440.
 */
const lengths = { '2 minutes': 2, '10 minutes': 10, 'a day': 24 * 60 };

/** Settings of the daily game's rounds, which are the same for all players. */
export async function game({ settings: device }: Device) {
	const settings: GameSettings = await (await fetch(address)).json();
	const change = async (changes: Partial<GameSettings> & { endsIn?: number }) => {
		// Awaited, so that the backend has the change before the app asks for the game again.
		await fetch(address, {
			method: 'PUT',
			headers: { 'Content-Type': 'application/json' },
			body: JSON.stringify(changes),
		});
		// The app reloads the game when it returns to the foreground.
		device.set({ appState: 'background' });
		device.set({ appState: 'active' });
	};
	// A length that isn't offered, such as 5 minutes, is shown as "10 minutes". The backend keeps
	// its own value until somebody chooses.
	const names = Object.keys(lengths) as (keyof typeof lengths)[];
	return group(
		'Daily game',
		choice(
			'A round takes',
			names,
			names.find((name) => lengths[name] === settings.minutes) ?? '10 minutes',
			(name) => change({ minutes: lengths[name] }),
		),
		button('The round ends in 20 seconds', () => change({ endsIn: 20 })),
		choice(
			'Its winner',
			['is somebody else', 'is the player'],
			settings.playerWins ? 'is the player' : 'is somebody else',
			(winner) => change({ playerWins: winner === 'is the player' }),
		),
		choice('The map comes', ['at once', 'late', 'never'], settings.map, (map) => change({ map })),
	);
}
