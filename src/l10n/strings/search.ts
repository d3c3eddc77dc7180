import { Localization } from '../Localization';
import type { MessageValue } from '../MessageCatalog';

const { t } = Localization;

export const search = {
	typeFlights: t('search_type_flights'),
	typeHotels: t('search_type_hotels'),
	typeStays: t('search_type_stays'),
	typeCards: t('search_type_cars'),
	suggestedSearches: t('search_suggested_searches'),
	suggestedHotelTonight: t('search_suggested_hotel_tonight'),
	hotelCityPlaceholder: t('search_hotel_city_placeholder'),
	carsPickupTime: t('search_cars_pickup_time'),
	carsDropoffTime: t('search_cars_dropoff_time'),
	carsAddDropoff: t('search_cars_add_dropoff'),
	carsDriversLicense: (country: MessageValue) => t('search_cars_drivers_license', { country }),
	carsSameDropoff: t('search_cars_same_dropoff'),
	airlineMiles: t('search_airline_miles'),
	airlineMilesBeta: t('search_airline_miles_beta'),
	button: {
		searchFlights: t('search_button_search_flights'),
		searchHotels: t('search_button_search_hotels'),
		searchStays: t('search_button_search_stays'),
		searchCars: t('search_button_search_cars'),
		checkPrices: t('search_button_check_prices'),
		viewMore: t('search_button_view_more'),
	},
};
