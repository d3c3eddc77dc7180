/*
 * Lets the user count travellers and pick a cabin class on two tabs, keeping both as a draft in
 * local state. Steps go through changeCount, which applies the limits, while canAdd enables the
 * plus buttons. Only "Done" turns the draft into Passengers and calls onDone. Feature flags decide
 * whether infants and the class tab appear.
 */
import { useState } from 'react';
import { LayoutAnimation, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Config } from '@/core/config/Config';
import { FareClass } from '@/core/passengers/FareClass';
import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '../buttons/Button';
import { Colors, DarkColors } from '../theme/Colors';
import { useTheme } from '../theme/theme';
import { FareClassRow } from './FareClassRow';
import { SheetTabs } from './SheetTabs';
import { TravelerRow } from './TravelerRow';
import { canAdd, changeCount, travelerKinds } from './travelerCounts';

type Tab = 'travelers' | 'class';

export interface TravelersClassSelectionProps {
	/** What the sheet starts from: one adult, unless told otherwise. */
	passengers?: PassengerCounts;
	fareClass?: FareClass;
	initialTab?: Tab;
	/**
	 * The class can be undefined only while class selection is disabled, as "Done" otherwise waits
	 * for one.
	 */
	onDone: (passengers: Passengers, fareClass: FareClass | undefined) => void;
	style?: StyleProp<ViewStyle>;
}

/**
 * The order here is the order of the rows.
 */
const classes = [FareClass.ECONOMY, FareClass.ECONOMY_PLUS, FareClass.BUSINESS, FareClass.FIRST];

/** How many fly, and in which cabin. Nothing is handed back before "Done". */
export function TravelersClassSelection({
	passengers = new Passengers(),
	fareClass,
	initialTab = 'travelers',
	onDone,
	style,
}: TravelersClassSelectionProps) {
	const background = useTheme() === 'dark' ? DarkColors.white : Colors.white;
	const [tab, setTab] = useState(initialTab);
	// The props only seed the state at mount; later changes to them don't reach an open sheet.
	// Steps update from the previous state, so quick presses add up instead of overwriting each
	// other.
	const [counts, setCounts] = useState(() => shownCounts(passengers));
	const [selectedClass, setSelectedClass] = useState(fareClass);

	const { travelers, class: cabin, done } = LocalizedStrings.suggestions.modal;
	const hasClasses = Config.getBooleanValue('isFareClassSelectionEnabled');
	const tabs = [
		{ key: 'travelers' as const, title: travelers },
		...(hasClasses ? [{ key: 'class' as const, title: cabin }] : []),
	];
	// A class passed in as a prop counts as selected. "Done" additionally needs a total above 0.
	const isComplete = !hasClasses || selectedClass !== undefined;

	return (
		<SafeAreaView edges={['bottom']} style={[{ backgroundColor: background }, style]}>
			<View style={styles.content}>
				<SheetTabs
					onSelect={(next) => {
						// Has to come before the state change, because it animates only the next
						// layout: here the sheet's change of height between the tabs.
						LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
						setTab(next);
					}}
					selected={tab}
					tabs={tabs}
				/>
				{tab === 'travelers' &&
					travelerKinds().map(({ kind, label, sublabel }) => (
						<TravelerRow
							key={kind}
							label={label}
							minusButtonEnabled={counts[kind] > (kind === 'adults' ? 1 : 0)}
							onStep={(step) => setCounts((before) => changeCount(before, kind, step))}
							plusButtonEnabled={canAdd(counts)}
							sublabel={sublabel}
							value={counts[kind]}
						/>
					))}
				{tab === 'class' &&
					classes.map((option) => (
						<FareClassRow
							key={option}
							fareClass={option}
							isSelected={option === selectedClass}
							onPress={() => setSelectedClass(option)}
						/>
					))}
			</View>
			<Button
				disabled={!isComplete || Passengers.getTotalPassengersNumber(counts) === 0}
				onPress={() => onDone(toPassengers(counts), selectedClass)}
				style={styles.done}
				text={done}
			/>
		</SafeAreaView>
	);
}

/** Kinds without a counter count as nobody. */
function shownCounts(passengers: PassengerCounts): PassengerCounts {
	// Starts from zeros, so that hidden kinds can't slip into the total or the result. Without
	// infants' support, 1 adult, 1 child and 2 infants become 1, 1, 0 and 0.
	const counts = { adults: 0, children: 0, infantsLap: 0, infantsSeat: 0 };
	for (const { kind } of travelerKinds()) counts[kind] = passengers[kind];
	return counts;
}

/**
 * The state is a plain object, so the class instance is built here; the constructor takes the
 * counts by position, in this order.
 */
const toPassengers = ({ adults, children, infantsLap, infantsSeat }: PassengerCounts) =>
	new Passengers(adults, children, infantsLap, infantsSeat);

const styles = StyleSheet.create({
	content: { paddingBottom: 16, paddingHorizontal: 20, paddingTop: 24 },
	done: { height: 50 },
});
