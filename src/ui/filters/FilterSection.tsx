import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CappedList } from './CappedList';

interface Props {
	header: ReactNode;
	children: ReactNode;
	/** The only one of its sheet: its header stays in view while its options scroll. */
	isAlone?: boolean;
}

/** One filter with its options. */
export function FilterSection({ header, children, isAlone }: Props) {
	return (
		<View>
			{header}
			{isAlone ? <CappedList>{children}</CappedList> : children}
		</View>
	);
}
