/*
 * Lets a person pick a date from lists, either in place or in a dialog opened by an invisible
 * button or through the ref. In place, each change goes straight to onChange. In the dialog,
 * changes collect in a draft that reaches onChange only on submit.
 */
import { type CSSProperties, useImperativeHandle, useState } from 'react';
import { Modal, Pressable, StyleSheet } from 'react-native';
import type { DateFieldProps } from '../contracts/DateField';
import { DateLists } from './DateLists';

/**
 * Made of lists, since browsers' date fields look different everywhere and some can't be opened
 * from code.
 */
export function DateField({
	isWheel,
	onOpen,
	texts,
	isDark,
	ref,
	testID,
	...date
}: DateFieldProps) {
	// Undefined means that the dialog is closed. A check for falsy values would also close it at
	// the moment 0, 1 January 1970.
	const [draft, setDraft] = useState<number>();
	const open = () => {
		onOpen?.();
		// Starts from the current value each time, so a cancelled choice doesn't come back.
		setDraft(date.value);
	};
	useImperativeHandle(ref, () => ({ open }));
	// Makes the browser draw its own lists in matching colours.
	const colorScheme = isDark ? 'dark' : 'light';
	// Must stay below the hooks, which have to run in the same order on each render.
	if (isWheel) {
		return (
			<div style={{ colorScheme }}>
				<DateLists {...date} isWheel />
			</div>
		);
	}

	const close = () => setDraft(undefined);
	return (
		<>
			<Pressable
				accessibilityLabel={date.label}
				accessibilityRole="button"
				onPress={open}
				style={StyleSheet.absoluteFill}
				testID={testID}
			/>
			{draft !== undefined && (
				<Modal animationType="fade" onRequestClose={close} transparent>
					<div style={backdrop}>
						<form
							aria-label={date.label}
							onSubmit={(event) => {
								// Otherwise the browser would submit the form itself and load a
								// page.
								event.preventDefault();
								date.onChange(draft);
								close();
							}}
							style={{ ...(isDark ? darkCard : card), colorScheme }}
						>
							<DateLists {...date} onChange={setDraft} value={draft} />
							<div style={buttons}>
								<button onClick={close} style={button} type="button">
									{texts.cancel}
								</button>
								<button style={button} type="submit">
									{texts.ok}
								</button>
							</div>
						</form>
					</div>
				</Modal>
			)}
		</>
	);
}

const backdrop: CSSProperties = {
	alignItems: 'center',
	background: 'rgba(0, 0, 0, 0.5)',
	display: 'flex',
	inset: 0,
	justifyContent: 'center',
	position: 'absolute',
};
const card: CSSProperties = {
	background: 'white',
	borderRadius: 12,
	boxSizing: 'border-box',
	color: 'black',
	maxWidth: 360,
	padding: 20,
	width: '90%',
};
/**
 * Copies the card, so it has to be declared after it.
 */
const darkCard: CSSProperties = {
	...card,
	background: '#2c2c2e',
	color: 'white',
};
const buttons: CSSProperties = { display: 'flex', gap: 8, justifyContent: 'end', marginTop: 20 };
/**
 * The inherited colour is the card's, so one style serves light and dark.
 */
const button: CSSProperties = {
	background: 'transparent',
	border: 0,
	borderRadius: 8,
	color: 'inherit',
	cursor: 'pointer',
	font: 'bold 14px system-ui',
	minHeight: 44,
	minWidth: 64,
	padding: '0 12px',
	textTransform: 'uppercase',
};
