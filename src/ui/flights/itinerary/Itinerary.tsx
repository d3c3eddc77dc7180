/*
 * Lays out a whole itinerary, either as a single direction or as departing and returning flights
 * one below the other. The trip passed in is the returning one for a round trip, and it supplies
 * the departing one itself. Options common to both directions are forwarded untouched, while each
 * gets its own booking button. A second component puts the same content in a scroll view with an
 * optional header and footer.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useUserCurrencyContext } from '@/contexts/session';
import type { FareClass } from '@/core/passengers/FareClass';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import { convertPrice } from '@/core/prices/convertPrice';
import type { Trip } from '@/core/trip/Trip';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { StyleHelper } from '../../theme/Style';
import { Roles, useTheme } from '../../theme/theme';
import { DashedLine } from '../DashedLine';
import { FlightDetail } from './FlightDetail';

interface ItineraryProps {
	/** For a round trip the return trip, which knows its departing one. */
	trip: Trip;
	passengers: PassengerCounts;
	fareClass: FareClass;
	/** Keeps all flights expanded. */
	disableSectionToggle?: boolean;
	/** For tickets that are booked separately. */
	onBookDeparting?: () => void;
	onBookReturning?: () => void;
}

/** The departing and the returning flights, for a parent that scrolls. */
export function Itinerary({ trip, onBookDeparting, onBookReturning, ...shared }: ItineraryProps) {
	const { currency_rate, currency_code } = useUserCurrencyContext();
	const { bookDeparting, bookReturning } = LocalizedStrings.flights;
	const departTrip = trip.getDepartTrip();

	// Without a callback this gives undefined, and FlightDetail then shows no button. Otherwise
	// the one-way price of that direction is converted from dollars to the user's currency and
	// placed in the localised title, so each button names the price of its own ticket.
	const bookButton = (way: Trip, title: (price: string) => string, onPress?: () => void) =>
		onPress && {
			title: title(convertPrice(way.getOneWayPriceInDollars(), {}, currency_rate, currency_code)),
			onPress,
		};
	// With no departing trip there is one direction only, shown without a booking button.
	if (!departTrip) return <FlightDetail {...shared} trip={trip} />;
	// The dashed line is passed as a child of the departing flights, so it disappears with them
	// when they are collapsed.
	return (
		<View>
			<FlightDetail
				{...shared}
				bookButton={bookButton(departTrip, bookDeparting, onBookDeparting)}
				trip={departTrip}
			>
				<View style={styles.perforation}>
					<DashedLine />
				</View>
			</FlightDetail>
			<FlightDetail
				{...shared}
				bookButton={bookButton(trip, bookReturning, onBookReturning)}
				trip={trip}
			/>
		</View>
	);
}

interface FlightDetailsBodyProps extends ItineraryProps {
	headerComponent?: ReactNode;
	footerComponent?: ReactNode;
}

/** An itinerary that fills a screen or a column. */
export function FlightDetailsBody({
	headerComponent,
	footerComponent,
	...itinerary
}: FlightDetailsBodyProps) {
	const { page } = Roles[useTheme()];
	const list = useRef<ScrollView>(null);
	// Runs once after mounting, to hint that the content scrolls.
	useEffect(() => list.current?.flashScrollIndicators(), []);
	return (
		<ScrollView
			contentContainerStyle={styles.content}
			indicatorStyle={StyleHelper.indicatorStyle}
			ref={list}
			style={[StyleHelper.flex1, { backgroundColor: page }]}
		>
			{headerComponent}
			<Itinerary {...itinerary} />
			{footerComponent}
		</ScrollView>
	);
}

const styles = StyleSheet.create({
	perforation: { flexDirection: 'row' },
	/** Limits the width on wide screens. */
	content: { alignSelf: 'center', maxWidth: 700, width: '100%' },
});
