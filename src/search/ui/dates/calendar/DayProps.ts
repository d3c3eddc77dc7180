/*
 * Bundles what a day hands on to its number and price.
 */
import type { CalendarState } from './CalendarState';
import type { DayStyles } from './getDayStyles';

export interface DayProps {
	day: string;
	calendar: CalendarState;
	styles: DayStyles;
}
