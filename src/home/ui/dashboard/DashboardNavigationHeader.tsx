/*
 * Draws a bar with a button that is styled as a text field but takes no input. A press first
 * records the tap for analytics and then navigates to the search screen, where the typing happens.
 * The bar pads itself by the safe area's top inset and holds its content in a `Column`.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Column } from '@/ui/screen/Column';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

/** Looks like a search field and opens the Search tab. */
export function DashboardNavigationHeader() {
	const styles = getStyles(useTheme());
	// The bar's background reaches up behind the status bar, and the inset is added to the padding
	// to push only the field below it. With an inset of 47 the top padding is 47 + `Space.s`.
	const { top } = useSafeAreaInsets();
	const navigation = useAppNavigation();
	const openSearch = () => {
		AnalyticsHelper.addTapButtonEvent('nav_bar_search', 'Dashboard');
		// `as const` keeps the screen names as literal types, which typed navigation needs; plain
		// strings would not match a route.
		const search = { screen: 'SearchTab', params: { screen: 'Search', pop: true } } as const;
		// With `pop`, React Navigation goes back to a `Tab` screen that is already in the stack
		// instead of adding another one. The `pop` in the nested params asks the same for
		// `Search`.
		navigation.navigate('Tab', search, { pop: true });
	};
	return (
		<View style={[styles.bar, { paddingTop: top + Space.s }]}>
			<Column>
				<View accessibilityRole="header">
					<Pressable
						accessibilityRole="button"
						onPress={openSearch}
						style={({ pressed }) => [styles.field, pressed && styles.pressed]}
						testID={TestIDGenerator.Deals.navigation.searchBar}
					>
						<Picture size={20} source={Images.navigation.searchGrey} />
						<Text numberOfLines={1} style={styles.text}>
							{LocalizedStrings.deals.searchTextFieldPlaceholder}
						</Text>
					</Pressable>
				</View>
			</Column>
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		bar: { backgroundColor: colors.headerBar, paddingBottom: Space.m, paddingHorizontal: Space.l },
		field: {
			alignItems: 'center',
			backgroundColor: colors.surface,
			borderRadius: Radius.medium,
			flexDirection: 'row',
			gap: Space.m,
			minHeight: 44,
			paddingHorizontal: Space.m,
		},
		pressed: { backgroundColor: colors.pressed },
		text: { ...Typography.body, color: colors.mutedText, flex: 1 },
	}),
);
