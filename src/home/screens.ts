import { PlaceholderScreen } from '@/navigation/PlaceholderScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type { HomeModalRoutes, HomeOverlayRoutes, HomeRoutes, NewsletterRoutes } from './routes';
import { Dashboard, DashboardNavigationOptions } from './ui/dashboard/Dashboard';

export const homeScreens: ScreenTable<HomeRoutes> = {
	Dashboard: { screen: Dashboard, options: DashboardNavigationOptions },
};

export const newsletterScreens: ScreenTable<NewsletterRoutes> = {
	NewsletterList: { screen: PlaceholderScreen },
	NewsletterArticle: { screen: PlaceholderScreen },
};

export const homeModalScreens: ScreenTable<HomeModalRoutes> = {
	GuaranteeLanding: { screen: PlaceholderScreen },
};

export const homeOverlayScreens: ScreenTable<HomeOverlayRoutes> = {
	Stories: { screen: PlaceholderScreen },
};
