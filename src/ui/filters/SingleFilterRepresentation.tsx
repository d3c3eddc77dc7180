import { StyleSheet, Text } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { AnimatedTouchableOpacity } from '../buttons/AnimatedTouchableOpacity';
import { chosen } from '../buttons/chosen';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import { Colors, DarkColors } from '../theme/Colors';
import { Fonts, themedStyle, useTheme } from '../theme/theme';
import { ChangedBadge } from './ChangedBadge';

export interface FilterChip<Key extends string> {
	key: Key | typeof AllFiltersItem.key;
	text: string;
	/** A filter of this kind is in force. */
	isSelected: boolean;
	disabled?: boolean;
}

/** The first chip of every bar: it opens all filters. */
export const AllFiltersItem = { key: 'all', text: 'all', isSelected: false } as const;

interface Props<Key extends string> {
	item: FilterChip<Key>;
	onPress: (key: Key) => void;
	onAllFiltersSelect: () => void;
}

/** One chip of the filters bar above a list of results. */
export function SingleFilterRepresentation<Key extends string>({
	item: { key, text, isSelected, disabled = false },
	onPress,
	onAllFiltersSelect,
}: Props<Key>) {
	const theme = useTheme();
	const styles = getStyles(theme);
	if (key === AllFiltersItem.key) {
		return (
			<AnimatedTouchableOpacity
				accessibilityLabel={LocalizedStrings.filters.title}
				disabled={disabled}
				onPress={onAllFiltersSelect}
				style={styles.chip}
				testID={chipID(key, isSelected, disabled)}
				{...chosen(isSelected)}
			>
				<Picture
					size={18}
					source={Images.navigation.filters}
					style={styles.icon}
					tint={styles.text.color}
				/>
				{isSelected && <ChangedBadge />}
			</AnimatedTouchableOpacity>
		);
	}
	return (
		<AnimatedTouchableOpacity
			disabled={disabled}
			onPress={() => onPress(key)}
			style={[styles.chip, disabled ? styles.disabled : isSelected && styles.selected]}
			testID={chipID(key, isSelected, disabled)}
			{...chosen(isSelected)}
		>
			<Text numberOfLines={1} style={styles.text}>
				{text}
			</Text>
		</AnimatedTouchableOpacity>
	);
}

const chipID = (key: string, isSelected: boolean, disabled: boolean) =>
	`filter-${key}-${isSelected ? 'selected' : 'unselected'}${disabled ? '-disabled' : ''}`;

const palette = {
	light: {
		text: Colors.greyishBrown,
		fill: Colors.white,
		border: Colors.whiteSix,
		selectedFill: 'rgb(219, 226, 231)',
		selectedBorder: 'rgb(106, 132, 201)',
	},
	dark: {
		text: DarkColors.greyishBrownSeven,
		fill: DarkColors.white,
		border: DarkColors.placeholder,
		selectedFill: '#333033',
		selectedBorder: '#2c2c2c',
	},
};

const getStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		chip: {
			alignItems: 'center',
			backgroundColor: colors.fill,
			borderColor: colors.border,
			borderRadius: 4,
			borderWidth: 1,
			justifyContent: 'center',
			marginLeft: 10,
			marginVertical: 8,
			minHeight: 44,
		},
		selected: { backgroundColor: colors.selectedFill, borderColor: colors.selectedBorder },
		disabled: { opacity: 0.4 },
		icon: { marginHorizontal: 15 },
		text: {
			color: colors.text,
			fontFamily: Fonts.medium,
			fontSize: 14,
			paddingHorizontal: 16,
			paddingVertical: 10,
		},
	}),
);
