import type { Ref } from 'react';

export type SelectionListRow<Value extends string> = {
	readonly value: Value;
	readonly label: string;
	/** Only parts the rows around it. */
	readonly isSeparator?: boolean;
};

export type SelectionListHandle = {
	/** Opens the list without a tap on it. */
	readonly open: () => void;
};

export type SelectionListProps<Value extends string> = {
	readonly rows: readonly SelectionListRow<Value>[];
	readonly value?: Value | null;
	/** Says what is chosen here. */
	readonly label: string;
	readonly onChange: (value: Value) => void;
	/** A wheel that stands open. Otherwise the list lies unseen over its parent and opens from it. */
	readonly isWheel: boolean;
	/** Of the app's theme. */
	readonly isDark: boolean;
	/** The list opens from its parent. */
	readonly onOpen?: () => void;
	readonly ref?: Ref<SelectionListHandle>;
	readonly testID?: string;
};

/** Every half hour of a day. */
export type TimePickerProps = Pick<
	SelectionListProps<string>,
	'label' | 'isWheel' | 'isDark' | 'onOpen' | 'testID'
> & {
	/** A time of day as a moment of the epoch's first day in UTC, in milliseconds. */
	readonly value: number;
	readonly onChange: (value: number) => void;
	readonly is24Hour: boolean;
};
