import { type CSSProperties, useState } from 'react';
import type { DateFieldProps } from '../contracts/DateField';
import { pageLocale } from './pageLocale';

type Props = Pick<DateFieldProps, 'value' | 'earliest' | 'latest' | 'label' | 'onChange'> & {
	/** Shows the lists open. */
	isWheel?: boolean;
};

const range = (first: number, last: number) =>
	Array.from({ length: last - first + 1 }, (_, index) => first + index);

const yearOf = (moment: number) => new Date(moment).getUTCFullYear();
const daysIn = (year: number, month: number) => new Date(Date.UTC(year, month + 1, 0)).getUTCDate();

/** The language of the surrounding texts. */
const locale = pageLocale();

const inUTC = (format: Intl.DateTimeFormatOptions) =>
	new Intl.DateTimeFormat(locale, { ...format, timeZone: 'UTC' });
const monthName = inUTC({ month: 'long' });
const fieldNames = new Intl.DisplayNames(locale, { type: 'dateTimeField' });

/** The order of day, month and year in this language. */
const order = inUTC({ dateStyle: 'short' })
	.formatToParts()
	.flatMap(({ type }) => (type === 'day' || type === 'month' || type === 'year' ? [type] : []));

/** Three lists, for day, month and year. */
export function DateLists({ value, earliest, latest, label, onChange, isWheel = false }: Props) {
	const date = new Date(value);
	// The limit may have a time of day, but days are picked without one.
	const firstDay = new Date(earliest).setUTCHours(0, 0, 0, 0);
	const chosen = { year: yearOf(value), month: date.getUTCMonth(), day: date.getUTCDate() };
	const rows = {
		year: range(yearOf(earliest), yearOf(latest)),
		month: range(0, 11),
		day: range(1, daysIn(chosen.year, chosen.month)),
	};
	const [wantedDay, setWantedDay] = useState(chosen.day);
	const change = (picked: Partial<typeof chosen>) => {
		const { year, month, day } = { ...chosen, day: wantedDay, ...picked };
		setWantedDay(day);
		const inYear = (one: number) => Date.UTC(one, month, Math.min(day, daysIn(one, month)));
		// Day and month are often picked before the year, so they stay, and the year follows the limits.
		const moment = inYear(year);
		const step = moment > latest ? -1 : moment < firstDay ? 1 : 0;
		onChange(Math.min(Math.max(inYear(year + step), firstDay), latest));
	};
	return (
		<div style={row}>
			{order.map((part) => (
				<select
					key={part}
					aria-label={`${label}: ${fieldNames.of(part)}`}
					onChange={({ target }) => change({ [part]: Number(target.value) })}
					size={isWheel ? 7 : undefined}
					style={isWheel ? wheel : part === 'month' ? monthList : list}
					value={chosen[part]}
				>
					{rows[part].map((one) => (
						<option key={one} style={isWheel ? wheelRow : undefined} value={one}>
							{part === 'month' ? monthName.format(Date.UTC(2000, one)) : one}
						</option>
					))}
				</select>
			))}
		</div>
	);
}

const row: CSSProperties = { display: 'flex', gap: 8, justifyContent: 'center' };
const list: CSSProperties = {
	borderRadius: 8,
	font: '16px system-ui',
	padding: '10px 4px',
};
/** Names of months may be cut off, numbers not. */
const monthList: CSSProperties = { ...list, flex: 'auto', minWidth: 0 };
const wheel: CSSProperties = {
	background: 'transparent',
	border: 0,
	fontSize: 20,
	minWidth: 0,
	outline: 0,
	overflowY: 'auto',
	textAlign: 'center',
};
const wheelRow: CSSProperties = { padding: '6px 12px' };
