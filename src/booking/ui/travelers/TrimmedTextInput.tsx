import { type ComponentProps, useState } from 'react';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';

type Props = ComponentProps<typeof TarvolinTextInput> & {
	value?: string;
	/** Gets the text without blanks around it. */
	onChangeText: (text: string) => void;
};

/** Shows the text as it is typed: nobody could begin a second name if the blank before it went at once. */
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
