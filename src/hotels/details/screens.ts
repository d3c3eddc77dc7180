import { PlaceholderScreen } from '@/navigation/PlaceholderScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type {
	HotelBookRoutes,
	HotelDetailsRoutes,
	HotelModalRoutes,
	HotelOverlayRoutes,
} from './routes';

export const hotelDetailsScreens: ScreenTable<HotelDetailsRoutes> = {
	HotelDetails: { screen: PlaceholderScreen },
	RoomDetails: { screen: PlaceholderScreen },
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
	PhotoGallery: { screen: PlaceholderScreen },
};
