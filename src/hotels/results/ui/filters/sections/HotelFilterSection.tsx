/*
 * Picks the section that edits a given filter and passes the shared panel props on to it, so the
 * full panel and the single popup use the same controls.
 */
import type { HotelFilterKey } from '../../../model/filters/filterKeys';
import { BestDealsSection } from './BestDealsSection';
import { NameSection } from './NameSection';
import { OptionsSection } from './OptionsSection';
import { SortSection, StarsSection } from './RadioSections';
import { PriceSection, UserRatingSection } from './RangeSections';
import type { SectionProps } from './SectionProps';

export function HotelFilterSection({
	filter,
	...props
}: SectionProps & { filter: HotelFilterKey }) {
	switch (filter) {
		case 'sort':
			return <SortSection {...props} />;
		case 'bestDealsOnly':
			return <BestDealsSection {...props} />;
		case 'price':
			return <PriceSection {...props} />;
		case 'userRating':
			return <UserRatingSection {...props} />;
		case 'stars':
			return <StarsSection {...props} />;
		case 'hotelName':
			return <NameSection {...props} />;
		// Both are sets of checkboxes under their own key in the draft, so this section also needs
		// to know the filter.
		case 'amenities':
		case 'chains':
			return <OptionsSection {...props} filter={filter} />;
	}
}
