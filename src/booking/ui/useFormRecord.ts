import isEqual from 'fast-deep-equal';
import { useEffectEvent, useLayoutEffect, useState } from 'react';

/**
 * What a form holds. It starts from the owner's values and takes over each one that the owner changes
 * later; the others stay as they were typed. `changes` counts what was changed in the form itself.
 * `start` stands in for some of the owner's values at first.
 */
export function useFormRecord<Fields extends object>(given: Fields, start?: Partial<Fields>) {
	const [held, setHeld] = useState({ given, fields: { ...given, ...start }, changes: 0 });
	if (!isEqual(given, held.given)) {
		setHeld({ ...held, given, fields: { ...held.fields, ...differences(given, held.given) } });
	}
	// A late reply changes its own fields only, whatever was typed meanwhile.
	const change = (fields: Partial<Fields>) =>
		setHeld((now) => ({
			...now,
			fields: { ...now.fields, ...fields },
			changes: now.changes + 1,
		}));
	return { fields: held.fields, changes: held.changes, change };
}

const differences = <Fields extends object>(latest: Fields, earlier: Fields) =>
	Object.fromEntries(
		Object.entries(latest).filter(
			([name, value]) => !isEqual(value, earlier[name as keyof Fields]),
		),
	);

/**
 * Tells the owner of each change made in the form. The owner's answer has to be drawn before the next key
 * is pressed, or it would put an older text in place of a newer one: other effects run too late for that.
 */
export function useChangeReport(changes: number, report: () => void) {
	const didChange = useEffectEvent(report);
	useLayoutEffect(() => {
		if (changes > 0) didChange();
	}, [changes]);
}
