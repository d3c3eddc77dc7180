/*
 * Renders the head of the checkout: the dates with a way to the charge summary, a banner about
 * money, a line of instructions and the hotel. One call of moneyOf supplies the savings, the
 * credits and the charges, so the banner and the summary rest on the same figures. Nothing here
 * changes the checkout state; taps only navigate or start the sign-in.
 */
import { StyleSheet, Text, View } from 'react-native';
import { HotelBookingDetailsBanner } from '@/booking/ui/steps/BookingDetailsBanner';
import { useUserAuth, useUserCurrencyContext } from '@/contexts/session';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { CreditsBanner } from '@/ui/checkout/CreditsBanner';
import { SavingsBanner } from '@/ui/checkout/SavingsBanner';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { hotelCheckoutSteps, moneyOf } from '../../model/checkout/HotelCheckoutState';
import type { HotelsBookRouteParams } from '../../model/HotelBook';
import { HotelDetailsInfo } from '../HotelDetailsInfo';
import type { HotelCheckout } from './useHotelCheckout';

interface Props {
	checkout: HotelCheckout;
	params: HotelsBookRouteParams;
}

/** The stay and the hotel, with what the traveller saves or earns by booking here. */
export function HotelCheckoutTop({ checkout, params }: Props) {
	const styles = getStyles(useTheme());
	const navigation = useAppNavigation();
	const isSignedIn = useUserAuth().isLoggedIn;
	const { currency_code: currencyCode, currency_rate: currencyRate } = useUserCurrencyContext();
	const { room, state, user, signIn } = checkout;
	const { book, details } = room;
	// Renamed because `checkout` is already the shared checkout state in this function.
	const { checkin, checkout: until } = params;
	// Computed on each render, so an applied or removed promo code shows up at once. Savings of 0
	// or less bring up the credits banner instead of the savings banner.
	const { savings, credits, charges } = moneyOf(book, state.promo);
	// The total without the promo code, which isn't part of the room's savings.
	const total = book.room_info.price_details.display_total;
	const money = { credits, total, currencyCode, currencyRate };

	const showCharges = () => {
		AnalyticsHelper.addTapButtonEvent('trip_details', 'HotelsBook');
		// The checkout's header reads these same three names from the route's params for its title
		// and subtitle.
		const shown = { hotelName: details.name, checkin, checkout: until };
		// `shown` is spread last, so its values win if `charges` has a field of the same name.
		navigation.navigate('HotelChargeSummary', { ...charges, ...shown });
	};
	return (
		<>
			<HotelBookingDetailsBanner fromDate={checkin} onPress={showCharges} toDate={until} />
			{savings > 0 ? (
				<SavingsBanner {...money} savings={savings} />
			) : (
				<CreditsBanner
					{...money}
					destination={details.city || 'destination'}
					isSignedIn={isSignedIn}
					onSignIn={signIn}
					user={user}
				/>
			)}
			<Text style={styles.instructions}>
				{LocalizedStrings.hotel.booking.notes.title(hotelCheckoutSteps.length)}
			</Text>
			<View style={styles.hotel}>
				<HotelDetailsInfo
					address={details.address ?? ''}
					name={details.name}
					ratings={details.ratings}
					showRatingDetails
				/>
			</View>
		</>
	);
}

/**
 * Clipping with `overflow` is what makes the content follow the rounded corners.
 */
const getStyles = themedStyle(Roles, ({ text }) =>
	StyleSheet.create({
		instructions: {
			...Typography.body,
			color: text,
			lineHeight: 20,
			marginBottom: Space.m,
			paddingHorizontal: Space.m,
			textAlign: 'center',
		},
		hotel: { borderRadius: Radius.large, marginBottom: Space.m, overflow: 'hidden' },
	}),
);
