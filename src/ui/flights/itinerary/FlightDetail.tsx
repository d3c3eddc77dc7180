/*
 * Shows a header for one direction and, while expanded, a cell for each segment with any layover
 * between them. The expanded state lives here: the header only reports a press and receives the
 * new state back. Each instance has its own state, so the two directions of a round trip fold
 * independently.
 */
import { Fragment, type ReactNode, useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { useSwitch } from '@/contexts/useSwitch';
import type { FareClass } from '@/core/passengers/FareClass';
import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import type { Trip } from '@/core/trip/Trip';
import { Button } from '../../buttons/Button';
import { Roles, useTheme } from '../../theme/theme';
import { FlightCell } from './FlightCell';
import { FlightRouteDetailsHeader } from './FlightRouteDetailsHeader';
import { LayoverCell, LayoverCellNew } from './LayoverCell';
import { layoverAfter } from './layoverAfter';

interface Props {
	trip: Trip;
	passengers: PassengerCounts;
	fareClass: FareClass;
	/** Keeps the flights expanded. */
	disableSectionToggle?: boolean;
	/** Books only this direction. */
	bookButton?: { title: string; onPress: () => void };
	/** Shown below the flights while they are expanded. */
	children?: ReactNode;
}

/** One direction of an itinerary: its flights and the stops between them. */
export function FlightDetail({
	trip,
	passengers,
	fareClass,
	disableSectionToggle,
	bookButton,
	children,
}: Props) {
	const { surface } = Roles[useTheme()];
	const [isExpanded, setExpanded] = useState(true);
	const toggle = () => {
		// Has to come before the state change, because it animates the layout update that follows.
		LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
		setExpanded(!isExpanded);
	};
	// Both variants take the same `layover` prop, so the switch only changes the component and
	// nothing in the list below.
	const Layover = useSwitch('isSelfTransferLayoverUiEnabled') ? LayoverCellNew : LayoverCell;
	// The booking button goes below this flight, not below the last segment, which may be one the
	// traveller skips. With 2 actual flights out of 3 segments it appears at index 1. A count of 0
	// gives -1, which matches no segment, so there is no button.
	const lastIndex = trip.getNumActualFlights() - 1;
	return (
		<View style={{ backgroundColor: surface }}>
			<FlightRouteDetailsHeader
				fareClass={fareClass}
				isExpanded={isExpanded}
				numberOfTravelers={Passengers.getTotalPassengersNumber(passengers)}
				onPress={disableSectionToggle ? undefined : toggle}
				trip={trip}
			/>
			{isExpanded &&
				trip.getSegments().map(({ departure }, index) => {
					// Falsy when nothing is to be shown after this flight. The surrounding
					// fragment is keyed by departure time, so two segments of a trip must not
					// share one.
					const layover = layoverAfter(trip, index);
					return (
						<Fragment key={departure.time}>
							<FlightCell index={index} trip={trip}>
								{index === lastIndex && bookButton && (
									<Button
										onPress={bookButton.onPress}
										style={styles.button}
										text={bookButton.title}
									/>
								)}
							</FlightCell>
							{layover && <Layover layover={layover} />}
						</Fragment>
					);
				})}
			{isExpanded && children}
		</View>
	);
}

const styles = StyleSheet.create({ button: { borderRadius: 8, minHeight: 46 } });
