/*
 * Takes the user from a tapped booking to the screen or web page that shows it. `whereToShow`
 * chooses the place, and the hook turns that choice into a navigation or opens the browser.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { useAppNavigation } from '@/navigation/navigation';
import { type Booking, whereToShow } from '../../model/trips/Booking';

/** Returns a function that opens a booking. */
export function useShowBooking() {
	const navigation = useAppNavigation();
	return (booking: Booking) => {
		AnalyticsHelper.addTapButtonEvent('booking', 'BookingsCurrent');
		const place = whereToShow(booking);
		// Hotel and car confirmations are nested in flows of their own, so the flow is the target
		// and the screen a parameter. Without a place no case matches, and the tap is merely
		// recorded.
		switch (place?.name) {
			case 'FlightConfirmation':
				navigation.navigate(place.name, place.params);
				break;
			case 'HotelBookConfirmation':
				navigation.navigate('HotelsBookFlow', { screen: place.name, params: place.params });
				break;
			case 'CarsBookConfirmation':
				navigation.navigate('CarsBookFlow', { screen: place.name, params: place.params });
				break;
			case 'web':
				openBookingPage(place.url);
		}
	};
}

/** Opens the web page of a booking. The backend's own pages are opened signed in. */
export const openBookingPage = (url: string) =>
	url.startsWith(Router.backendAddress())
		? InAppBrowser.openTarvolinRedirect(url)
		: InAppBrowser.open(url);
