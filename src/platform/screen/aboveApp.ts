import { Platform } from 'react-native';

/**
 * iPhones show one thing above the app at a time. A modal screen or popup that opens or closes also
 * closes a page or sheet of another package, and none of these can open while a screen is leaving.
 */
export const hasOnePlaceAbove = Platform.OS === 'ios';

/** Resolves when a modal screen has left. */
const exit = () => new Promise<void>((resolve) => setTimeout(resolve, 600));

/** The last closing screen. Closing screens leave one after another. */
let leaving = { route: '', others: Promise.resolve(), all: Promise.resolve() };

/**
 * Reports a closing modal screen. Popups are reported twice: when they begin to slide out, and when
 * their route closes.
 */
export function screenLeaves(route: string): void {
	if (!hasOnePlaceAbove) return;
	const others = route === leaving.route ? leaving.others : leaving.all;
	leaving = { route, others, all: others.then(exit) };
}

/** The page or sheet that covers the app. */
let cover: { forget?: () => void } | undefined;
const waiting = new Set<() => void>();

function uncover() {
	cover = undefined;
	for (const act of waiting) {
		waiting.delete(act);
		act();
	}
}

/**
 * Shows a page or sheet of another package as soon as no screen is leaving. Messages wait until the
 * result arrives. `forget` is called when iOS has closed the page without telling the package: a
 * touch of the app shows that. Leave it out if the page may take long to open.
 */
export async function showAboveApp<Result>(
	show: () => Promise<Result>,
	forget?: () => void,
): Promise<Result> {
	if (!hasOnePlaceAbove) return show();
	let left: Promise<void>;
	do {
		left = leaving.all;
		await left;
	} while (left !== leaving.all);
	const shown = { forget };
	cover = shown;
	try {
		return await show();
	} finally {
		if (cover === shown) uncover();
	}
}

/** A touch shows that nothing covers the app, unless the page is still opening. */
export function didTouchApp(): void {
	if (!cover?.forget) return;
	cover.forget();
	uncover();
}

/** Runs `act` as soon as nothing covers the app. If it is already waiting, it runs only once. */
export function whenUncovered(act: () => void): void {
	if (cover) waiting.add(act);
	else act();
}
