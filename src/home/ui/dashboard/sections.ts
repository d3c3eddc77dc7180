import type { ComponentType } from 'react';
import { DashboardBannerLarge } from '../banners/DashboardBannerLarge';
import { DashboardBannerMedium } from '../banners/DashboardBannerMedium';
import { DashboardBannerNews } from '../banners/DashboardBannerNews';
import { DashboardBannerSmall } from '../banners/DashboardBannerSmall';
import { DashboardTiktokBanner } from '../banners/DashboardTiktokBanner';
import { GuaranteeDashboardBanner } from '../banners/GuaranteeDashboardBanner';
import { DashboardFlightDeals } from '../deals/DashboardFlightDeals';
import { DashboardHotelDeals } from '../deals/DashboardHotelDeals';
import { DashboardRecentSearches } from '../searches/DashboardRecentSearches';
import { DashboardShortcuts } from '../searches/DashboardShortcuts';
import { DashboardTrackedSearches } from '../searches/DashboardTrackedSearches';
import { DashboardStories } from '../stories/DashboardStories';
import { GameSection } from './GameSection';
import type { SectionProps } from './SectionProps';

/** All sections that the remote list can contain, by name. */
export const sections = new Map<string, ComponentType<SectionProps>>(
	Object.entries({
		banner_news: DashboardBannerNews,
		banner_guarantee: GuaranteeDashboardBanner,
		banner_large: DashboardBannerLarge,
		flight_deals: DashboardFlightDeals,
		banner_small: DashboardBannerSmall,
		hotel_deals: DashboardHotelDeals,
		tracked_searches: DashboardTrackedSearches,
		banner_medium: DashboardBannerMedium,
		recent_searches: DashboardRecentSearches,
		shortcuts: DashboardShortcuts,
		stories: DashboardStories,
		tarvguesser: GameSection,
		tiktok: DashboardTiktokBanner,
	}),
);

/**
 * Sections with texts and rows, which get a limited width on tablets. Pictures and cards use the
 * full width.
 */
export const columnSections: ReadonlySet<string> = new Set([
	'banner_small',
	'banner_medium',
	'recent_searches',
]);
