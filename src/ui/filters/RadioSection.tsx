import { BigHeader, Header } from '../headers/Header';
import { FilterSection } from './FilterSection';
import { RadioButtons, type RadioButtonsProps } from './RadioButtons';

interface Props<Key extends string> extends RadioButtonsProps<Key> {
	label: string;
	/** The title of the reset link, which is shown unless the default is selected. */
	resetLabel: string;
	defaultSelectedKey: Key;
	/** The sheet shows this filter only. */
	isAlone?: boolean;
}

/** A filter with a single choice. */
export function RadioSection<Key extends string>({
	label,
	resetLabel,
	defaultSelectedKey,
	isAlone,
	...choice
}: Props<Key>) {
	const SectionHeader = isAlone ? BigHeader : Header;
	return (
		<FilterSection
			header={
				<SectionHeader
					onSecondaryTitlePress={() => choice.onChange(defaultSelectedKey)}
					secondaryTitle={choice.selectedKey === defaultSelectedKey ? undefined : resetLabel}
					title={label}
				/>
			}
			isAlone={isAlone}
		>
			<RadioButtons {...choice} />
		</FilterSection>
	);
}
