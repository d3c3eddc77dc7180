import type { RentalStop } from '../RentalLocation';
import type { RentalPrice, RentedCar } from './CarBookInfo';

/** A booked car. */
export interface CarReview {
	/** "CONFIRMED"; whatever else it says, the booking is cancelled. */
	status: string;
	car: RentedCar;
	company: { logo?: string | null };
	driver: { first_name?: string | null; last_name?: string | null };
	pickup: RentalStop;
	dropoff: RentalStop;
	price: RentalPrice & {
		/** "online": the booking can be cancelled in the app. */
		cancellation_method?: string | null;
		allow_cancellation?: boolean | null;
		free_cancellation?: boolean | null;
	};
	/** These hold markup. */
	important_information?: readonly (string | null)[] | null;
}
