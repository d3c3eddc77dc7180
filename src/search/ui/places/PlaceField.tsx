import { keyboard } from '@/platform/keyboard';
import { SearchField } from '@/ui/forms/SearchField';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';

type Props = {
	text: string;
	placeholder: string;
	autoFocus: boolean;
	onChangeText: (text: string) => void;
	/** Tells whether the key has done its work: then it doesn't move the cursor. */
	onKey: (key: string) => boolean;
	onSubmit: () => void;
};

/** Where a place is typed. */
export const PlaceField = ({ text, onKey, onSubmit, onChangeText, ...field }: Props) => (
	<SearchField
		{...field}
		autoCapitalize="words"
		onChangeText={onChangeText}
		onFocus={() => {
			// Coming back to the browser's window focuses the field too, and must not wipe it.
			if (!keyboard.isVisible()) onChangeText('');
		}}
		onKeyPress={(event) => {
			if (onKey(event.nativeEvent.key)) event.preventDefault();
		}}
		onSubmitEditing={onSubmit}
		testID={TestIDGenerator.Suggestions.navigation.textField.top}
		value={text}
	/>
);
