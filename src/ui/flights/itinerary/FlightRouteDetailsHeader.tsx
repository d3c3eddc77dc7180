/*
 * Summarises one direction of a trip in a pressable header: the route, the departure date and a
 * line of facts that ends with the kind of fare. The parent owns the expanded state; this
 * component only calls back on a press and turns its chevron to match. Without a callback there is
 * no chevron and no expanded state is announced.
 */
import { useState } from 'react';
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSwitch } from '@/contexts/useSwitch';
import { DateFormatter } from '@/core/dates/DateFormatter';
import type { FareClass } from '@/core/passengers/FareClass';
import { FareClassName } from '@/core/passengers/FareClass';
import { getDurationLabel } from '@/core/trip/flightFacts';
import type { Trip } from '@/core/trip/Trip';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { buttonIf } from '../../buttons/buttonIf';
import { Images } from '../../images/Images';
import { Picture } from '../../images/Picture';
import { onUILayer } from '../../motion/onUILayer';
import { Fonts, Roles, themedStyle, useTheme } from '../../theme/theme';
import { noticeColors } from './SegmentMark';

interface Props {
	trip: Trip;
	fareClass: FareClass;
	numberOfTravelers: number;
	isExpanded: boolean;
	/** Expands or collapses the flights below; without it they stay expanded. */
	onPress?: () => void;
}

/**
 * In milliseconds.
 */
const ANIMATION_DURATION = 250;

/** Route, times and travellers of one direction of a trip. */
export function FlightRouteDetailsHeader({
	trip,
	fareClass,
	numberOfTravelers,
	isExpanded,
	onPress,
}: Props) {
	const styles = getStyles(useTheme());
	const hasClasses = useSwitch('isFareClassSelectionEnabled');
	// 0 stands for expanded and 1 for collapsed. The state initialiser creates the value once, so
	// it survives renders and later changes of `isExpanded` don't reset it.
	const [folding] = useState(() => new Animated.Value(isExpanded ? 0 : 1));
	const toggle = () => {
		onPress?.();
		// `isExpanded` is still the value of this render, from before the parent's update. The
		// target is therefore the opposite state: a press while expanded animates to 1, collapsed.
		const toValue = isExpanded ? 1 : 0;
		Animated.timing(folding, { toValue, duration: ANIMATION_DURATION, ...onUILayer }).start();
	};
	// The chevron is unturned while expanded and upside down when collapsed; halfway, at 0.5, it
	// stands at 90 degrees.
	const rotate = folding.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
	return (
		<Pressable
			{...buttonIf(!!onPress)}
			aria-expanded={onPress && isExpanded}
			onPress={toggle}
			style={({ pressed }) => [styles.header, pressed && styles.pressed]}
		>
			<View style={styles.routeRow}>
				<Text style={styles.route}>{`${trip.getSrcCityName()} - ${trip.getDstCityName()}`}</Text>
				{onPress && (
					<Animated.View style={[styles.chevron, { transform: [{ rotate }] }]}>
						<Picture size={18} source={Images.rewards.chartChevronDown} />
					</Animated.View>
				)}
			</View>
			<Text style={styles.date}>
				{DateFormatter.flightDetailsDepartureDate(trip.getDepartureDate())}
			</Text>
			<Text style={styles.facts}>
				{factsOf(trip, numberOfTravelers, hasClasses ? fareClass : undefined)}
				<FareKind trip={trip} />
			</Text>
		</Pressable>
	);
}

/**
 * Joins the facts with bars and drops the empty ones first, so a missing fare class leaves no
 * trailing separator. The caller passes the class only when its switch is on.
 */
function factsOf(trip: Trip, numberOfTravelers: number, fareClass?: FareClass) {
	const { numberOfStops, numberOfTravelers: travelers } = LocalizedStrings.flights;
	return [
		// Some replies have no duration: calculate it from the times.
		trip.getFormattedDuration() || getDurationLabel(trip.getDepartureDate(), trip.getArrivalDate()),
		numberOfStops(trip.getNumStops()),
		travelers(numberOfTravelers),
		fareClass && FareClassName(fareClass),
	]
		.filter(Boolean)
		.join(' | ');
}

/**
 * Adds its own leading bar, since the coloured name can't be part of the joined string. As a Text
 * nested in the facts' Text it flows and wraps in the same line.
 */
function FareKind({ trip }: { trip: Trip }) {
	const colors = noticeColors[useTheme()];
	const { hiddenCity, selfTransfer } = LocalizedStrings.flights;
	const type = trip.getType();
	// A standard fare adds nothing, not even the bar. Any type other than this and `hiddenCity` is
	// labelled as a self transfer.
	if (type === 'standard') return null;
	const isHiddenCity = type === 'hiddenCity';
	const color = isHiddenCity ? colors.warning : colors.selfTransfer;
	return (
		<Text>
			{' | '}
			<Text style={[kind.text, { color }]}>{isHiddenCity ? hiddenCity : selfTransfer}</Text>
		</Text>
	);
}

const kind = StyleSheet.create({ text: { fontFamily: Fonts.medium } });

/**
 * The chevron is 18 wide and sits at the row's right edge, so at least 12 stays free between it
 * and the route.
 */
const CHEVRON_ROOM = 30;

/**
 * The chevron's `top` of 3 centres it on the first line of the route: (24 - 18) / 2.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		header: {
			alignItems: 'center',
			borderBottomColor: colors.line,
			borderBottomWidth: 1,
			gap: 6,
			paddingHorizontal: 20,
			paddingVertical: 18,
		},
		pressed: { opacity: 0.75 },
		/** Equal padding on both sides keeps the route centred. */
		routeRow: { paddingHorizontal: CHEVRON_ROOM },
		route: {
			color: colors.text,
			fontFamily: Fonts.bold,
			fontSize: 18,
			lineHeight: 24,
			textAlign: 'center',
		},
		chevron: { position: 'absolute', right: 0, top: 3 },
		date: { color: colors.text, fontFamily: Fonts.light, fontSize: 14, lineHeight: 19 },
		facts: {
			color: colors.mutedText,
			fontFamily: Fonts.light,
			fontSize: 13,
			lineHeight: 19,
			textAlign: 'center',
		},
	}),
);
