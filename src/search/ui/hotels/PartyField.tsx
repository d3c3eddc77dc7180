/*
 * Draws the room and guest counts as a single button with a thin divider between them. It holds no
 * state: the counts come in as props, and a press is passed on to the owner.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { useTheme } from '@/ui/theme/theme';
import { formIconTint, getFormStyles } from '../form/getFormStyles';

type Props = { rooms: number; guests: number; onPress: () => void };

const { numberOfRooms, numberOfGuests } = LocalizedStrings.hotel;

/** How many rooms for how many guests: one sheet changes both. */
export function PartyField({ rooms, guests, onPress }: Props) {
	// The theme is used twice: to choose the shared form styles and as the key of the icon tint.
	const theme = useTheme();
	const formStyles = getFormStyles(theme);
	const tint = formIconTint[theme];
	// The list of styles runs from general to specific. `styles.field` overrides the wider padding
	// of `formStyles.field`, and the pressed or hovered background is laid on top.
	return (
		<Pressable
			accessibilityRole="button"
			onPress={onPress}
			style={({ pressed, hovered }) => [
				formStyles.box,
				formStyles.field,
				styles.field,
				(pressed || hovered) && formStyles.touched,
			]}
		>
			<View
				accessibilityLabel={numberOfRooms(rooms)}
				accessibilityRole="image"
				style={styles.count}
			>
				<Picture size={18} source={Images.hotels.details.roomIcon} tint={tint} />
				<Text style={formStyles.text}>{rooms}</Text>
			</View>
			<View style={formStyles.divider} />
			<View
				accessibilityLabel={numberOfGuests(guests)}
				accessibilityRole="image"
				style={styles.count}
			>
				<Picture size={18} source={Images.suggestions.user} tint={tint} />
				<Text style={formStyles.text}>{guests}</Text>
			</View>
		</Pressable>
	);
}

/**
 * A basis of 0 makes the width depend on the share of the row and not on the digits, so going from
 * 9 to 10 guests doesn't move the neighbouring field.
 */
const styles = StyleSheet.create({
	field: { flexBasis: 0, justifyContent: 'space-evenly', paddingHorizontal: 4 },
	count: { alignItems: 'center', flexDirection: 'row', gap: 6 },
});
