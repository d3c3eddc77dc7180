/*
 * Gathers the texts of the home dashboard by section, plus a separate object for a travel sale.
 * Fixed texts are looked up as the module loads, so their t calls do not run again when a caller
 * reads them. Texts with a variable part are functions that call t on each invocation, mostly
 * forwarding the value by name. A few do more: they pick a key by unit or send a count through
 * formattedNumber.
 */
import { formattedNumber, Localization } from '../Localization';
import type { MessageValue } from '../MessageCatalog';

const { t } = Localization;

export const dashboard = {
	newsletter: {
		spotlight: t('dashboard_newsletter_spotlight'),
		discoverSecrets: t('dashboard_newsletter_discover_secrets'),
		read: t('dashboard_newsletter_read'),
		loadingFlights: t('dashboard_newsletter_loading_flights'),
		loadingHotels: t('dashboard_newsletter_loading_hotels'),
		noResults: t('dashboard_newsletter_no_results'),
		navbar: {
			title: t('dashboard_newsletter_navbar_title'),
			subtitle: t('dashboard_newsletter_navbar_subtitle'),
		},
	},
	deals: {
		// The origin is needed for this form of the heading; title below is the form that needs no
		// value and is resolved at load.
		titleCity: (from: MessageValue) => t('dashboard_deals_title_city', { from }),
		title: t('dashboard_deals_title'),
		subtitle: t('dashboard_deals_subtitle'),
		chooseLocation: t('dashboard_deals_choose_location'),
		randomLocationWarning: t('dashboard_deals_random_location_warning'),
	},
	topSavings: {
		title: t('dashboard_top_savings_title'),
		subtitle: t('dashboard_top_savings_subtitle'),
		tabDeals: t('dashboard_top_savings_tab_deals'),
		tabTopSavings: t('dashboard_top_savings_tab_top_savings'),
		// The date goes into the message as received, so it should already be formatted for
		// display.
		winnerForDate: (date: MessageValue) => t('dashboard_top_savings_winner_for_date', { date }),
		previousDay: t('dashboard_top_savings_previous_day'),
		nextDay: t('dashboard_top_savings_next_day'),
		originalCost: t('dashboard_top_savings_original_cost'),
		amountSaved: t('dashboard_top_savings_amount_saved'),
		// No scaling happens here: a discount of a quarter has to arrive as 25, not 0.25, if the
		// message is to show 25.
		percentOff: (percent: MessageValue) => t('dashboard_top_savings_percent_off', { percent }),
		newCost: t('dashboard_top_savings_new_cost'),
		travelerDetails: t('dashboard_top_savings_traveler_details'),
		age: (age: MessageValue) => t('dashboard_top_savings_age', { age }),
		// The flag selects the unit wording but does not convert the number. A distance of 100
		// stays 100 under both keys, so the caller must supply it in the unit that matches the
		// flag. Leaving metric out selects miles.
		distance: (distance: MessageValue, metric?: boolean) =>
			t(
				metric
					? 'dashboard_top_savings_distance_kilometers'
					: 'dashboard_top_savings_distance_miles',
				{ distance },
			),
		// Accepts a numeric string as well, and Number turns '14' into 14 before formatting. An
		// empty string becomes 0 and text such as 'abc' becomes NaN, and neither is filtered here.
		leadTime: (count: number | string) =>
			t('dashboard_top_savings_lead_time', formattedNumber(Number(count))),
		loading: t('dashboard_top_savings_loading'),
		error: t('dashboard_top_savings_error'),
		empty: t('dashboard_top_savings_empty'),
		emptyForOrigin: t('dashboard_top_savings_empty_for_origin'),
		// Names the origin in the empty state, where emptyForOrigin and empty are ready texts that
		// take no argument.
		emptyFor: (origin: MessageValue) => t('dashboard_top_savings_empty_for', { origin }),
	},
	hotelDeals: {
		// The destination is a call-time value, so a new destination needs a new call; a stored
		// result keeps the old name.
		title: (destination: MessageValue) => t('dashboard_hotel_deals_title', { destination }),
	},
	bannerSmall: {
		rewardsTitle: t('dashboard_banner_small_rewards_title'),
		rewardsJoin: t('dashboard_banner_small_rewards_join'),
		rewardsBalance: t('dashboard_banner_small_rewards_balance'),
		cashbackTitle: t('dashboard_banner_small_cashback_title'),
	},
	banner: {
		hotelsTitle1: t('dashboard_banner_hotels_title_1'),
		hotelsTitle2: t('dashboard_banner_hotels_title_2'),
		hotelsSubtitle: (percent: MessageValue) => t('dashboard_banner_hotels_subtitle', { percent }),
		hotelsCta: t('dashboard_banner_hotels_cta'),
		rewardsTitle: t('dashboard_banner_rewards_title'),
		// The two rewards subtitles both take a balance but read different keys. Each number
		// belongs with the call to action of the same number, so keep the pairs together when
		// choosing a variant.
		rewardsSubtitle1: (balance: MessageValue) =>
			t('dashboard_banner_rewards_subtitle1', { balance }),
		rewardsCta1: t('dashboard_banner_rewards_cta_1'),
		rewardsSubtitle2: (balance: MessageValue) =>
			t('dashboard_banner_rewards_subtitle2', { balance }),
		rewardsCta2: t('dashboard_banner_rewards_cta_2'),
		hiddenCityTitle1: t('dashboard_banner_hidden_city_title_1'),
		hiddenCitySubtitle1: t('dashboard_banner_hidden_city_subtitle_1'),
		hiddenCityCta1: t('dashboard_banner_hidden_city_cta_1'),
		hiddenCityTitle2: t('dashboard_banner_hidden_city_title_2'),
		hiddenCitySubtitle2: t('dashboard_banner_hidden_city_subtitle_2'),
		hiddenCityCta2: t('dashboard_banner_hidden_city_cta_2'),
		joinTitle: t('dashboard_banner_join_title'),
		// The bonus is forwarded without formatting, so any currency sign or unit must come from
		// the caller or the message.
		joinSubtitle: (bonus: MessageValue) => t('dashboard_banner_join_subtitle', { bonus }),
		joinCta: t('dashboard_banner_join_cta'),
	},
	bannerMedium: {
		hotelDealsTitle: t('dashboard_banner_medium_hotel_deals_title'),
		hotelDealsSubtitle: t('dashboard_banner_medium_hotel_deals_subtitle'),
		rewardsTitle: t('dashboard_banner_medium_rewards_title'),
		rewardsSubtitle: t('dashboard_banner_medium_rewards_subtitle_1'),
		rewardsCta: t('dashboard_banner_medium_rewards_cta_1'),
		// Unlike rewardsSubtitle above, which is a resolved value, this variant must be called
		// with a balance. Treating both the same way would either call a non-function or display a
		// function.
		rewardsSubtitle2: (balance: MessageValue) =>
			t('dashboard_banner_medium_rewards_subtitle_2', { balance }),
		rewardsCta2: t('dashboard_banner_medium_rewards_cta_2'),
		joinTitle: t('dashboard_banner_medium_join_title'),
		joinSubtitle: t('dashboard_banner_medium_join_subtitle'),
		joinCta: t('dashboard_banner_medium_join_cta'),
		anyTitle: t('dashboard_banner_medium_any_title'),
		anySubtitle: t('dashboard_banner_medium_any_subtitle'),
		anyCta: t('dashboard_banner_medium_any_cta'),
	},
	recent: {
		title: t('dashboard_recent_title'),
		cta: t('dashboard_recent_cta'),
	},
	tracked: {
		title: t('dashboard_tracked_title'),
	},
	shortcuts: {
		hotelDeals: t('dashboard_shortcuts_hotel_deals'),
		favorites: t('dashboard_shortcuts_favorites'),
		discover: t('dashboard_shortcuts_discover'),
	},
	stories: {
		// The three story headings share one parameter name, location, but have separate keys, so
		// a translation can word flights, hotels and activities independently.
		bestFlights: (location: MessageValue) => t('dashboard_stories_best_flights', { location }),
		bestHotels: (location: MessageValue) => t('dashboard_stories_best_hotels', { location }),
		bestActivities: (location: MessageValue) =>
			t('dashboard_stories_best_activities', { location }),
		priceFrom: (price: MessageValue) => t('dashboard_stories_price_from', { price }),
		// Forwards the value as is, without the formattedNumber step that leadTime applies to its
		// count.
		reviews: (reviews: MessageValue) => t('dashboard_stories_reviews', { reviews }),
		showMore: t('dashboard_stories_show_more'),
		readMore: t('dashboard_stories_read_more'),
		// The city placeholder differs from the location used by the story headings, so the
		// parameter name has to stay in line with this message.
		errorNotFound: (city: MessageValue) => t('dashboard_stories_error_not_found', { city }),
	},
	guarantee: {
		intro: t('dashboard_guarantee_intro'),
		name: t('dashboard_guarantee_name'),
		cta: t('dashboard_guarantee_cta'),
		tagline: t('dashboard_guarantee_tagline'),
	},
	tiktok: {
		title: t('dashboard_tiktok_title'),
		// Merges two sources into one parameter object: the properties produced by formattedNumber
		// and the price. Spreading keeps them at the same level, where the message can find them
		// by name. Because price comes last, it would win if the spread object had a property of
		// that name.
		subtitle: (count: number, price: MessageValue) =>
			t('dashboard_tiktok_subtitle', { ...formattedNumber(count), price }),
		cta: t('dashboard_tiktok_cta'),
	},
};

/**
 * None of these entries takes a value, so the whole object is settled at load, including the
 * countdown texts, which contain no live time supplied from here.
 */
export const travelTuesday = {
	codeCopied: t('travel_tuesday_code_copied'),
	cta1: t('travel_tuesday_cta_1'),
	cta2: t('travel_tuesday_cta_2'),
	extraOff: t('travel_tuesday_extra_off'),
	tarvolinRates: t('travel_tuesday_tarvolin_rates'),
	subtitle: t('travel_tuesday_subtitle'),
	promo1: t('travel_tuesday_promo_1'),
	promo2: t('travel_tuesday_promo_2'),
	promo3: t('travel_tuesday_promo_3'),
	countdownPromo1: t('travel_tuesday_countdown_promo_1'),
	countdownPromo2: t('travel_tuesday_countdown_promo_2'),
	countdownTitle: t('travel_tuesday_countdown_title'),
	activeTitle: t('travel_tuesday_active_title'),
	bannerTimeframe1: t('travel_tuesday_banner_timeframe_1'),
	bannerTimeframe2: t('travel_tuesday_banner_timeframe_2'),
	lastChanceTitle: t('travel_tuesday_last_chance_title'),
};
