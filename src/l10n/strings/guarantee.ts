/*
 * Builds the texts for the guarantee feature, from the landing page and its coverage list to the
 * FAQ, loading banner and flight cells. Direct t calls run once while the module loads, so their
 * results stay as they were at that moment. Messages with a variable part are functions that pass
 * the caller's value to t under a named field and look the message up on each call.
 */
import { Localization } from '../Localization';
import type { MessageValue } from '../MessageCatalog';

/**
 * t is detached from Localization here and called as a bare function, so it gets no receiver and
 * must not rely on this.
 */
const { t } = Localization;

/**
 * Some names occur at two depths with different shapes: landing.howItWorks and landing.whyTarvolin
 * are single messages, while the top-level howItWorks and whyTarvolin are groups. In the top-level
 * coverage group, noId, checkedBag and rebooked have a description but no title, so code that
 * loops over the group cannot count on a title being there.
 */
export const guarantee = {
	productName: t('guarantee_product_name'),
	landing: {
		howItWorks: t('guarantee_landing_how_it_works'),
		whatIsGuarantee: t('guarantee_landing_what_is_guarantee'),
		howGuaranteeWorks: t('guarantee_landing_how_guarantee_works'),
		// The shorthand { complain } makes the parameter name the field name that t receives, so
		// renaming the parameter alone also changes what the message lookup is given.
		howGuaranteeWorksDescription: (complain: MessageValue) =>
			t('guarantee_landing_how_guarantee_works_description', { complain }),
		howGuaranteeWorksHighlight: t('guarantee_landing_how_guarantee_works_highlight'),
		guaranteeDeals: (city: MessageValue) => t('guarantee_landing_guarantee_deals', { city }),
		guaranteeDealsTitle: t('guarantee_landing_guarantee_deals_title'),
		guaranteeDealsSubtitle: t('guarantee_landing_guarantee_deals_subtitle'),
		whyTarvolin: t('guarantee_landing_why_tarvolin'),
		testimonials: t('guarantee_landing_testimonials'),
		understandCoverage: t('guarantee_landing_understand_coverage'),
		frequentlyAskedQuestions: t('guarantee_landing_frequently_asked_questions'),
		joinMillions: t('guarantee_landing_join_millions'),
		searchFlights: t('guarantee_landing_search_flights'),
		flightGuaranteed: t('guarantee_landing_flight_guaranteed'),
		serviceFeeDisclaimer: t('guarantee_landing_service_fee_disclaimer'),
		// productName comes from the caller; guarantee.productName is not filled in automatically,
		// even though it lives in the same object.
		savingsWithoutStress: (productName: MessageValue) =>
			t('guarantee_landing_savings_without_stress', { productName }),
		discoverTitle: (productName: MessageValue) =>
			t('guarantee_landing_discover_title', { productName }),
		explainer1: t('guarantee_landing_explainer1'),
		// The percentage is not fixed or formatted here. It is supplied separately to
		// explainers.destinationGuaranteed.body, so a caller showing both texts has to pass the
		// same value twice to keep them consistent.
		explainer2: (percent: MessageValue) => t('guarantee_landing_explainer2', { percent }),
		seeWhatsCovered: t('guarantee_landing_see_whats_covered'),
		terms: t('guarantee_landing_terms'),
		coverageTitle: t('guarantee_landing_coverage_title'),
		coverageSubtitle: t('guarantee_landing_coverage_subtitle'),
		coverageTitle2: t('guarantee_landing_coverage_title2'),
		pressTitle: t('guarantee_landing_press_title'),
		footnotes: t('guarantee_landing_footnotes'),
		coverage: {
			coverage_item1: t('guarantee_landing_coverage_item1'),
			coverage_item2: t('guarantee_landing_coverage_item2'),
			coverage_item3: t('guarantee_landing_coverage_item3'),
		},
	},
	whyTarvolin: {
		uniqueDeals: {
			header: t('guarantee_why_tarvolin_unique_deals_header'),
			description: t('guarantee_why_tarvolin_unique_deals_description'),
		},
		builtByTravelers: {
			header: t('guarantee_why_tarvolin_built_by_travelers_header'),
			// The price is handed on as given, with no currency or number formatting at this
			// point.
			description: (price: MessageValue) =>
				t('guarantee_why_tarvolin_built_by_travelers_description', { price }),
		},
		moreThanFlights: {
			header: t('guarantee_why_tarvolin_more_than_flights_header'),
			description: t('guarantee_why_tarvolin_more_than_flights_description'),
		},
	},
	explainers: {
		destinationGuaranteed: {
			title: t('guarantee_explainers_destination_guaranteed_title'),
			body: (percent: MessageValue) =>
				t('guarantee_explainers_destination_guaranteed_body', { percent }),
		},
		coverDifference: {
			title: t('guarantee_explainers_cover_difference_title'),
			body: t('guarantee_explainers_cover_difference_body'),
		},
		trustedByMillions: {
			title: t('guarantee_explainers_trusted_by_millions_title'),
			body: t('guarantee_explainers_trusted_by_millions_body'),
		},
	},
	howItWorks: {
		startClaim: t('guarantee_how_it_works_start_claim'),
		step1: {
			header: t('guarantee_how_it_works_step1_header'),
		},
		step2: {
			header: t('guarantee_how_it_works_step2_header'),
		},
		step3: {
			header: t('guarantee_how_it_works_step3_header'),
		},
	},
	loading: {
		worried: t('guarantee_loading_banner_worried'),
		// Unlike its neighbour worried, this entry has to be called with a product name before
		// there is a message to show.
		covered: (productName: MessageValue) => t('guarantee_loading_banner_covered', { productName }),
	},
	flights: {
		bannerText: (productName: MessageValue) => t('guarantee_flights_banner_text', { productName }),
		bannerCta: t('guarantee_flights_banner_cta'),
		cellText: (productName: MessageValue) => t('guarantee_flights_cell_text', { productName }),
	},
	faq: {
		question1: t('guarantee_faq_question1'),
		answer1: t('guarantee_faq_answer1'),
		question2: t('guarantee_faq_question2'),
		answer2: t('guarantee_faq_answer2'),
		question3: t('guarantee_faq_question3'),
		answer3: t('guarantee_faq_answer3'),
		question4: t('guarantee_faq_question4'),
		answer4: t('guarantee_faq_answer4'),
		question5: t('guarantee_faq_question5'),
		answer5: t('guarantee_faq_answer5'),
		question6: t('guarantee_faq_question6'),
		answer6: t('guarantee_faq_answer6'),
		question7: t('guarantee_faq_question7'),
		answer7: t('guarantee_faq_answer7'),
		question8: t('guarantee_faq_question8'),
		answer8: t('guarantee_faq_answer8'),
	},
	coverage: {
		instance: t('guarantee_coverage_instance'),
		covered: t('guarantee_coverage_covered'),
		ticketCancellation: {
			title: t('guarantee_coverage_ticket_cancellation_title'),
			description: t('guarantee_coverage_ticket_cancellation_description'),
		},
		reroute: {
			title: t('guarantee_coverage_reroute_title'),
			description: t('guarantee_coverage_reroute_description'),
		},
		missedConnection: {
			title: t('guarantee_coverage_missed_connection_title'),
			description: t('guarantee_coverage_missed_connection_description'),
		},
		noId: {
			description: t('guarantee_coverage_no_id_description'),
		},
		checkedBag: {
			description: t('guarantee_coverage_checked_bag_description'),
		},
		rebooked: {
			description: t('guarantee_coverage_rebooked_description'),
		},
	},
};
