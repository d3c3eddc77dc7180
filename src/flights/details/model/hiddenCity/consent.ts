/** Which warnings the traveller has accepted, in their order, and whether the notes after them. */
export interface Consent {
	warnings: readonly boolean[];
	notes: boolean;
}

export const noConsent = (warnings: number): Consent => ({
	warnings: Array(warnings).fill(false),
	notes: false,
});

/** Each is open once all before it are accepted; the notes come after the last warning. */
export const isOpen = ({ warnings }: Consent, index: number) =>
	warnings.slice(0, index).every(Boolean);

/** Where the traveller has to go on: the first warning that isn't accepted, or the notes. */
export function nextToAccept({ warnings }: Consent) {
	const index = warnings.indexOf(false);
	return index < 0 ? warnings.length : index;
}

/** Whoever takes a consent back reads the notes again. */
export function toggleWarning({ warnings, notes }: Consent, index: number): Consent {
	const changed = warnings.map((isAccepted, place) => (place === index) !== isAccepted);
	return { warnings: changed, notes: notes && changed.every(Boolean) };
}

export const toggleNotes = (consent: Consent): Consent => ({ ...consent, notes: !consent.notes });
