import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Countries } from '@/core/countries';
import { SelectionList } from '@/platform/views/SelectionList';
import { PickerField } from './PickerField';

type Props = {
	/** Two-letter code. */
	country?: string | null;
	onCountryChange: (country: string) => void;
	/** Codes of the countries at the top of the list. */
	topCountries?: readonly string[];
	label: string;
	/** The country as shown in the field, unless the label names it. */
	value?: string;
	style?: StyleProp<ViewStyle>;
	children: ReactNode;
};

// The names have only English letters. `localeCompare` would slow down each start on Android.
const rows = Object.entries(Countries)
	.map(([value, label]) => ({ value, label }))
	.sort((a, b) => (a.label < b.label ? -1 : 1));

const separator = { value: 'separator', label: '─'.repeat(10), isSeparator: true };

function rowsBelow(topCountries?: readonly string[]) {
	if (!topCountries) return rows;
	const top = topCountries.flatMap((code) => rows.find(({ value }) => value === code) ?? []);
	return [...top, separator, ...rows.filter((row) => !top.includes(row))];
}

/** Wraps a field that opens a country picker. */
export function CountryPicker({
	country,
	onCountryChange,
	topCountries,
	label,
	value,
	style,
	children,
}: Props) {
	const offered = rowsBelow(topCountries);
	return (
		<PickerField
			label={label}
			picker={(place) => (
				<SelectionList {...place} onChange={onCountryChange} rows={offered} value={country} />
			)}
			style={style}
			value={value}
		>
			{children}
		</PickerField>
	);
}
