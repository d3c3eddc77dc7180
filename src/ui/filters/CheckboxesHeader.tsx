/*
 * Heads a group of checkboxes with a link that sets them all to one common default.
 */
import { Header } from '../headers/Header';
import { everyOption, type OptionMap } from './Checkboxes';
import type { SectionHeaderProps } from './SectionHeaderProps';

interface Props extends SectionHeaderProps {
	options: OptionMap;
	/** What every option is without a filter. */
	defaultSelection: boolean;
	onChange: (options: Record<string, boolean>) => void;
}

export function CheckboxesHeader({
	label,
	resetLabel,
	headerRenderer: HeaderRenderer = Header,
	options,
	defaultSelection,
	onChange,
}: Props) {
	// One differing option is enough: with a default of true, `{ AA: true, DL: false }` contains
	// false, so the link appears.
	const canReset = resetLabel && Object.values(options).includes(!defaultSelection);
	return (
		<HeaderRenderer
			onSecondaryTitlePress={() => onChange(everyOption(options, () => defaultSelection))}
			secondaryTitle={canReset ? resetLabel : undefined}
			title={label}
		/>
	);
}
