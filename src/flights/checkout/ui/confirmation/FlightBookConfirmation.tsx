/*
 * Shows the result of a booking: the trip, its reference, the support contacts, messages from the
 * airline and some follow-up offers. Everything about the booking comes from the route params, so
 * the screen loads no reservation itself. The params also go to useLeaveBooking, whose result
 * becomes the action of the close button in the header. Taps on contacts and on the rating link
 * are logged first and then leave the screen through links or the store page.
 */
import type { RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { BookingReference } from '@/booking/ui/BookingReference';
import { FlightsBookingDetailsBanner } from '@/booking/ui/steps/BookingDetailsBanner';
import { useSwitch } from '@/contexts/useSwitch';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { useCloseOnSignOut } from '@/navigation/useCloseOnSignOut';
import { links } from '@/platform/links/links';
import { FlightDetailsNavigationHeader } from '@/ui/flights/itinerary/FlightDetailsNavigationHeader';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { ReviewHelper } from '@/ui/review/ReviewHelper';
import { NavigationBarCloseButton } from '@/ui/screen/navigationBarButtons';
import { useBottomInset } from '@/ui/screen/useBottomInset';
import { useSidePadding } from '@/ui/screen/useSidePadding';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Highlighter } from '@/ui/text/Highlighter';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import {
	confirmationMessages,
	pendingConfirmationMessages,
} from '../../model/confirmationMessages';
import type { FlightCheckoutRoutes } from '../../routes';
import { useShowCharges } from '../charges/useShowCharges';
import { BookOtherFlightReminderLarge } from './BookOtherFlightReminderLarge';
import { PromoCode } from './PromoCode';
import { TikTokBanner } from './TikTokBanner';
import { useLeaveBooking } from './useLeaveBooking';

const texts = LocalizedStrings.flights.booking.confirmation;

/** The booked trip and the contacts for questions. */
export function FlightBookConfirmation({
	route: { params },
}: {
	route: RouteProp<FlightCheckoutRoutes, 'FlightBookConfirmation'>;
}) {
	const styles = getStyles(useTheme());
	const paddingHorizontal = useSidePadding(Space.m);
	// The inset is added to the normal padding, so the last offer can scroll clear of the bottom
	// edge of the device.
	const paddingBottom = Space.m + useBottomInset();
	const showCharges = useShowCharges();
	const hasCreatorProgram = useSwitch('isTikTokEnabled');
	// The type decides what stands for the reference. 'pending' shows a fixed text even if a
	// locator exists, while 'complete' shows the locator, or no reference at all when that is
	// missing.
	const { type, reservation, charges, showBookOtherFlightReminder } = params;
	// Leaving needs the whole params, since it depends on the trip and on the other flight, while
	// the header needs just the two airport codes from the charges.
	useConfirmationHeader(charges, useLeaveBooking(params));
	// The empty dependency list ties the mark to the mounting of the screen. Without it, each
	// re-render would mark the booking again.
	useEffect(() => ReviewHelper.mark('BOOKING'), []);
	useCloseOnSignOut();

	// Each of these fields may be missing, and its part of the card is then left out. The !! in
	// the conditions matters for strings: an empty one would otherwise be rendered itself, and
	// React Native throws for a string outside a Text.
	const { partner, record_locator: locator, support_number, email, hotel_promo } = reservation;
	const { trip, srcCode, dstCode } = charges;
	// With a depart trip, the charged trip is the way back. If the way out leaves on day 3 and the
	// way back on day 10, the banner gets 3 as fromDate and 10 as toDate. Without a depart trip,
	// fromDate is the trip's own departure and toDate stays empty.
	const departTrip = trip.getDepartTrip();
	return (
		<ScrollView
			contentContainerStyle={{ padding: Space.m, paddingBottom, paddingHorizontal }}
			style={styles.screen}
		>
			<FlightsBookingDetailsBanner
				dstCode={dstCode}
				fromDate={(departTrip ?? trip).getDepartureDate()}
				onPress={() => showCharges(charges)}
				srcCode={srcCode}
				toDate={departTrip && trip.getDepartureDate()}
			/>
			<View style={styles.card}>
				<Picture source={Images.flightsBook.reservationSuccess} />
				<Text accessibilityRole="header" style={styles.title}>
					{partner ? `${texts.header}\n${texts.headerPartner(partner)}` : texts.header}
				</Text>
				{type === 'pending' && <BookingReference reference={texts.pending} />}
				{type === 'complete' && !!locator && (
					<BookingReference reference={locator} title={texts.locator} />
				)}
				{!!support_number && (
					<Highlighter
						accessibilityRole="link"
						highlightStyle={styles.link}
						onPress={() => contact('contact_support', `tel:${support_number}`)}
						searchWords={[support_number]}
						style={styles.text}
						textToHighlight={texts.support(support_number)}
					/>
				)}
				{!!email && (
					<Text
						accessibilityRole="link"
						onPress={() => contact('contact_support_email', `mailto:${email}`)}
						style={[styles.text, styles.link]}
					>
						{email}
					</Text>
				)}
				<Messages {...params} />
			</View>
			{showBookOtherFlightReminder && (
				<BookOtherFlightReminderLarge direction={showBookOtherFlightReminder} />
			)}
			<Text style={[styles.text, styles.rating]}>
				{`${texts.leaveRating1} `}
				<Text accessibilityRole="link" onPress={rate} style={styles.link}>
					{texts.leaveRating2}
				</Text>
			</Text>
			{hasCreatorProgram && <TikTokBanner />}
			{hotel_promo && <PromoCode {...hotel_promo} />}
		</ScrollView>
	);
}

/**
 * Messages takes the complete route params, because it needs the type as well as the reservation.
 */
type Params = FlightCheckoutRoutes['FlightBookConfirmation'];

/** A tap opens the airline's page about the reservation, if there is one. */
function Messages({ type, reservation }: Params) {
	const styles = getStyles(useTheme());
	// The defaults keep both search words strings, also for a reservation that came without one of
	// these codes.
	const { record_locator = '', reference = '', lookup_url } = reservation;
	// Everything but 'complete' gets the pending messages, so an unfinished booking isn't
	// described as a finished one. Both functions take the reservation and return a list, which is
	// joined with one message per line.
	const messagesOf = type === 'complete' ? confirmationMessages : pendingConfirmationMessages;
	return (
		<Highlighter
			accessibilityRole={lookup_url ? 'link' : undefined}
			highlightStyle={[styles.bold, !!lookup_url && styles.link]}
			onPress={lookup_url ? () => InAppBrowser.open(lookup_url) : undefined}
			searchWords={[record_locator, reference]}
			style={styles.text}
			// One message ends in a phone number, without a full stop.
			textToHighlight={messagesOf(reservation).join('\n')}
		/>
	);
}

function useConfirmationHeader({ srcCode, dstCode }: Params['charges'], leave: () => void) {
	const navigation = useAppNavigation();
	// The leave function is new on each render and changes its target once hotels are loaded. The
	// effect event calls the latest one, so the header needn't be set again for it and never acts
	// on an old target.
	const close = useEffectEvent(leave);
	// A layout effect sets the header before the screen is painted, so the default title and back
	// button don't flash up.
	useLayoutEffect(() => {
		navigation.setOptions({
			// The leave action navigates by itself, so goBackAfter is off. A further step back
			// would close one more screen.
			headerLeft: () => (
				<NavigationBarCloseButton
					_testID={TestIDGenerator.FlightBookConfirmation.button.close}
					action={() => close()}
					goBackAfter={false}
				/>
			),
			headerTitle: () => (
				<FlightDetailsNavigationHeader dstCode={dstCode} srcCode={srcCode} title={texts.title} />
			),
		});
	}, [navigation, srcCode, dstCode]);
}

/** Does nothing on devices without a phone or mail app. */
function contact(tap: string, link: string) {
	// Logged before opening, so a tap counts even where the link then fails to open.
	AnalyticsHelper.addTapButtonEvent(tap, 'FlightBookConfirmation');
	links.open(link).catch(() => {});
}

function rate() {
	AnalyticsHelper.addTapButtonEvent('rate_app', 'FlightBookConfirmation');
	ReviewHelper.openStorePage();
}

/**
 * Where link is combined with text or bold, it comes last. Its medium font therefore replaces the
 * bold one for highlighted codes that open a page, while codes without a page stay bold in the
 * text colour.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.page },
		card: {
			alignItems: 'center',
			backgroundColor: colors.surface,
			borderRadius: Radius.large,
			gap: Space.m,
			marginBottom: Space.m,
			padding: Space.l,
		},
		title: { ...Typography.heading, color: colors.text, textAlign: 'center' },
		text: { ...Typography.body2, color: colors.text, lineHeight: 20, textAlign: 'center' },
		bold: { fontFamily: Fonts.bold },
		link: { color: colors.accent, fontFamily: Fonts.medium },
		rating: { marginVertical: Space.m },
	}),
);
