import { TravelTuesdayPromo } from '@/ui/travelTuesday/TravelTuesdayPromo';
import { shouldShowTravelTuesdayPromo } from '@/ui/travelTuesday/travelTuesdaySchedule';
import { GuaranteeFlightsBanner } from './GuaranteeFlightsBanner';

/** Stands above the first departure. */
export const TopBanner = () =>
	shouldShowTravelTuesdayPromo() ? (
		<TravelTuesdayPromo viewType="flights" />
	) : (
		<GuaranteeFlightsBanner />
	);
