/*
 * Edits the name filter, either as a section in the full panel or as a bare field in its own
 * popup. The text lives in the panel's draft, so the field is fully controlled by its props.
 */
import { StyleSheet } from 'react-native';
import { FilterSection } from '@/ui/filters/FilterSection';
import { SearchField } from '@/ui/forms/SearchField';
import { Header } from '@/ui/headers/Header';
import { Space } from '@/ui/theme/theme';
import { filterTitles } from '../../../model/filters/filterKeys';
import type { SectionProps } from './SectionProps';

/** Filters by a part of the hotel's name. */
export const NameSection = (props: SectionProps) => (
	<FilterSection header={<Header title={filterTitles.hotelName} />}>
		<NameField {...props} />
	</FilterSection>
);

type FieldProps = Pick<SectionProps, 'filters' | 'onChange' | 'onInputFocus' | 'isAlone'> & {
	onSubmit?: () => void;
};

/**
 * An emptied field stores `undefined` instead of an empty string, which removes the filter. On its
 * own, the field takes the focus at once; in the list it gets margins instead.
 */
export const NameField = ({ filters, onChange, onInputFocus, isAlone, onSubmit }: FieldProps) => (
	<SearchField
		autoFocus={isAlone}
		onChangeText={(name) => onChange({ hotelName: name || undefined })}
		onFocus={onInputFocus}
		onSubmitEditing={onSubmit}
		placeholder={filterTitles.hotelName}
		style={!isAlone && styles.inList}
		value={filters.hotelName ?? ''}
	/>
);

const styles = StyleSheet.create({
	inList: { marginHorizontal: Space.l, marginVertical: Space.m },
});
