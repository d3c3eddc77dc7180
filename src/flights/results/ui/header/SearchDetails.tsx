import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Config } from '@/core/config/Config';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { type FareClass, FareClassName } from '@/core/passengers/FareClass';
import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { Fonts } from '@/ui/theme/theme';

export interface SearchDetailsProps {
	/** "YYYY-MM-DD", as `returnDate`. */
	departureDate: string;
	returnDate?: string;
	passengers: PassengerCounts;
	fareClass?: FareClass;
	onChangeDates: () => void;
	onChangePassengers: () => void;
	onChangeFareClass: () => void;
}

const { label, image } = TestIDGenerator.Flights.navigation;

/** Dates, travellers and cabin, in a small line. */
export function SearchDetails({
	departureDate,
	returnDate,
	passengers,
	fareClass,
	onChangeDates,
	onChangePassengers,
	onChangeFareClass,
}: SearchDetailsProps) {
	const travellers = Passengers.getTotalPassengersNumber(passengers);
	return (
		<View style={styles.row}>
			<Detail onPress={onChangeDates} testID={label.date}>
				{DateFormatter.suggestionsFormat(departureDate, returnDate)}
			</Detail>
			<View style={styles.divider} />
			<Detail
				icon={
					<Picture
						size={12}
						source={Images.suggestions.user}
						testID={returnDate ? image.roundTrip : image.oneWay}
						tint={Colors.white}
					/>
				}
				label={LocalizedStrings.suggestions.travelers(travellers)}
				onPress={onChangePassengers}
			>
				{travellers}
			</Detail>
			{fareClass && Config.getBooleanValue('isFareClassSelectionEnabled') && (
				<>
					<View style={styles.divider} />
					<Detail
						icon={<Picture size={12} source={Images.suggestions.seat} tint={Colors.white} />}
						label={FareClassName(fareClass)}
						mayShrink
						onPress={onChangeFareClass}
					>
						{!DeviceProfile.isNarrow && FareClassName(fareClass)}
					</Detail>
				</>
			)}
		</View>
	);
}

interface DetailProps {
	icon?: ReactNode;
	label?: string;
	onPress: () => void;
	testID?: string;
	mayShrink?: boolean;
	children: ReactNode;
}

function Detail({ icon, label: name, onPress, testID, mayShrink, children }: DetailProps) {
	return (
		<Pressable
			accessibilityLabel={name}
			accessibilityRole="button"
			hitSlop={{ bottom: 8, left: 4, right: 4 }}
			onPress={onPress}
			style={({ pressed }) => [
				styles.detail,
				mayShrink && styles.shrinking,
				pressed && styles.pressed,
			]}
			testID={testID}
		>
			{icon}
			<Text maxFontSizeMultiplier={1.3} numberOfLines={1} style={styles.text}>
				{children}
			</Text>
		</Pressable>
	);
}

const styles = StyleSheet.create({
	row: { alignItems: 'center', flexDirection: 'row', gap: 6 },
	detail: {
		alignItems: 'center',
		flexDirection: 'row',
		gap: 4,
		paddingBottom: 8,
		paddingTop: 2,
	},
	shrinking: { flexShrink: 1 },
	divider: { backgroundColor: Colors.white30, height: 12, marginBottom: 6, width: 1 },
	text: {
		color: Colors.white,
		flexShrink: 1,
		fontFamily: Fonts.light,
		fontSize: 13,
		lineHeight: 17,
	},
	pressed: { opacity: 0.6 },
});
