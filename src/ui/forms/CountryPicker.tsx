import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Countries } from '@/core/countries';
import { SelectionList } from '@/platform/SelectionList';
import { PickerField } from './PickerField';

type Props = {
	/** Two-letter code. */
	country?: string;
	onCountryChange: (country: string) => void;
	label: string;
	style?: StyleProp<ViewStyle>;
	children: ReactNode;
};

const rows = Object.entries(Countries)
	.map(([value, label]) => ({ value, label }))
	.sort((a, b) => a.label.localeCompare(b.label));

/** Makes its children a field that a country is chosen in. */
export const CountryPicker = ({ country, onCountryChange, label, style, children }: Props) => (
	<PickerField
		label={label}
		picker={(place) => (
			<SelectionList {...place} onChange={onCountryChange} rows={rows} value={country} />
		)}
		style={style}
	>
		{children}
	</PickerField>
);
