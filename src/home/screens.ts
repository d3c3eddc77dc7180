/*
 * Pairs the home area's route names with their screens and options, in one table for each route
 * type. The dashboard is imported directly, while the other screens sit behind a dynamic import
 * inside the function given to lazyScreen.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { HomeModalRoutes, HomeOverlayRoutes, HomeRoutes, NewsletterRoutes } from './routes';
import { Dashboard, DashboardNavigationOptions } from './ui/dashboard/Dashboard';
import { GuaranteeLandingNavigationOptions } from './ui/guarantee/GuaranteeLandingNavigationOptions';

export const homeScreens: ScreenTable<HomeRoutes> = {
	Dashboard: { screen: Dashboard, options: DashboardNavigationOptions },
};

export const newsletterScreens: ScreenTable<NewsletterRoutes> = {
	NewsletterList: {
		screen: lazyScreen(async () => (await import('./ui/newsletter/NewsletterList')).NewsletterList),
		options: { headerShown: false },
	},
	NewsletterArticle: {
		screen: lazyScreen(
			async () => (await import('./ui/newsletter/NewsletterArticle')).NewsletterArticleNav,
		),
		options: { headerShown: false },
	},
};

/**
 * The options have a module of their own, so this table needs no static import of the screen,
 * which would undo the lazy loading.
 */
export const homeModalScreens: ScreenTable<HomeModalRoutes> = {
	GuaranteeLanding: {
		screen: lazyScreen(
			async () => (await import('./ui/guarantee/GuaranteeLanding')).GuaranteeLanding,
		),
		options: GuaranteeLandingNavigationOptions,
	},
};

export const homeOverlayScreens: ScreenTable<HomeOverlayRoutes> = {
	Stories: {
		screen: lazyScreen(async () => (await import('./ui/stories/viewer/StoriesNav')).StoriesNav),
	},
};
