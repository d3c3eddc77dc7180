/*
 * Draws one chip of a filter bar and routes its press. The key selects one of two forms: the chip
 * for all filters shows an icon and calls `onAllFiltersSelect`, while the others show their text
 * and hand their key to `onPress`. Selection comes from the caller in `isSelected`, which on the
 * icon chip brings up an animated badge.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { AnimatedTouchableOpacity } from '../buttons/AnimatedTouchableOpacity';
import { chosen } from '../buttons/chosen';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import { onUILayer } from '../motion/onUILayer';
import { Colors } from '../theme/Colors';
import { Radius, Roles, Typography, themedStyle, useTheme } from '../theme/theme';

export interface FilterChip<Key extends string> {
	/**
	 * `all` is reserved: a filter with that key would be drawn as the icon chip and never reach
	 * `onPress`.
	 */
	key: Key | typeof AllFiltersItem.key;
	text: string;
	/** A filter of this kind is active. */
	isSelected: boolean;
	disabled?: boolean;
}

/** The first chip of every bar: opens all filters. */
export const AllFiltersItem = { key: 'all', text: 'all', isSelected: false } as const;

interface Props<Key extends string> {
	item: FilterChip<Key>;
	onPress: (key: Key) => void;
	onAllFiltersSelect: () => void;
}

/** One chip of the filter bar above a list of results. */
export function SingleFilterRepresentation<Key extends string>({
	item: { key, text, isSelected, disabled = false },
	onPress,
	onAllFiltersSelect,
}: Props<Key>) {
	const styles = getStyles(useTheme());
	// The item's `text` isn't drawn in this form, so the label supplies the words for screen
	// readers.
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
	// Disabled wins over selected: a chip that is both is dimmed and gets no selected fill, though
	// its test ID still says selected.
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

/**
 * For example `filter-stops-unselected`, or `filter-airlines-selected-disabled`. Tests look chips
 * up by these strings, so a change here breaks them.
 */
const chipID = (key: string, isSelected: boolean, disabled: boolean) =>
	`filter-${key}-${isSelected ? 'selected' : 'unselected'}${disabled ? '-disabled' : ''}`;

/** The dot in a chip's corner: a filter differs from its default. */
function ChangedBadge() {
	const styles = getStyles(useTheme());
	// The initialiser runs once per mount, so later renders keep the same value and the dot
	// doesn't fall back to zero size.
	const [scale] = useState(() => new Animated.Value(0));
	// Runs on mount, since `scale` never changes. The badge is unmounted while its chip is
	// unselected, so it springs in again each time filters become modified.
	useEffect(() => {
		Animated.spring(scale, { toValue: 1, friction: 5, ...onUILayer }).start();
	}, [scale]);
	return <Animated.View style={[styles.badge, { transform: [{ scale }] }]} />;
}

/**
 * Both themes need the same keys, because the styles read either one through the single `colors`
 * parameter.
 */
const palette = {
	light: {
		...Roles.light,
		selectedFill: 'rgb(219, 226, 231)',
		selectedBorder: 'rgb(106, 132, 201)',
	},
	dark: {
		...Roles.dark,
		selectedFill: '#333033',
		selectedBorder: '#2c2c2c',
	},
};

const getStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		chip: {
			alignItems: 'center',
			backgroundColor: colors.surface,
			borderColor: colors.unselected,
			borderRadius: Radius.small,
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
			...Typography.body,
			color: colors.option,
			paddingHorizontal: 16,
			paddingVertical: 10,
		},
		badge: {
			backgroundColor: Colors.deepChestnut,
			borderColor: colors.surface,
			borderRadius: 6,
			borderWidth: 2,
			height: 12,
			position: 'absolute',
			right: -5,
			top: -5,
			width: 12,
		},
	}),
);
