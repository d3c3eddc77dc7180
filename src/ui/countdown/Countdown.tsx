import { Fragment } from 'react';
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
import { timeComponents } from './timeComponents';
import { useSecondsLeft } from './useSecondsLeft';

interface Props {
	/** In milliseconds since the epoch. */
	endTimestamp: number;
	showDays?: boolean;
	showSeconds?: boolean;
	labelsPosition?: 'none' | 'top' | 'bottom';
	autoupdating?: boolean;
	/** Runs when no time is left; again when another `endTimestamp` has passed already. */
	onZero?: () => void;
	style?: StyleProp<ViewStyle>;
	textStyle?: StyleProp<TextStyle>;
	labelStyle?: StyleProp<TextStyle>;
	separatorStyle?: StyleProp<TextStyle>;
}

/** The time left until a moment: 01:02:03:04. */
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
					{position > 0 && <Text style={[styles.separator, separatorStyle]}>:</Text>}
					<View style={labelsPosition === 'top' && styles.labelsFirst}>
						<Text style={[styles.number, textStyle]}>{value}</Text>
						{labelsPosition !== 'none' && <Text style={[styles.label, labelStyle]}>{name}</Text>}
					</View>
				</Fragment>
			))}
		</View>
	);
}

const styles = StyleSheet.create({
	row: { flexDirection: 'row', justifyContent: 'center' },
	// The separators stand beside the numbers.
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
