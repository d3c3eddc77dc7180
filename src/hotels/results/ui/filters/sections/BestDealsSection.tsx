/*
 * Shows the best deals filter as a labelled switch. It keeps no state: the value comes from the
 * panel's draft, and a change goes back through `onChange` as a partial update. A draft without a
 * value shows as off, while switching off by hand stores `false`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ToggleSwitch } from '@/ui/forms/ToggleSwitch';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { filterTitles } from '../../../model/filters/filterKeys';
import type { SectionProps } from './SectionProps';

export function BestDealsSection({ filters, onChange }: SectionProps) {
	const styles = getStyles(useTheme());
	const { bestDealsOnly: title } = filterTitles;
	return (
		<View style={styles.row}>
			<Text style={styles.title}>{title}</Text>
			<ToggleSwitch
				label={title}
				onChange={(bestDealsOnly) => onChange({ bestDealsOnly })}
				value={filters.bestDealsOnly ?? false}
			/>
		</View>
	);
}

/**
 * The title may shrink, so a long translation wraps instead of pushing the switch out of the row.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: {
			alignItems: 'center',
			flexDirection: 'row',
			gap: Space.m,
			justifyContent: 'space-between',
			minHeight: 64,
			paddingHorizontal: Space.l,
		},
		title: {
			...Typography.body,
			color: colors.text,
			flexShrink: 1,
			fontFamily: Fonts.bold,
			textTransform: 'uppercase',
		},
	}),
);
