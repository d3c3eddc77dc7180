import type { Ref } from 'react';

export type SelectionListRow<Value extends string> = {
	readonly value: Value;
	readonly label: string;
	/** A line between rows, which can't be chosen. */
	readonly isSeparator?: boolean;
};

export type SelectionListHandle = {
	/** Opens the list from code. */
	readonly open: () => void;
};

export type SelectionListProps<Value extends string> = {
	readonly rows: readonly SelectionListRow<Value>[];
	readonly value?: Value | null;
	/** Names the list for screen readers. */
	readonly label: string;
	readonly onChange: (value: Value) => void;
	/**
	 * Shows an open wheel. Otherwise the list covers its parent invisibly and opens by a tap on it.
	 */
	readonly isWheel: boolean;
	/** Whether the app's theme is dark. */
	readonly isDark: boolean;
	/** Called when the list opens. */
	readonly onOpen?: () => void;
	readonly ref?: Ref<SelectionListHandle>;
	readonly testID?: string;
};

/** Offers every half hour of a day. */
export type TimePickerProps = Pick<
	SelectionListProps<string>,
	'label' | 'isWheel' | 'isDark' | 'onOpen' | 'testID'
> & {
	/** A time of day as a UTC timestamp on 1 January 1970, in milliseconds. */
	readonly value: number;
	readonly onChange: (value: number) => void;
	/** How lists write a time of day. */
	readonly textOf: (value: number) => string;
};
