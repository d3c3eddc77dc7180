import { DateAddingDays } from '@/core/dates/dayPredicates';
import type { CalendarState } from './CalendarState';

export type KeyPress = { key: string; target: unknown; preventDefault: () => void };

const steps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7, ArrowDown: 7 };

/** Takes the focus from one day to a neighbour; the list scrolls with it. */
export function moveFocus({ cells }: CalendarState, press: KeyPress) {
	const days = steps[press.key];
	const [focused] = [...cells].find(([, cell]) => cell === press.target) ?? [];
	if (!days || !focused) return;
	press.preventDefault();
	cells.get(DateAddingDays(focused, days))?.focus();
}
