/*
 * Lets the user choose travellers and, if that is switched on, a cabin class, on two tabs of one
 * sheet. Both choices live in the sheet and survive a change of tab; the caller gets them together
 * with "Done". The kinds of traveller and the rules for each step come from travelerCounts. Two
 * switches decide whether infants and classes are offered at all.
 */
import { useState } from 'react';
import { LayoutAnimation, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSwitch } from '@/contexts/useSwitch';
import { FareClass, FareClassName } from '@/core/passengers/FareClass';
import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '../buttons/Button';
import { asTab } from '../buttons/spokenRoles';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import { AlertHelper } from '../popups/AlertHelper';
import { Sheet, showSheet } from '../popups/Sheet';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '../theme/theme';
import { TravelerRow } from './TravelerRow';
import { canAdd, changeCount, type TravelerKind, travelerKinds } from './travelerCounts';

interface Props {
	/** The initial selection; by default one adult. */
	passengers?: PassengerCounts;
	fareClass?: FareClass;
	initialTab?: 'travelers' | 'class';
	/**
	 * The class is undefined only if none was passed in and the choice of class is switched off.
	 */
	onDone: (passengers: Passengers, fareClass: FareClass | undefined) => void;
}

/** Opens the sheet over the screen; "Done" closes it and then passes the selection on. */
export function showTravelersClassSelection({ onDone, ...choice }: Props) {
	showSheet(
		<TravelersClassSelection
			{...choice}
			onDone={(passengers, fareClass) => {
				// Closes this sheet before the caller continues, so that a popup opened by onDone
				// isn't the one dismissed.
				AlertHelper.dismiss();
				onDone(passengers, fareClass);
			}}
		/>,
	);
}

/**
 * Shown in this order.
 */
const classes = [FareClass.ECONOMY, FareClass.ECONOMY_PLUS, FareClass.BUSINESS, FareClass.FIRST];

/** Selects the travellers and the cabin class. Changes apply with "Done". */
export function TravelersClassSelection({
	passengers,
	fareClass,
	initialTab = 'travelers',
	onDone,
}: Props) {
	const styles = getStyles(useTheme());
	const kinds = travelerKinds(useSwitch('isInfantsSupportEnabled'));
	const [tab, setTab] = useState(initialTab);
	// The function runs only for the first render, so later changes to the props don't overwrite
	// what the user has selected.
	const [counts, setCounts] = useState(() => shownCounts(passengers ?? new Passengers(), kinds));
	const [selectedClass, setSelectedClass] = useState(fareClass);

	const { travelers, class: cabin, done } = LocalizedStrings.suggestions.modal;
	const hasClasses = useSwitch('isFareClassSelectionEnabled');
	// `as const` keeps the keys as the two names of tabs; as plain strings they wouldn't be
	// accepted by openTab.
	const tabs = [
		{ key: 'travelers' as const, title: travelers },
		...(hasClasses ? [{ key: 'class' as const, title: cabin }] : []),
	];
	const openTab = (next: typeof tab) => {
		// Has to come before setTab, because it animates the next change of layout.
		LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
		setTab(next);
	};
	// With classes switched on, "Done" waits until one is selected. It also stays disabled while
	// nobody travels, for example when the selection held only infants and infants are switched
	// off.
	const isComplete = !hasClasses || selectedClass !== undefined;

	// The plus buttons share one condition, a total below nine. The limits of a single kind, eight
	// of it and one infant on a lap for each adult, are kept by changeCount. The minus button
	// stops at one adult and at zero for the others.
	return (
		<Sheet
			foot={
				<Button
					disabled={!isComplete || Passengers.getTotalPassengersNumber(counts) === 0}
					onPress={() => onDone(toPassengers(counts), selectedClass)}
					style={styles.done}
					text={done}
				/>
			}
			header={
				<View role="tablist" style={styles.tabs}>
					{tabs.map(({ key, title }) => (
						<Pressable
							{...asTab}
							key={key}
							aria-selected={key === tab}
							disabled={key === tab}
							hitSlop={8}
							onPress={() => openTab(key)}
						>
							<Text style={[styles.tab, key === tab && styles.selected]}>{title}</Text>
						</Pressable>
					))}
				</View>
			}
		>
			{tab === 'travelers' ? (
				<View style={styles.rows}>
					{kinds.map(({ kind, label, sublabel }) => (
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
				</View>
			) : (
				<View role="radiogroup" style={styles.rows}>
					{classes.map((option) => (
						<Pressable
							key={option}
							aria-checked={option === selectedClass}
							onPress={() => setSelectedClass(option)}
							role="radio"
							style={({ pressed }) => [styles.class, pressed && styles.pressed]}
						>
							<Text style={[styles.className, option === selectedClass && styles.selected]}>
								{FareClassName(option)}
							</Text>
							{option === selectedClass && <Picture size={18} source={Images.filters.checkmark} />}
						</Pressable>
					))}
				</View>
			)}
		</Sheet>
	);
}

/** Counts only the kinds that have a counter. */
function shownCounts(passengers: PassengerCounts, kinds: TravelerKind[]): PassengerCounts {
	// Kinds without a row stay at zero. Otherwise they would use up places in the total while the
	// user could neither see nor remove them: with infants switched off, 2 adults and 1 infant
	// become 2 adults.
	const counts = { adults: 0, children: 0, infantsLap: 0, infantsSeat: 0 };
	for (const { kind } of kinds) counts[kind] = passengers[kind];
	return counts;
}

/**
 * The steps produce plain objects, but onDone promises Passengers. The arguments are all numbers,
 * so a wrong order, such as swapping the two kinds of infants, would still compile.
 */
const toPassengers = ({ adults, children, infantsLap, infantsSeat }: PassengerCounts) =>
	new Passengers(adults, children, infantsLap, infantsSeat);

/**
 * The tabs and the class names share `selected`, which has to stay last in their style lists to
 * override the colour. The classes are as high as the rows of travellers, 56 at least.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		tabs: { flexDirection: 'row', gap: 24, padding: Space.l, paddingBottom: Space.m },
		tab: { color: colors.mutedText, fontFamily: Fonts.bold, fontSize: 24 },
		selected: { color: colors.accent },
		rows: { paddingBottom: Space.m, paddingHorizontal: Space.l },
		class: { alignItems: 'center', flexDirection: 'row', minHeight: 56 },
		className: { ...Typography.heading, color: colors.text, flex: 1 },
		pressed: { opacity: 0.75 },
		done: { height: 50 },
	}),
);
