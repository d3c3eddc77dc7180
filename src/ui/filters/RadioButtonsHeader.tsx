/*
 * Heads a single choice and returns it to its default through the same `onChange` that takes other
 * choices.
 */
import { Header } from '../headers/Header';
import type { SectionHeaderProps } from './SectionHeaderProps';

interface Props<Key extends string> extends SectionHeaderProps {
	selectedKey: Key | undefined;
	defaultSelectedKey: Key;
	onChange: (key: Key) => void;
}

export function RadioButtonsHeader<Key extends string>({
	label,
	resetLabel,
	headerRenderer: HeaderRenderer = Header,
	selectedKey,
	defaultSelectedKey,
	onChange,
}: Props<Key>) {
	// An undefined `selectedKey` differs from the default too, so the link shows then as well.
	return (
		<HeaderRenderer
			onSecondaryTitlePress={() => onChange(defaultSelectedKey)}
			secondaryTitle={selectedKey === defaultSelectedKey ? undefined : resetLabel}
			title={label}
		/>
	);
}
