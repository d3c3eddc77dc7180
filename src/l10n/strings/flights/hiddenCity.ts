import { Localization } from '../../Localization';
import type { MessageValue } from '../../MessageCatalog';

const { t } = Localization;

export const hiddenCityCheckboxes = {
	title: t('flights_booking_hidden_city_checkboxes_title'),
	header1: t('flights_booking_hidden_city_checkboxes_header1'),
	header2: (destination: MessageValue) =>
		t('flights_booking_hidden_city_checkboxes_header2', { destination }),
	headerDestination: (city: MessageValue, airportCode: MessageValue) =>
		t('flights_booking_hidden_city_checkboxes_header_destination', { city, airportCode }),
	headerBold: t('flights_booking_hidden_city_checkboxes_header_bold'),
	proceedButton: t('flights_booking_hidden_city_checkboxes_proceed_button'),
	masterCheckbox: t('flights_booking_hidden_city_checkboxes_master_checkbox'),
	noAffiliation: t('flights_booking_hidden_city_checkboxes_no_affiliation'),
	bags: {
		checkbox: t('flights_booking_hidden_city_checkboxes_bags_checkbox'),
		title: t('flights_booking_hidden_city_checkboxes_bags_title'),
		description: (city: MessageValue) =>
			t('flights_booking_hidden_city_checkboxes_bags_description', { city }),
	},
	passport: {
		checkbox: t('flights_booking_hidden_city_checkboxes_passport_checkbox'),
		title: t('flights_booking_hidden_city_checkboxes_passport_title'),
		description: (city: MessageValue) =>
			t('flights_booking_hidden_city_checkboxes_passport_description', { city }),
	},
	visa: {
		checkbox: t('flights_booking_hidden_city_checkboxes_visa_checkbox'),
		title: t('flights_booking_hidden_city_checkboxes_visa_title'),
		description: (country: MessageValue) =>
			t('flights_booking_hidden_city_checkboxes_visa_description', { country }),
		countriesSeparator: t('flights_booking_hidden_city_checkboxes_visa_countries_separator'),
	},
	notes: {
		frequentFlyer: {
			title: t('flights_booking_hidden_city_checkboxes_notes_frequent_flyer_title'),
			description: t('flights_booking_hidden_city_checkboxes_notes_frequent_flyer_description'),
		},
		proofOfReturn: {
			title: t('flights_booking_hidden_city_checkboxes_notes_proof_of_return_title'),
			description: t('flights_booking_hidden_city_checkboxes_notes_proof_of_return_description'),
		},
		badWeather: {
			title: t('flights_booking_hidden_city_checkboxes_notes_bad_weather_title'),
			description: t('flights_booking_hidden_city_checkboxes_notes_bad_weather_description'),
		},
		angryAirlines: {
			title: t('flights_booking_hidden_city_checkboxes_notes_angry_airlines_title'),
			description: t('flights_booking_hidden_city_checkboxes_notes_angry_airlines_description'),
		},
	},
};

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
