/*
 * Lays out the facts about a customer as a wrapping grid of captions and values. Which facts
 * appear, and in which order, is decided by `customerFacts`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FittedText } from '@/ui/text/FittedText';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { customerFacts } from '../../model/checkout/customerFacts';
import type { HotelCustomer } from '../../model/HotelReservation';

/**
 * The title is also the React key, so no two facts of a customer may share one.
 */
export function CustomerInformation({ info }: { info: HotelCustomer }) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.card}>
			{customerFacts(info).map(({ title, value }) => (
				<View key={title} style={styles.fact}>
					<Text style={styles.caption}>{title}</Text>
					<FittedText style={styles.value}>{value}</FittedText>
				</View>
			))}
		</View>
	);
}

/**
 * Two facts fit in a row: 2 × 46% leaves 8%, which `space-between` puts in the middle, and a third
 * would need 138% and wraps.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		card: {
			backgroundColor: colors.surface,
			borderRadius: Radius.large,
			flexDirection: 'row',
			flexWrap: 'wrap',
			justifyContent: 'space-between',
			marginBottom: Space.m,
			padding: Space.l,
			rowGap: Space.m,
		},
		fact: { gap: 2, width: '46%' },
		caption: { ...Typography.label, color: colors.mutedText },
		value: { ...Typography.body, color: colors.text, minHeight: 17 },
	}),
);
