/*
 * Builds the text tree for car rental, covering search results, booking, confirmation, filters and
 * the map. Fixed entries are resolved once as the object literal is evaluated, and entries needing
 * a price, name, link or unit choice are functions that call t when invoked. The child seat
 * descriptions also send their pound limits through a shared weight helper, so that the number and
 * the unit wording are chosen by the same flag.
 */
import { Localization } from '../Localization';
import type { MessageValue } from '../MessageCatalog';

const { t } = Localization;

/**
 * This is the exact definition of the international pound in kilograms; rounding is left to the
 * helper below so the factor itself loses no precision.
 */
const KILOGRAMS_PER_POUND = 0.45359237;

/**
 * Takes pounds in both modes and returns a whole number. For 40 pounds, metric gives 40 *
 * 0.45359237 = 18.14, rounded to 18, while imperial gives 40. Rounding also applies to imperial
 * input, so a fractional pound limit would not survive. Must be declared before use at call time
 * only, but the constant it reads is initialized above.
 */
const weight = (pounds: number, metric: boolean) =>
	Math.round(metric ? pounds * KILOGRAMS_PER_POUND : pounds);

export const cars = {
	noResults: t('cars_no_results'),
	// Expects a price that is ready to show, since nothing here adds a currency or rounds it.
	priceTotal: (price: MessageValue) => t('car_price_total', { price }),
	shareFromListEmailSubject: (name: MessageValue) => t('car_list_share_email_subject', { name }),
	booking: {
		cancelled: t('cars_booking_cancelled'),
		errorBookUnavailable: t('cars_booking_error_book_unavailable'),
		errorBookUnexpected: t('cars_booking_error_book_unexpected'),
		// The company name is inserted at call time, so this text cannot be stored as a plain
		// string like its neighbours.
		paymentDisclaimer: (company: MessageValue) => t('cars_booking_payment_disclaimer', { company }),
		paymentPayAtCounter: t('cars_booking_payment_pay_at_counter'),
		conditions: {
			title: t('cars_booking_conditions_title'),
		},
		confirmation: {
			addOnTitle: t('cars_booking_confirmation_add_on_title'),
			addOnDescription: t('cars_booking_confirmation_add_on_description'),
			allPrices: t('cars_booking_all_prices_usd'),
			cancel: t('cars_booking_confirmation_cancel'),
			driverName: t('cars_booking_confirmation_driver_name'),
			dueAtCounter: t('cars_booking_details_due_at_counter'),
			importantInformation: t('cars_booking_confirmation_important_information'),
			insuranceTitle: t('cars_booking_confirmation_insurance_title'),
			insuranceDescription: t('cars_booking_confirmation_insurance_description'),
			insuranceCta: t('cars_booking_confirmation_insurance_cta'),
			tripNumber: t('cars_booking_confirmation_trip_number'),
		},
		details: {
			dueNow: t('cars_booking_details_due_now'),
			dueAtPickUp: t('cars_booking_details_due_at_pick_up'),
			hoursOfOperation: t('cars_booking_details_hours_of_operation'),
			dropoffHoursOfOperation: t('cars_booking_details_drop_off_hours_of_operation'),
			pickupHoursOfOperation: t('cars_booking_details_pick_up_hours_of_operation'),
			optionalCost: t('cars_booking_details_optional_cost'),
			rate: t('cars_booking_details_rate'),
			// Both arguments share the type MessageValue, so swapping price and days would still
			// compile and put each into the other's placeholder. No multiplication happens here:
			// the function states a rate and a duration, not their product.
			dailyRate: (price: MessageValue, days: MessageValue) =>
				t('cars_booking_details_daily_rate', { price, days }),
			// Follows the same argument order as dailyRate, price first, but the second value is
			// named hours for the message, so the two are not interchangeable.
			rateHourly: (price: MessageValue, hours: MessageValue) =>
				t('cars_booking_details_rate_hourly', { price, hours }),
			summaryOfCharges: t('cars_booking_details_summary_of_charges'),
			taxesAndFees: t('cars_booking_details_taxes_and_fees'),
			taxesAndFeesDescription: t('cars_booking_details_taxes_and_fees_description'),
			taxesAndFeesTitle: t('cars_booking_details_taxes_and_fees_title'),
			totalCharges: t('cars_booking_details_total_charges'),
			totalTaxesAndFees: t('cars_booking_details_total_taxes_and_fees'),
		},
		driverInformation: {
			matchDriversLicense: t('cars_booking_driver_information_match_drivers_license'),
			title: t('cars_booking_driver_information_title'),
		},
		header: {
			title: {
				booking: t('cars_booking_header_title_booking'),
				bookingConfirmation: t('cars_booking_header_title_booking_confirmation'),
				bookingConfirmation2: (city: MessageValue) =>
					t('cars_booking_header_title_booking_confirmation_2', { city }),
				tripDetails: t('cars_booking_header_title_trip_details'),
			},
		},
		insurance: {
			description: t('cars_booking_insurance_description'),
			title: t('cars_booking_insurance_title'),
		},
		paymentInformation: {
			// The two arguments fill the link positions inside the sentence. The link labels
			// themselves are the separate entries tocLink and tocBookingLink below, which this
			// function does not insert on its own; the caller passes in whatever should appear
			// there.
			toc: (tocBookingLink: MessageValue, tocLink: MessageValue) =>
				t('cars_booking_payment_information_toc', { tocBookingLink, tocLink }),
			tocLink: t('cars_booking_payment_information_toc_toc_link'),
			tocBookingLink: t('cars_booking_payment_information_toc_booking_conditions_link'),
		},
		specialRequests: {
			title: t('cars_booking_special_requests_title'),
			subHeaders: {
				childSeats: {
					title: t('cars_booking_special_requests_sub_headers_child_seats_title'),
					booster: {
						// The flag must reach both the key choice and the two weight calls, or the
						// number and its unit would disagree. With metric true the range is 18 to
						// 36, because 80 pounds is 36.29 kilograms; with false it stays 40 to 80.
						description: (metric: boolean) =>
							t(
								metric
									? 'cars_booking_special_requests_sub_headers_child_seats_booster_description_metric'
									: 'cars_booking_special_requests_sub_headers_child_seats_booster_description_imperial',
								{ from: weight(40, metric), to: weight(80, metric) },
							),
						// The total is passed through unchanged, so no unit or currency conversion
						// takes place here.
						summary: (total: MessageValue) =>
							t('cars_booking_special_requests_sub_headers_child_seats_boost_summary', { total }),
						title: t('cars_booking_special_requests_sub_headers_child_seats_booster_title'),
					},
					infant: {
						// An infant seat has a single limit, so the message receives one value
						// named weight instead of from and to. Metric turns 20 pounds into 9.07
						// and shows 9.
						description: (metric: boolean) =>
							t(
								metric
									? 'cars_booking_special_requests_sub_headers_child_seats_infant_description_metric'
									: 'cars_booking_special_requests_sub_headers_child_seats_infant_description_imperial',
								{ weight: weight(20, metric) },
							),
						summary: (total: MessageValue) =>
							t('cars_booking_special_requests_sub_headers_child_seats_infant_summary', { total }),
						title: t('cars_booking_special_requests_sub_headers_child_seats_infant_title'),
					},
					toddler: {
						// The lower bound equals the infant limit and the upper bound equals the
						// booster's lower one, so changing 20 or 40 here calls for the same change
						// in the neighbouring description. In metric the range reads 9 to 18.
						description: (metric: boolean) =>
							t(
								metric
									? 'cars_booking_special_requests_sub_headers_child_seats_toddler_description_metric'
									: 'cars_booking_special_requests_sub_headers_child_seats_toddler_description_imperial',
								{ from: weight(20, metric), to: weight(40, metric) },
							),
						summary: (total: MessageValue) =>
							t('cars_booking_special_requests_sub_headers_child_seats_toddler_summary', { total }),
						title: t('cars_booking_special_requests_sub_headers_child_seats_toddler_title'),
					},
				},
				specialRequests: {
					navigationSystem: t(
						'cars_booking_special_requests_sub_headers_special_requests_navigation_system',
					),
					note: t('cars_booking_special_requests_sub_headers_special_requests_note'),
					title: t('cars_booking_special_requests_sub_headers_special_requests_title'),
				},
			},
		},
	},
	button: {
		payNow: t('cars_button_pay_now'),
		payLater: t('cars_button_pay_later'),
		resetFilters: t('cars_button_reset_filters'),
		retry: t('cars_button_retry'),
	},
	card: {
		dropoff: t('cars_card_dropoff'),
		flexibleCancellation: t('cars_card_flexible_cancellation'),
		freeCancellation: t('cars_card_free_cancellation'),
		orSimilar: t('cars_card_or_similar'),
		pickup: t('cars_card_pickup'),
		pickupAndDropoff: t('cars_card_pickup_and_dropoff'),
		totalPrice: t('cars_card_total_price'),
		unlimitedMileage: t('cars_card_unlimited_mileage'),
	},
	map: {
		error: t('cars_error_opening_map'),
		direction: t('cars_map_direction'),
	},
};
