import { drawsBeneathBars } from '@/core/device/drawsBeneathBars';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { lazyScreen } from '@/navigation/lazyScreen';
import { PlaceholderScreen } from '@/navigation/PlaceholderScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type {
	HotelBookRoutes,
	HotelDetailsRoutes,
	HotelModalRoutes,
	HotelOverlayRoutes,
} from './routes';

/** Photos begin beneath the status bar. */
const statusBarTranslucent = drawsBeneathBars() ? undefined : true;

export const hotelDetailsScreens: ScreenTable<HotelDetailsRoutes> = {
	HotelDetails: {
		screen: lazyScreen(async () => (await import('./ui/HotelDetails')).HotelDetails),
		// The photos have a header of their own.
		options: { headerShown: false, statusBarTranslucent },
	},
	RoomDetails: {
		screen: lazyScreen(async () => (await import('./ui/rooms/RoomDetails')).RoomDetails),
		options: { title: LocalizedStrings.hotel.roomMoreDetails },
	},
};

export const hotelBookScreens: ScreenTable<HotelBookRoutes> = {
	HotelsBook: { screen: PlaceholderScreen },
	HotelChargeSummary: { screen: PlaceholderScreen },
	HotelBookConfirmation: { screen: PlaceholderScreen },
};

export const hotelModalScreens: ScreenTable<HotelModalRoutes> = {
	Map: { screen: PlaceholderScreen },
	HotelBookConfirmation: { screen: PlaceholderScreen },
};

export const hotelOverlayScreens: ScreenTable<HotelOverlayRoutes> = {
	PhotoGallery: {
		screen: lazyScreen(async () => (await import('./ui/photos/gallery/PhotoGallery')).PhotoGallery),
		options: { statusBarTranslucent },
	},
};
