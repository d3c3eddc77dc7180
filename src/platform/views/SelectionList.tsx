import { type CSSProperties, useImperativeHandle, useRef } from 'react';
import type { SelectionListProps } from '../contracts/SelectionList';
import { selectionRows } from './selectionRows';

/**
 * The browser's own `select`, which supports the keyboard. Phones open their system's list for it.
 */
export function SelectionList<Value extends string>({
	rows,
	value,
	label,
	onChange,
	isWheel,
	isDark,
	onOpen,
	ref,
	testID,
}: SelectionListProps<Value>) {
	const { find, held, offered } = selectionRows(rows, value);
	const list = useRef<HTMLSelectElement>(null);
	useImperativeHandle(ref, () => ({
		open() {
			onOpen?.();
			if (list.current) openList(list.current);
		},
	}));
	return (
		<select
			aria-label={label}
			data-testid={testID}
			onChange={({ target }) => {
				const chosen = find(target.value);
				if (chosen !== undefined) onChange(chosen);
			}}
			onMouseDown={onOpen}
			ref={list}
			size={isWheel ? 7 : undefined}
			style={{ ...(isWheel ? wheel : cover), colorScheme: isDark ? 'dark' : 'light' }}
			value={held}
		>
			{offered.map((row) => (
				<option
					key={row.value}
					disabled={row.isSeparator}
					style={isWheel ? wheelRow : coveredRow}
					value={row.value}
				>
					{row.label}
				</option>
			))}
		</select>
	);
}

function openList(list: HTMLSelectElement) {
	list.focus();
	try {
		list.showPicker();
	} catch {
		// Some browsers only open the list for a tap. It has the focus now, so keys can open it.
	}
}

const cover: CSSProperties = {
	appearance: 'none',
	background: 'transparent',
	border: 0,
	borderRadius: 5,
	color: 'transparent',
	cursor: 'pointer',
	// Otherwise Windows' contrast themes would write the choice over the field's own text.
	forcedColorAdjust: 'none',
	inset: 0,
	position: 'absolute',
	width: '100%',
};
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
