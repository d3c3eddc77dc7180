import { useState } from 'react';

/** Walks through the rows with the arrow keys while the text field has the focus. */
export function useChosenRow<Row extends { key: string }>(rows: readonly Row[]) {
	const [key, setKey] = useState<string>();
	const index = rows.findIndex((row) => row.key === key);
	return {
		chosen: rows[index],
		/** Tells whether the key was one of the arrows. */
		move(pressed: string): boolean {
			const step = { ArrowDown: 1, ArrowUp: -1 }[pressed];
			if (!step) return false;
			setKey(rows[Math.max(index + step, 0)]?.key ?? key);
			return true;
		},
	};
}
