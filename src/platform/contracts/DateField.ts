import type { SelectionListProps } from './SelectionList';

/** A day is given as a timestamp in UTC, in milliseconds. */
export type DateFieldProps = Pick<
	SelectionListProps<string>,
	'label' | 'isWheel' | 'isDark' | 'onOpen' | 'ref' | 'testID'
> & {
	readonly value: number;
	readonly earliest: number;
	readonly latest: number;
	/** Wheels call it for each day that they pass, dialogs for the confirmed one. */
	readonly onChange: (value: number) => void;
	/** Labels of the dialog's buttons. */
	readonly texts: { readonly ok: string; readonly cancel: string };
};
