import { Localization } from '../../Localization';
import type { MessageValue } from '../../MessageCatalog';

const { t } = Localization;

export const hiddenCityCheckboxesNew = {
	header3: (total: MessageValue, percents: MessageValue) =>
		t('flights_booking_hidden_city_checkboxes_new_header3', { total, percents }),
	next: t('flights_booking_hidden_city_checkboxes_new_next'),
	back: t('flights_booking_hidden_city_checkboxes_new_back'),
	learnMore: t('flights_booking_hidden_city_checkboxes_new_learn_more'),
	bags: {
		description: (city: MessageValue) =>
			t('flights_booking_hidden_city_checkboxes_new_bags_description', { city }),
	},
	passport: {
		description: (city: MessageValue) =>
			t('flights_booking_hidden_city_checkboxes_new_passport_description', { city }),
	},
	visa: {
		description: (country: MessageValue) =>
			t('flights_booking_hidden_city_checkboxes_new_visa_description', { country }),
		countriesSeparator: t('flights_booking_hidden_city_checkboxes_new_visa_countries_separator'),
	},
	notes: {
		frequentFlyer: {
			description: t('flights_booking_hidden_city_checkboxes_new_notes_frequent_flyer_description'),
		},
		proofOfReturn: {
			description: t(
				'flights_booking_hidden_city_checkboxes_new_notes_proof_of_return_description',
			),
		},
		badWeather: {
			description: t('flights_booking_hidden_city_checkboxes__newnotes_bad_weather_description'),
		},
		angryAirlines: {
			description: t('flights_booking_hidden_city_checkboxes_new_notes_angry_airlines_description'),
		},
	},
};
