/*
 * Draws a card about the room being booked: title, description and amenities, then the booking
 * rules under a heading of their own. Each part appears only if it has content, and the card's own
 * heading is always there. A long description is cut until its link is tapped.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { decodeCharacterReferences } from '@/core/text/markup';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { RoomInformation } from '../../model/RoomRate';
import { InformationSection } from '../rooms/InformationSection';

interface Props {
	title?: string | null;
	/** May contain HTML character references. */
	description?: string | null;
	/**
	 * The default replaces only undefined, so leaving amenities out equals passing an empty list.
	 */
	amenities?: readonly string[];
	rules: readonly RoomInformation[];
}

const texts = LocalizedStrings.hotel.booking.roomInformation;

export function BookingInfo({ title, description, amenities = [], rules }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.card}>
			<Text accessibilityRole="header" style={styles.heading}>
				{texts.title}
			</Text>
			{!!title && <Text style={styles.title}>{title}</Text>}
			{!!description && <Description text={description} />}
			{amenities.length > 0 && (
				<>
					<Text style={styles.title}>{texts.amenities}</Text>
					<Text style={styles.text}>{amenities.join(', ')}</Text>
				</>
			)}
			{rules.length > 0 && (
				<>
					<Text accessibilityRole="header" style={[styles.heading, styles.next]}>
						{texts.booking}
					</Text>
					<InformationSection information={rules} />
				</>
			)}
		</View>
	);
}

/**
 * Counted in decoded characters: 710 are shown whole, 711 become the first 710, an ellipsis and
 * the link.
 */
const MAX_LENGTH = 710;

function Description({ text }: { text: string }) {
	const styles = getStyles(useTheme());
	const [isExpanded, setExpanded] = useState(false);
	// Decoding comes first, so the cut can't split a character reference. Then line breaks and the
	// blanks around them shrink to one space: "Pool \n\n bar" becomes "Pool bar".
	const whole = decodeCharacterReferences(text).replace(/\s*\n\s*/g, ' ');
	// The link below is nested in the text, which makes it flow on right after the ellipsis
	// instead of taking a row.
	if (isExpanded || whole.length <= MAX_LENGTH) return <Text style={styles.text}>{whole}</Text>;
	return (
		<Text style={styles.text}>
			{`${whole.slice(0, MAX_LENGTH)}… `}
			<Text accessibilityRole="button" onPress={() => setExpanded(true)} style={styles.link}>
				{texts.readMore}
			</Text>
		</Text>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		card: {
			backgroundColor: colors.surface,
			borderRadius: Radius.large,
			gap: Space.s,
			marginBottom: Space.m,
			padding: Space.l,
		},
		heading: { ...Typography.heading, color: colors.text },
		next: { marginTop: Space.l },
		title: { ...Typography.body, color: colors.text },
		text: { ...Typography.body2, color: colors.text, lineHeight: 20 },
		link: { ...Typography.body, color: colors.accent },
	}),
);
