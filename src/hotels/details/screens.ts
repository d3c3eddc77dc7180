/*
 * Maps the hotel routes to their screens and header options, in one table per navigator. The
 * import of a screen sits inside a function passed to `lazyScreen`, so loading these tables
 * doesn't load the screens themselves. Options are needed beforehand and are therefore imported
 * directly.
 */
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { ScreenTable } from '@/navigation/ScreenTable';
import type {
	HotelBookRoutes,
	HotelDetailsRoutes,
	HotelModalRoutes,
	HotelOverlayRoutes,
} from './routes';
import { HotelsBookNavigationOptions } from './ui/checkout/HotelsBookNavigationOptions';
import { MapNavigationOptions } from './ui/map/MapNavigationOptions';

/**
 * The title of the room screen is read once, when this module is evaluated.
 */
export const hotelDetailsScreens: ScreenTable<HotelDetailsRoutes> = {
	HotelDetails: {
		screen: lazyScreen(async () => (await import('./ui/HotelDetails')).HotelDetails),
		// The screen draws its own header over the photos.
		options: { headerShown: false },
	},
	RoomDetails: {
		screen: lazyScreen(async () => (await import('./ui/rooms/RoomDetails')).RoomDetails),
		options: { title: LocalizedStrings.hotel.roomMoreDetails },
	},
};

/**
 * The three steps share one set of options, so a change to it affects them all. The loaders pick a
 * named export, which may differ from the file's name, as `HotelsBookNav` does.
 */
export const hotelBookScreens: ScreenTable<HotelBookRoutes> = {
	HotelsBook: {
		screen: lazyScreen(async () => (await import('./ui/checkout/HotelsBook')).HotelsBookNav),
		options: HotelsBookNavigationOptions,
	},
	HotelChargeSummary: {
		screen: lazyScreen(
			async () => (await import('./ui/checkout/HotelChargeSummaryNav')).HotelChargeSummaryNav,
		),
		options: HotelsBookNavigationOptions,
	},
	HotelBookConfirmation: {
		screen: lazyScreen(
			async () => (await import('./ui/confirmation/HotelBookConfirmation')).HotelBookConfirmation,
		),
		options: HotelsBookNavigationOptions,
	},
};

/**
 * The confirmation reuses the entry of the booking table, so both navigators show the same screen.
 * That table must stay above this one, because its value is read as soon as this one is created.
 */
export const hotelModalScreens: ScreenTable<HotelModalRoutes> = {
	Map: {
		screen: lazyScreen(async () => (await import('./ui/map/HotelMap')).HotelMap),
		options: MapNavigationOptions,
	},
	HotelBookConfirmation: hotelBookScreens.HotelBookConfirmation,
};

export const hotelOverlayScreens: ScreenTable<HotelOverlayRoutes> = {
	PhotoGallery: {
		screen: lazyScreen(async () => (await import('./ui/photos/gallery/PhotoGallery')).PhotoGallery),
	},
};
