/*
 * Draws one selectable card of a radio group, with a title, a price line and a list of included
 * and missing features. It holds no selection itself: a tap reports the fare's id through
 * onSelect, and the parent passes isSelected back.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { FareClass, formattedFareClass } from '@/core/passengers/FareClass';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

/**
 * Taken from the items that formattedFareClass returns, so FareSelect can spread them into the
 * card and a changed field shows up here as a type error.
 */
type Props = ReturnType<typeof formattedFareClass<string>>[number] & {
	onSelect: (fareClass: FareClass) => void;
};

/** A fare class with its extra price and features. */
export function FareCard({ fareID, isSelected, title, subtitle, features, onSelect }: Props) {
	const styles = getStyles(useTheme());
	// Missing features get the other mark and a muted colour. The feature's title is also its key,
	// so titles have to differ within one fare.
	const { checkmarkOk, checkmarkNo } = Images.flightsBook;
	return (
		<Pressable
			accessibilityRole="radio"
			aria-checked={isSelected}
			onPress={() => onSelect(fareID)}
			style={({ pressed }) => [
				styles.card,
				isSelected && styles.selected,
				pressed && styles.pressed,
			]}
		>
			<View>
				<Text style={styles.title}>{title}</Text>
				<Text style={styles.subtitle}>{subtitle}</Text>
			</View>
			{features.map((feature) => (
				<View
					key={feature.title}
					// Only the picture says that it isn't included.
					aria-hidden={!feature.isEnabled}
					style={styles.feature}
				>
					<Picture size={16} source={feature.isEnabled ? checkmarkOk : checkmarkNo} />
					<Text style={[styles.text, !feature.isEnabled && styles.missing]}>{feature.title}</Text>
				</View>
			))}
		</Pressable>
	);
}

/**
 * Exported because FareSelect computes its scroll position from it. A card sized by its content
 * would make that position wrong.
 */
export const CARD_WIDTH = 175;

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		card: {
			borderColor: colors.line,
			borderRadius: Radius.large,
			borderWidth: 1,
			gap: Space.s,
			padding: Space.m,
			width: CARD_WIDTH,
		},
		/** Less padding makes up for the thicker border. */
		selected: { borderColor: colors.action, borderWidth: 2, padding: Space.m - 1 },
		pressed: { backgroundColor: colors.pressed },
		title: { ...Typography.heading, color: colors.text },
		subtitle: { ...Typography.body, color: colors.accent, lineHeight: 20 },
		feature: { flexDirection: 'row', gap: Space.s },
		text: { ...Typography.label, color: colors.text, flex: 1 },
		missing: { color: colors.mutedText },
	}),
);
