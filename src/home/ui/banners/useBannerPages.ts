/*
 * Builds the list of pages for the large banner: remotely configured pages first, then a fixed set
 * for signed-in or signed-out users. Each page carries its texts, its theme and the action for its
 * button. The fixed pages' actions record the tap before they open a screen, scroll the dashboard
 * or open a web page.
 */
import { useUserAuth, useUserCurrencyContext } from '@/contexts/session';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Constants } from '@/core/constants/Constants';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { convertPrice } from '@/core/prices/convertPrice';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { links } from '@/platform/links/links';
import { Images } from '@/ui/images/Images';
import type { PictureSource } from '@/ui/images/PictureSource';
import { useBalance } from '../../data/useBalance';
import type { ExtraPage } from '../../model/dashboard/SectionSettings';
import type { SectionProps } from '../dashboard/SectionProps';

/**
 * Everything but the name and theme is optional, as a page may be left blank. The name isn't
 * unique: extra pages share one, so a list key needs the position too.
 */
export interface BannerPageContent {
	name: string;
	theme: 'light' | 'blue' | 'dark';
	title?: string;
	subtitle?: string;
	/** The highlighted part of the subtitle. */
	subtitleHighlight?: string;
	ctaTitle?: string;
	onCtaTap?: () => void;
	picture?: PictureSource;
}

const { banner: texts } = LocalizedStrings.dashboard;
const { saveOutline, moneyPile, moneyPileOutline, moneyHand } = Images.dashboard;

const recordTap = (name: string) => AnalyticsHelper.addTapButtonEvent(name, 'DashboardBannerLarge');

/** The pages of the large banner for this user, after the remotely configured ones. */
export function useBannerPages({
	extraPages = [],
	onScrollToSection,
}: Pick<SectionProps, 'extraPages' | 'onScrollToSection'>): readonly BannerPageContent[] {
	const navigation = useAppNavigation();
	const { isLoggedIn } = useUserAuth();
	const rewards = useRewards();

	// Returns the handler instead of running it, so building the pages records no tap and opens
	// nothing.
	const search = (tap: string, viewType: SuggestionsViewType) => () => {
		recordTap(tap);
		navigation.navigate('Search', { viewType });
	};
	const join = () => {
		recordTap('join');
		navigation.navigate('InnerModal', { screen: 'Auth' });
	};
	// Lacks a name and theme because the lists differ there: dark for signed-in users, blue for
	// the others. The percentage is passed twice and has to stay the same in both places, or the
	// highlight finds no match in the subtitle.
	const hotels = {
		title: texts.hotelsTitle1,
		subtitle: texts.hotelsSubtitle('60%'),
		subtitleHighlight: '60%',
		ctaTitle: texts.hotelsCta,
		onCtaTap: search('search_hotels', SuggestionsViewType.HOTELS),
		picture: moneyPile,
	};
	const hiddenCityDeals: BannerPageContent = {
		name: 'hiddenCityDeals',
		theme: 'light',
		title: texts.hiddenCityTitle1,
		subtitle: texts.hiddenCitySubtitle1,
		ctaTitle: texts.hiddenCityCta1,
		// Stays on the dashboard and asks it to scroll, instead of navigating.
		onCtaTap() {
			recordTap('show_deals');
			onScrollToSection('flight_deals');
		},
		picture: saveOutline,
	};
	const hiddenCity: BannerPageContent = {
		name: 'hiddenCity',
		theme: 'light',
		title: texts.hiddenCityTitle2,
		subtitle: texts.hiddenCitySubtitle2,
		ctaTitle: texts.hiddenCityCta2,
		onCtaTap() {
			recordTap('hidden_city_info');
			InAppBrowser.open(Constants.HIDDEN_CITY_FAQ_URL);
		},
	};
	const added = extraPages.map(pageFromAfar);
	if (isLoggedIn) {
		// Spreading undefined adds nothing, so the rewards page exists with or without a balance.
		// The page count therefore doesn't change when the balance arrives, and neither do the
		// scroll positions of the pages after it.
		return [
			...added,
			{ name: 'bestHotelDealsDarkTheme', theme: 'dark', ...hotels },
			{
				name: 'rewardsBalance',
				theme: 'light',
				// Keeps the space free until there is something to redeem.
				...(rewards && {
					title: texts.rewardsTitle,
					subtitle: texts.rewardsSubtitle2(rewards),
					subtitleHighlight: rewards,
					ctaTitle: texts.rewardsCta2,
					onCtaTap: search('search_flights', SuggestionsViewType.FLIGHTS),
					picture: moneyHand,
				}),
			},
			hiddenCityDeals,
			hiddenCity,
		];
	}
	// Signed-out users get five fixed pages instead of four, two of which lead to the same sign-in
	// screen through join.
	return [
		...added,
		hiddenCityDeals,
		{ name: 'bestHotelDealsLightTheme', theme: 'blue', ...hotels },
		{
			name: 'rewardsIntro',
			theme: 'light',
			title: texts.rewardsTitle,
			subtitle: texts.rewardsSubtitle1('$25'),
			subtitleHighlight: '$25',
			ctaTitle: texts.rewardsCta1,
			onCtaTap: join,
			picture: moneyHand,
		},
		hiddenCity,
		{
			name: 'createAccount',
			theme: 'light',
			title: texts.joinTitle,
			subtitle: texts.joinSubtitle('$25'),
			subtitleHighlight: '$25',
			ctaTitle: texts.joinCta,
			onCtaTap: join,
			picture: moneyPileOutline,
		},
	];
}

/** The rewards, formatted in the user's currency. */
function useRewards() {
	const { balance } = useBalance();
	const { currency_rate, currency_code } = useUserCurrencyContext();
	// Missing and zero balances both give undefined, which leaves the rewards page blank. The
	// formatted text serves as subtitle part and highlight alike, so the two match in any
	// currency.
	return balance ? convertPrice(balance, {}, currency_rate, currency_code) : undefined;
}

/**
 * A remote theme can be missing or unknown. Anything but 'dark' and 'blue' becomes 'light', so the
 * banner finds a ground colour for it.
 */
const pageFromAfar = ({
	title,
	description,
	buttonTitle,
	buttonUrl,
	theme,
}: ExtraPage): BannerPageContent => ({
	name: 'extraPages',
	theme: theme === 'dark' || theme === 'blue' ? theme : 'light',
	title,
	subtitle: description,
	ctaTitle: buttonTitle,
	// Without an address the tap does nothing, and a link that fails to open is ignored.
	onCtaTap() {
		if (buttonUrl) links.open(buttonUrl).catch(() => {});
	},
});
