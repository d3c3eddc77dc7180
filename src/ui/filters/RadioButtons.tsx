/*
 * Draws a radio button for each entry of `dataset`, in that order. It keeps no choice itself: a
 * press changes nothing here until the caller passes a new `selectedKey`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { RadioButton } from '../forms/RadioButton';

export interface RadioButtonsProps<Key extends string> {
	dataset: readonly { key: Key; value: string; testID?: string; detail?: ReactNode }[];
	/**
	 * Undefined, or a key that `dataset` lacks, leaves every button unselected.
	 */
	selectedKey: Key | undefined;
	onChange: (key: Key) => void;
}

/** The options of a filter with a single choice. */
export function RadioButtons<Key extends string>({
	dataset,
	selectedKey,
	onChange,
}: RadioButtonsProps<Key>) {
	return (
		<View role="radiogroup">
			{dataset.map(({ key, value, testID, detail }) => (
				<RadioButton
					key={key}
					_testID={testID}
					detail={detail}
					isSelected={key === selectedKey}
					label={value}
					name={key}
					onPress={onChange}
				/>
			))}
		</View>
	);
}
