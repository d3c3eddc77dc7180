import isEqual from 'fast-deep-equal';
import { useEffectEvent, useLayoutEffect, useState } from 'react';

/**
 * The state of a form. It starts with the owner's values, with `start` replacing some of them.
 * Later changes by the owner replace only the changed fields. `changes` counts the changes made in
 * the form.
 */
export function useFormRecord<Fields extends object>(given: Fields, start?: Partial<Fields>) {
	const [held, setHeld] = useState({ given, fields: { ...given, ...start }, changes: 0 });
	if (!isEqual(given, held.given)) {
		setHeld({ ...held, given, fields: { ...held.fields, ...differences(given, held.given) } });
	}
	// A late reply must only change its own fields, not what was typed meanwhile.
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
 * Reports each change to the owner. The owner has to re-render before the next key press, otherwise
 * an older text would replace the newer one. Only layout effects are early enough.
 */
export function useChangeReport(changes: number, report: () => void) {
	const didChange = useEffectEvent(report);
	useLayoutEffect(() => {
		if (changes > 0) didChange();
	}, [changes]);
}
