/*
 * Lists, as types only, which routes the navigators hold and which parameters each takes. The
 * features bring their own lists, and intersections join them into the stacks of the tabs, the
 * booking flows and the modal stack. `MainRoutes` is the outermost level and types
 * `navigationRef`; nested levels hang on it through `NavigatorScreenParams`. `RootRoutes` flattens
 * the levels, so that a screen can name a route without its path. A name that stands in several
 * lists gets the intersection of their parameter types, so those must agree.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';
import type {
	AccountModalRoutes,
	AccountRoutes,
	TripsRoutes,
	TripsTabRoutes,
} from '@/account/routes';
import type { BookingRoutes } from '@/booking/routes';
import type { CarBookRoutes, CarOverlayRoutes, CarResultsRoutes } from '@/cars/routes';
import type { AlertEventPayload, ModalEventPayload } from '@/core/constants/topics';
import type { NotificationPermissionParams } from '@/core/notifications/askForPushPermission';
import type { FlightCheckoutRoutes } from '@/flights/checkout/routes';
import type { FlightDetailsModalRoutes, FlightDetailsRoutes } from '@/flights/details/routes';
import type { FlightResultsRoutes } from '@/flights/results/routes';
import type { GameModalRoutes, GameOverlayRoutes } from '@/game/routes';
import type {
	HomeModalRoutes,
	HomeOverlayRoutes,
	HomeRoutes,
	NewsletterRoutes,
} from '@/home/routes';
import type {
	HotelBookRoutes,
	HotelDetailsRoutes,
	HotelModalRoutes,
	HotelOverlayRoutes,
} from '@/hotels/details/routes';
import type { HotelResultsRoutes } from '@/hotels/results/routes';
import type { CreatorRoutes, RewardsModalRoutes, RewardsRoutes } from '@/rewards/routes';
import type { SearchModalRoutes, SearchRoutes } from '@/search/routes';
import type { LiveParam } from './LiveParam';

type HotelStackRoutes = HotelResultsRoutes & HotelDetailsRoutes;

/** Routes that every tab's stack can open above its first screen. */
export type SearchStackRoutes = SearchRoutes &
	FlightResultsRoutes & {
		/**
		 * `undefined` lets the nested stack be opened without naming a screen in it.
		 */
		Hotels: NavigatorScreenParams<HotelStackRoutes> | undefined;
		Cars: NavigatorScreenParams<CarResultsRoutes> | undefined;
	};

/**
 * `Pick` adds `Favorites` without bringing in the rest of `TripsRoutes`.
 */
export type HomeStackRoutes = SearchStackRoutes & HomeRoutes & Pick<TripsRoutes, 'Favorites'>;
export type TripsStackRoutes = TripsTabRoutes & SearchStackRoutes;
export type AccountStackRoutes = AccountRoutes & SearchStackRoutes;

/**
 * Each tab holds a stack, so a path goes down two levels: `useOpenSearchTab` gives `Tab` the
 * screen `SearchTab`, whose own parameters name `Search` and its `viewType`.
 */
type TabRoutes = {
	FlightsTab: NavigatorScreenParams<HomeStackRoutes> | undefined;
	SearchTab: NavigatorScreenParams<SearchStackRoutes> | undefined;
	TripsTab: NavigatorScreenParams<TripsStackRoutes> | undefined;
	AccountTab: NavigatorScreenParams<AccountStackRoutes> | undefined;
};

type FlightBookStackRoutes = FlightDetailsRoutes &
	FlightCheckoutRoutes &
	BookingRoutes &
	Pick<RewardsModalRoutes, 'TikTokLanding'>;

/** The only routes during the first start. */
export type OnboardingRoutes = {
	OnboardingCompact: undefined;
};

/**
 * The parameters travel inside a `LiveParam`, so they are read from `question.value`.
 */
type NotificationQuestion = { question: LiveParam<NotificationPermissionParams> };
/** The screen awaits `onClose`, then closes. */
type TrackingQuestion = { onClose: LiveParam<() => Promise<void>> };

/**
 * Both routes of a pair take the same parameters, so a caller can switch between them by name
 * alone.
 */
export type ShellModalRoutes = {
	NotificationPermission: NotificationQuestion;
	NotificationPermissionColor: NotificationQuestion;
	ATTPermission: TrackingQuestion;
	ATTPermissionColor: TrackingQuestion;
};

/**
 * `replaceScreen` takes its names and parameters from this list, so a route must be here before it
 * can replace a small screen.
 */
export type InnerModalRoutes = AccountModalRoutes &
	BookingRoutes &
	FlightDetailsModalRoutes &
	GameModalRoutes &
	HomeModalRoutes &
	HotelModalRoutes &
	Pick<HotelDetailsRoutes, 'RoomDetails'> &
	Pick<AccountRoutes, 'Promotions'> &
	RewardsModalRoutes &
	SearchModalRoutes &
	ShellModalRoutes;

/**
 * `OnboardingCompact` stands beside `Tab` on this level; the type doesn't tell which of them is
 * mounted at a given moment.
 */
export type MainRoutes = CarOverlayRoutes &
	GameOverlayRoutes &
	HomeOverlayRoutes &
	HotelOverlayRoutes &
	OnboardingRoutes & {
		Tab: NavigatorScreenParams<TabRoutes> | undefined;
		FlightsBookFlow: NavigatorScreenParams<FlightBookStackRoutes> | undefined;
		HotelsBookFlow: NavigatorScreenParams<HotelBookRoutes> | undefined;
		CarsBookFlow: NavigatorScreenParams<CarBookRoutes> | undefined;
		InnerModal: NavigatorScreenParams<InnerModalRoutes> | undefined;
		NewsletterFlow: NavigatorScreenParams<NewsletterRoutes> | undefined;
		/**
		 * Without `undefined` here, the route can't be opened unless it is given its `popup`.
		 */
		PubSubModal: PubSubModalParams;
	};

/**
 * Every route by name. A screen can navigate to the routes of its own and the surrounding stacks.
 */
export type RootRoutes = MainRoutes &
	TabRoutes &
	HomeStackRoutes &
	TripsStackRoutes &
	AccountStackRoutes &
	TripsRoutes &
	HotelStackRoutes &
	HotelBookRoutes &
	CarResultsRoutes &
	CarBookRoutes &
	FlightBookStackRoutes &
	InnerModalRoutes &
	RewardsRoutes &
	CreatorRoutes &
	NewsletterRoutes;

/**
 * What the popup route shows: a popup with its display mode, or a sheet with a header and a close
 * button.
 */
export type PopupRequest =
	({ type: 'alert' } & AlertEventPayload) | ({ type: 'fullScreenModal' } & ModalEventPayload);

type PubSubModalParams = {
	popup: LiveParam<PopupRequest>;
	/** Set while the content animates out, before the route closes. */
	isLeaving?: boolean;
};
