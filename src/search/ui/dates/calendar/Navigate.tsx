import { Pressable, StyleSheet, View } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';

interface Props {
	direction: 'left' | 'right';
	/** What a screen reader says. */
	label: string;
	/** At either end of the calendar the arrow goes. */
	enabled: boolean;
	onPress: () => void;
	testID: string;
}

const { leftArrow, rightArrow } = Images.datePicker;

/** An arrow beside the month: at the edge of a phone, next to the month's name on a tablet. */
export function Navigate({ direction, label, enabled, onPress, testID }: Props) {
	const isAtStart = (direction === 'left') !== DeviceProfile.isPad;
	return (
		<View style={[styles.side, { alignItems: isAtStart ? 'flex-start' : 'flex-end' }]}>
			{enabled && (
				<Pressable
					accessibilityLabel={label}
					accessibilityRole="button"
					onPress={onPress}
					style={({ pressed }) => [styles.button, pressed && styles.pressed]}
					testID={testID}
				>
					<Picture size={14} source={direction === 'left' ? leftArrow : rightArrow} />
				</Pressable>
			)}
		</View>
	);
}

const styles = StyleSheet.create({
	side: { flex: 1 },
	button: { alignItems: 'center', height: 44, justifyContent: 'center', width: 56 },
	pressed: { opacity: 0.4 },
});
