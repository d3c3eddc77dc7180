import { TravelTuesdayPromo } from '@/ui/promotions/travelTuesday/TravelTuesdayPromo';
import { shouldShowTravelTuesdayPromo } from '@/ui/promotions/travelTuesday/travelTuesdaySchedule';
import { GuaranteeFlightsBanner } from '../header/GuaranteeFlightsBanner';

/** Stands above the first departure. */
export const TopBanner = () =>
	shouldShowTravelTuesdayPromo() ? (
		<TravelTuesdayPromo viewType="flights" />
	) : (
		<GuaranteeFlightsBanner />
	);
