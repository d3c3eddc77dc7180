import { Fragment, useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import {
	type StyleProp,
	StyleSheet,
	Text,
	type TextStyle,
	View,
	type ViewStyle,
} from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/theme';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** The groups of digits in a countdown. Without days, the hours go beyond 24. */
export function timeComponents(secondsLeft: number, hasDays: boolean) {
	const seconds = Math.max(0, secondsLeft);
	return {
		days: hasDays && seconds >= DAY ? twoDigits(seconds / DAY) : undefined,
		hours: twoDigits((hasDays ? seconds % DAY : seconds) / HOUR),
		minutes: twoDigits((seconds % HOUR) / MINUTE),
		seconds: twoDigits(seconds % MINUTE),
	};
}

/** Reads a value each second, and renders again only when it has changed. */
export const useEverySecond = <Value extends string | number>(read: () => Value) =>
	useSyncExternalStore(tick, read);

function tick(read: () => void) {
	const timer = setInterval(read, 1000);
	return () => clearInterval(timer);
}

const secondsUntil = (timestamp: number) => (timestamp - Date.now()) / 1000;

/**
 * Counts down to a time, once a second while `isTicking`, and calls `onZero` at the end. It doesn't
 * start again for a later time: mount a new view for another countdown.
 */
function useSecondsLeft(endTimestamp: number, isTicking: boolean, onZero?: () => void) {
	const [secondsLeft, setSecondsLeft] = useState(() => secondsUntil(endTimestamp));
	const isOver = useRef(false);
	const announceZero = useEffectEvent(() => onZero?.());

	useEffect(() => {
		const update = () => {
			const left = secondsUntil(endTimestamp);
			setSecondsLeft(left);
			if (left > 0) return;
			clearInterval(timer);
			isOver.current = true;
			announceZero();
		};
		const timer = isTicking && !isOver.current ? setInterval(update, 1000) : undefined;
		update();
		return () => clearInterval(timer);
	}, [endTimestamp, isTicking]);

	return secondsLeft;
}

interface Props {
	/** In milliseconds since the epoch. */
	endTimestamp: number;
	showDays?: boolean;
	showSeconds?: boolean;
	labelsPosition?: 'none' | 'top' | 'bottom';
	autoupdating?: boolean;
	/** Called when no time is left, and again when a new `endTimestamp` has already passed. */
	onZero?: () => void;
	style?: StyleProp<ViewStyle>;
	textStyle?: StyleProp<TextStyle>;
	labelStyle?: StyleProp<TextStyle>;
	separatorStyle?: StyleProp<TextStyle>;
}

/** The time left until `endTimestamp`: 01:02:03:04. */
export function Countdown({
	endTimestamp,
	showDays = true,
	showSeconds = true,
	labelsPosition = 'none',
	autoupdating = true,
	onZero,
	style,
	textStyle,
	labelStyle,
	separatorStyle,
}: Props) {
	const left = timeComponents(useSecondsLeft(endTimestamp, autoupdating, onZero), showDays);
	const names = LocalizedStrings.flights.booking.confirmation.promo;
	const groups = [
		{ name: names.days, value: left.days },
		{ name: names.hours, value: left.hours },
		{ name: names.minutes, value: left.minutes },
		{ name: names.seconds, value: showSeconds ? left.seconds : undefined },
	].filter(({ value }) => value !== undefined);

	return (
		<View role="timer" style={[styles.row, labelsPosition === 'top' && styles.numbersLast, style]}>
			{groups.map(({ name, value }, position) => (
				<Fragment key={name}>
					{position > 0 && (
						<Text {...limited} style={[styles.separator, separatorStyle]}>
							:
						</Text>
					)}
					<View style={labelsPosition === 'top' && styles.labelsFirst}>
						<Text {...limited} style={[styles.number, textStyle]}>
							{value}
						</Text>
						{labelsPosition !== 'none' && (
							<Text {...limited} style={[styles.label, labelStyle]}>
								{name}
							</Text>
						)}
					</View>
				</Fragment>
			))}
		</View>
	);
}

/** Larger digits would run over the edge of the screen. */
const limited = { maxFontSizeMultiplier: 1.3 };

const styles = StyleSheet.create({
	row: { flexDirection: 'row', justifyContent: 'center' },
	// The separators align with the numbers, not with their labels.
	numbersLast: { alignItems: 'flex-end' },
	labelsFirst: { flexDirection: 'column-reverse' },
	number: {
		color: Colors.black,
		fontFamily: Fonts.medium,
		fontSize: 16,
		minWidth: 45,
		textAlign: 'center',
	},
	label: {
		color: 'rgb(144, 158, 170)',
		fontFamily: Fonts.medium,
		fontSize: 7,
		textAlign: 'center',
		textTransform: 'uppercase',
	},
	separator: { color: Colors.black, fontFamily: Fonts.light, fontSize: 16 },
});
