/*
 * Draws a `select` in one of two looks: a see-through cover over a field that the parent draws, or
 * an open list seven rows high.
 */
import type { CSSProperties } from 'react';
import type { SelectionListProps } from './contracts/SelectionList';

/** The browser's own list: it knows the keys, and on phones the system draws it. */
export function SelectionList<Value extends string>({
	rows,
	value,
	label,
	onChange,
	isWheel,
	onOpen,
	testID,
}: SelectionListProps<Value>) {
	return (
		<select
			aria-label={label}
			data-testid={testID}
			onChange={({ target }) => {
				// The index leads back to the row and its typed value, as the DOM only knows
				// strings. With nothing selected it is -1 and finds no row.
				const row = rows[target.selectedIndex];
				if (row) onChange(row.value);
			}}
			onMouseDown={onOpen}
			size={isWheel ? 7 : undefined}
			style={isWheel ? wheel : cover}
			value={value ?? ''}
		>
			{rows.map((row) => (
				<option key={row.value} style={isWheel ? wheelRow : coveredRow} value={row.value}>
					{row.label}
				</option>
			))}
		</select>
	);
}

const cover: CSSProperties = {
	appearance: 'none',
	background: 'transparent',
	border: 0,
	borderRadius: 5,
	color: 'transparent',
	cursor: 'pointer',
	inset: 0,
	position: 'absolute',
	width: '100%',
};
/**
 * Rows would otherwise take over the transparent text of `cover` and be unreadable in the opened
 * list.
 */
const coveredRow: CSSProperties = { background: 'Canvas', color: 'CanvasText' };

const wheel: CSSProperties = {
	background: 'transparent',
	border: 0,
	fontSize: 20,
	outline: 0,
	overflowY: 'auto',
	textAlign: 'center',
	width: '100%',
};
const wheelRow: CSSProperties = { padding: '6px 20px' };
