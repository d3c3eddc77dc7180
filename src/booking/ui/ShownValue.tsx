import type { ReactNode } from 'react';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';

type Props = { value?: string | null; rightAccessory?: ReactNode; isError?: boolean };

/** Looks like a text field and takes no text: what lies around it or over it is tapped and named. */
export const ShownValue = ({ value, ...look }: Props) => (
	<TarvolinTextInput
		{...look}
		accessible={false}
		aria-hidden
		editable={false}
		style={{ pointerEvents: 'none' }}
		tabIndex={-1}
		value={value ?? ''}
	/>
);
