import { type ComponentProps, useState } from 'react';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';

type Props = ComponentProps<typeof TarvolinTextInput> & {
	value?: string;
	/** Called with the trimmed text. */
	onChangeText: (text: string) => void;
};

/** Shows the text as typed: trimming it at once would make it impossible to type a second name. */
export function TrimmedTextInput({ value = '', onChangeText, ...input }: Props) {
	const [typed, setTyped] = useState(value);
	return (
		<TarvolinTextInput
			{...input}
			onChangeText={(text) => {
				setTyped(text);
				onChangeText(text.trim());
			}}
			value={typed.trim() === value ? typed : value}
		/>
	);
}
