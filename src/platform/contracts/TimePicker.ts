import type { SelectionListProps } from './SelectionList';

/** Every half hour of a day. */
export type TimePickerProps = Pick<
	SelectionListProps<string>,
	'label' | 'isWheel' | 'onOpen' | 'testID'
> & {
	/** A time of day as a moment of the epoch's first day in UTC, in milliseconds. */
	readonly value: number;
	readonly onChange: (value: number) => void;
	readonly is24Hour: boolean;
	readonly isDark: boolean;
};
