/*
 * Makes a scrolling screen of the charge summary. The route's params are spread as its props, so
 * whoever navigates here must pass the whole breakdown.
 */
import type { RouteProp } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { useBottomInset } from '@/ui/screen/useBottomInset';
import { Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';
import type { HotelBookRoutes } from '../../routes';
import { HotelChargeSummary } from './HotelChargeSummary';

export function HotelChargeSummaryNav({
	route,
}: {
	route: RouteProp<HotelBookRoutes, 'HotelChargeSummary'>;
}) {
	const styles = getStyles(useTheme());
	// Comes after the page's style and replaces its padding at the bottom only, to keep the last
	// row above the screen's inset.
	const paddingBottom = Space.m + useBottomInset();
	return (
		<ScrollView contentContainerStyle={[styles.page, { paddingBottom }]} style={styles.screen}>
			<HotelChargeSummary {...route.params} />
		</ScrollView>
	);
}

const getStyles = themedStyle(Roles, ({ page }) =>
	StyleSheet.create({
		screen: { backgroundColor: page },
		/** A centred column on wide screens. */
		page: { alignSelf: 'center', maxWidth: 700, padding: Space.m, width: '100%' },
	}),
);
