import { BigHeader } from '../headers/Header';
import { FilterSection } from './FilterSection';
import { Slider, type SliderProps } from './Slider';
import { SliderHeader, type SliderHeaderProps } from './sectionHeaders';

interface Props extends SliderProps {
	/** What the header shows beside the title. */
	header: Pick<
		SliderHeaderProps,
		'onReset' | 'resetLabel' | 'selectedRangeDisplayMode' | 'selectedRangeHeaderFormat'
	>;
	/** The sheet shows this filter only. */
	isAlone?: boolean;
}

/** A filter with a slider. */
export function SliderSection({ header, isAlone, ...range }: Props) {
	return (
		<FilterSection
			header={
				<SliderHeader {...range} {...header} headerRenderer={isAlone ? BigHeader : undefined} />
			}
			isAlone={isAlone}
		>
			<Slider {...range} />
		</FilterSection>
	);
}
