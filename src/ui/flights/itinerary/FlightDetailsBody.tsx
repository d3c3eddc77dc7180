import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView } from 'react-native';
import { StyleHelper } from '../../text/StyleHelper';
import { Colors } from '../../theme/Colors';
import { DarkColors } from '../../theme/DarkColors';
import { useTheme } from '../../theme/useTheme';
import { Itinerary, type ItineraryProps } from './Itinerary';

interface Props extends ItineraryProps {
	headerComponent?: ReactNode;
	footerComponent?: ReactNode;
}

/** An itinerary that fills a screen or a column. */
export function FlightDetailsBody({ headerComponent, footerComponent, ...itinerary }: Props) {
	const background = useTheme() === 'dark' ? DarkColors.background : Colors.background;
	const list = useRef<ScrollView>(null);
	useEffect(() => list.current?.flashScrollIndicators(), []);

	// A fresh reply has new records of the same trip; nobody reading it wants to be thrown back.
	const shownTrip = itinerary.trip.getFlightCode();
	const lastTrip = useRef(shownTrip);
	useEffect(() => {
		if (lastTrip.current === shownTrip) return;
		lastTrip.current = shownTrip;
		list.current?.scrollTo({ y: 0, animated: false });
	}, [shownTrip]);

	return (
		<ScrollView
			indicatorStyle={StyleHelper.indicatorStyle}
			ref={list}
			style={[StyleHelper.flex1, { backgroundColor: background }]}
		>
			{headerComponent}
			<Itinerary {...itinerary} />
			{footerComponent}
		</ScrollView>
	);
}
