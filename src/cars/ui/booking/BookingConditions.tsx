/*
 * Shows the conditions of a rental as a page of clauses. The text comes from the store of the
 * booking that is open in the checkout, which the route passes along, so the page follows a
 * contract that is loaded again. `conditionsOf` splits the contract into clauses and `PointList`
 * draws the points of each.
 */
import type { RouteProp } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useBottomInset } from '@/ui/screen/useBottomInset';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { conditionsOf } from '../../model/booking/conditions';
import type { CarBookRoutes } from '../../routes';
import { PointList } from './PointList';

/** The conditions that the traveller agrees to. */
export function BookingConditions({
	route,
}: {
	route: RouteProp<CarBookRoutes, 'BookingConditions'>;
}) {
	const styles = getStyles(useTheme());
	const paddingBottom = Space.xl + useBottomInset();
	// Selects the contract alone, so ticking an agreement in the same store doesn't render this
	// page again. Without a contract, just the heading is shown.
	const bookInfo = useStore(route.params.booking.value, (state) => state.bookInfo);
	// The joined points serve as the key because a clause may have no title.
	return (
		<ScrollView contentContainerStyle={[styles.page, { paddingBottom }]} style={styles.screen}>
			<Text accessibilityRole="header" style={styles.title}>
				{LocalizedStrings.cars.booking.conditions.title}
			</Text>
			{bookInfo &&
				conditionsOf(bookInfo).map(({ title, points }) => (
					<View key={points.join()} style={styles.clause}>
						{title && <Text style={styles.clauseTitle}>{title}</Text>}
						<PointList points={points} />
					</View>
				))}
		</ScrollView>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.page },
		/** On wide screens the content is a centred column. */
		page: {
			alignSelf: 'center',
			gap: Space.l,
			maxWidth: 700,
			paddingHorizontal: Space.l,
			width: '100%',
		},
		title: { ...Typography.title, color: colors.text },
		clause: { gap: Space.s },
		clauseTitle: { ...Typography.caption, color: colors.text },
	}),
);
