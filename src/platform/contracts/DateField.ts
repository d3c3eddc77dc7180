import type { SelectionListProps } from './SelectionList';

/** A day is a moment in it, in UTC and in milliseconds. */
export type DateFieldProps = Pick<
	SelectionListProps<string>,
	'label' | 'isWheel' | 'isDark' | 'onOpen' | 'ref' | 'testID'
> & {
	readonly value: number;
	readonly earliest: number;
	readonly latest: number;
	/** A wheel tells each day that it passes, a dialog the one that is confirmed. */
	readonly onChange: (value: number) => void;
	/** On the dialog's buttons. */
	readonly texts: { readonly ok: string; readonly cancel: string };
};
