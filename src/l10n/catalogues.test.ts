/*
 * Loads every language in available_translations and checks that its texts fit the code that shows
 * them. Placeholders are compared with the English text, then the patterns in rules and the
 * fragments in emphasized are tried. The first check covers just the texts that the language has
 * itself; the other two also cover English texts that fill its gaps. Faults are collected in one
 * list, so that a single run names all the keys to correct.
 */
import { available_translations } from './availableTranslations';
import en from './en';
import type { MessageCatalog, MessageKey, PluralEntry } from './MessageCatalog';

/**
 * Wide enough for English and translated entries, so that the same helpers can read both. Numbers
 * occur too, and formsOf turns them into text.
 */
type Entry = string | number | PluralEntry;

/** Assumptions that screens make about these texts. */
const rules: [because: string, pattern: RegExp, keys: MessageKey[]][] = [
	[
		'a value follows',
		/ $/,
		[
			'accounts_balance',
			'accounts_tiktok_views',
			'flights_separate_tickets_info_prefix',
			'cars_booking_confirmation_driver_name',
			'cars_booking_confirmation_trip_number',
			'hotel_booking_credits_earned_title',
			'rewards_stats_total_on_day',
		],
	],
	[
		'it follows another text',
		/^( |$)/,
		['flights_more_info', 'hotel_reviews', 'hotel_price_breakdown_num_rooms'],
	],
	[
		'it stands between two texts',
		/^ .* $/,
		[
			'flights_booking_hidden_city_checkboxes_visa_countries_separator',
			'flights_booking_hidden_city_checkboxes_new_visa_countries_separator',
			'flights_booking_partners_links_alternate_booking_step_2_from',
			'flights_booking_partners_links_alternate_booking_step_2_to',
			'flights_booking_partners_links_alternate_booking_step_2_type',
			'flights_booking_partners_links_alternate_booking_step_2_date',
			'flights_booking_partners_links_alternate_booking_step_2_departure_date',
			'flights_booking_partners_links_alternate_booking_step_2_return_date',
		],
	],
	[
		'a colon is added',
		/[^\p{P}\s]$/u,
		[
			'flights_booking_partners_links_alternate_booking_step_1_v2',
			'flights_booking_partners_links_alternate_booking_step_2_title',
		],
	],
	['the value brings its percent sign', /^[^%]*$/, ['tarvguesser_stats_percentile']],
	[
		'its five lines become a list',
		/^(.+\n){4}.+$/,
		['flights_confirmation_cancellable_always_message'],
	],
	[
		'both values are emphasized together',
		/\{\{tier\}\} \{\{views\}\}/,
		['profile_tiktok_summary_next_up_tier', 'profile_tiktok_summary_tier_level'],
	],
];

/** Screens look for the first text inside the others to emphasise it. */
const emphasized: [fragment: MessageKey, ...within: MessageKey[]][] = [
	['auth_signin', 'auth_already_have_account'],
	['auth_register', 'auth_dont_have_account'],
	[
		'flights_booking_banner_credits_title_login_highlight',
		'flights_booking_banner_credits_title_login_earning_credits',
		'flights_booking_banner_credits_title_login_earning_percents',
		'flights_booking_banner_credits_title_login_earning_low',
		'flights_booking_banner_credits_title_login_earning_none',
	],
	[
		'flights_booking_benefits_feature_guarantee_highlighted_text',
		'flights_booking_benefits_feature_guarantee_text',
	],
	[
		'flights_booking_benefits_feature_ruvev_ivedoz_highlighted_text',
		'flights_booking_benefits_feature_ruvev_ivedoz_text',
	],
	[
		'flights_booking_confirmation_promo_disclaimer_highlight',
		'flights_booking_confirmation_promo_disclaimer',
	],
	[
		'flights_booking_confirmation_tiktok_landing_description_hashtag',
		'flights_booking_confirmation_tiktok_landing_description',
		'flights_booking_confirmation_tiktok_landing_post_description',
		'flights_booking_confirmation_tiktok_landing_connect_account_terms',
		'profile_tiktok_summary_no_videos',
	],
	[
		'flights_booking_confirmation_tiktok_landing_description_highlight',
		'flights_booking_confirmation_tiktok_landing_description',
	],
	[
		'flights_booking_fare_classes_ruvev_ivedoz_bold',
		'flights_booking_fare_classes_ruvev_ivedoz_ineligible',
	],
	[
		'flights_booking_hidden_city_checkboxes_header_bold',
		'flights_booking_hidden_city_checkboxes_header1',
	],
	[
		'flights_booking_payment_information_affiliate_note_signin',
		'flights_booking_payment_information_affiliate_note_signin_text',
	],
	['flights_booking_price_disclaimer_support_email', 'flights_booking_price_disclaimer_text'],
	['onboarding_compact_bottom_text2_highlight', 'onboarding_compact_bottom_text2'],
	['tarvguesser_intro_title1_highlight', 'tarvguesser_intro_title1'],
];

/**
 * Polish shows the balance without a word before it. Dutch has the same word on the buttons for
 * signing in and signing up, so its question for an account differs.
 */
const exceptions: Partial<Record<string, MessageKey>> = {
	nl: 'auth_already_have_account',
	pl: 'accounts_balance',
};

/**
 * Leaves out date and time. They hold nested formats, which formsOf would otherwise take for
 * plural forms.
 */
const textsOf = ({ date, time, ...texts }: Partial<MessageCatalog>): Record<string, Entry> => texts;

/** Treats a plain text as the only form of its entry. */
const formsOf = (entry: Entry = ''): [form: string, text: string][] =>
	typeof entry === 'object' ? Object.entries(entry) : [['one', String(entry)]];

/**
 * Finds the text to compare with another entry's form. A form that the entry lacks falls back to
 * its first one: asking the plain text "Sign in" for "other" still gives "Sign in". A missing
 * entry gives an empty text.
 */
const formOf = (entry: Entry | undefined, wanted: string) => {
	const forms = formsOf(entry);
	return (forms.find(([form]) => form === wanted) ?? forms[0])?.[1] ?? '';
};

/**
 * The set and the sorting make order and repetition irrelevant, since a translation may need
 * another word order. "{{to}} from {{from}}" and "{{from}} to {{to}}" both give "{{from}} {{to}}".
 * Without placeholders, match returns null, the set is empty and the result is an empty text.
 */
const placeholdersOf = (text: string) => [...new Set(text.match(/\{\{\w+\}\}/g))].sort().join(' ');

// One test for each language, with its tag in place of %s. The catalogue is loaded inside the
// test, so a failing import fails that language alone.
test.each(Object.entries(available_translations))(
	'the texts of %s suit the screens',
	async (tag, load) => {
		const english = textsOf(en);
		const own = textsOf((await load()).default);
		// The language's own texts win and English fills the gaps, just as users would see them.
		const shown = { ...english, ...own };
		const faults: string[] = [];

		for (const [key, entry] of Object.entries(own)) {
			// Plural forms are compared one by one, since they may differ: the English "1 Adult"
			// has no value, but "{{formatted_number}} Adults" has one.
			for (const [form, text] of formsOf(entry)) {
				// A key that English doesn't have counts as a text without placeholders. For "Hi
				// {{name}}" the wanted value is "{{name}}", so a translation with "{{Name}}" is
				// reported as "accounts_greeting (one) needs {{name}}".
				const wanted = placeholdersOf(formOf(english[key], form));
				if (placeholdersOf(text) !== wanted)
					faults.push(`${key} (${form}) needs ${wanted || 'no value'}`);
			}
		}
		for (const [because, pattern, keys] of rules) {
			for (const key of keys) {
				// Skips a single key for a single language; the language's other keys are still
				// checked.
				if (key === exceptions[tag]) continue;
				// Each form has to match, not just one of them. The patterns have no g flag, so
				// test() starts at the beginning of every text; with the flag, it would continue
				// from where the last match ended.
				if (!formsOf(shown[key]).every(([, text]) => pattern.test(text)))
					faults.push(`${key}: ${because}`);
			}
		}
		// Texts are compared before values are filled in, so a fragment may be a placeholder
		// itself: "{{email}}" has to occur in the disclaimer that contains it.
		for (const [fragment, ...within] of emphasized) {
			for (const key of within) {
				if (key === exceptions[tag]) continue;
				// Looks for the fragment in the same plural form, and capitals count: "Sign in" is
				// found in "Sign in and earn rewards!" but not in "Please sign in".
				const isInside = formsOf(shown[key]).every(([form, text]) =>
					text.includes(formOf(shown[fragment], form)),
				);
				if (!isInside) faults.push(`${key} must hold the text of ${fragment}`);
			}
		}
		// Comparing with an empty list, rather than checking the length, makes a failing test
		// print the faults.
		expect(faults).toEqual([]);

		// Dates, numbers and capitals depend on this tag. British texts inherit it from English.
		if (tag !== 'en-GB') expect(own.general_language).toBe(tag);
	},
);
