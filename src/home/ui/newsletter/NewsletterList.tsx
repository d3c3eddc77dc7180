/*
 * Loads all newsletters and shows them as a full-screen list under a header of its own. While the
 * request runs, a loading screen takes the place of everything, header included. Afterwards the
 * list shows its rows, or a message if there are none, and a failed request is reported through
 * useFailureMessage together with the function from useCloseScreen. A tap on a row hands the whole
 * item to the article screen, not just its id.
 */
import { useState } from 'react';
import { FlatList, PixelRatio, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation, useCloseScreen } from '@/navigation/navigation';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { useFailureMessage } from '@/ui/popups/useFailureMessage';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { NoResultsScreen } from '@/ui/screen/NoResultsScreen';
import { NavigationBarCloseButton } from '@/ui/screen/navigationBarButtons';
import { useBottomInset } from '@/ui/screen/useBottomInset';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { useGetAllBrazeNewsletters } from '../../data/newsletters';
import { besideColumn } from './ArticleParts';
import { NewsletterListItem } from './NewsletterListItem';

const { alerts, dashboard } = LocalizedStrings;

/** The fixed height of all rows, so that the list doesn't have to measure them. */
const NewsletterListItemMinHeight = 90 * Math.max(1, PixelRatio.getFontScale());

/**
 * Every hook has to run before the return for loading, since React expects the same hooks on each
 * render. A row's offset is computed from the shared height: at a font scale of 1.5 a row is 135
 * points high and the row with index 2 starts at 270, while a scale of 0.85 still gives 90.
 */
export function NewsletterList() {
	const styles = getStyles(useTheme());
	const navigation = useAppNavigation();
	// Without data, as after a failure, the list gets an empty array.
	const { data: newsletters = [], isError, isLoading } = useGetAllBrazeNewsletters();
	useFailureMessage(isError, () => alerts.serverError, useCloseScreen());
	// The measured height of the list, 0 until its first layout. From then on the empty message
	// gets exactly this height, so that it fills the list.
	const [height, setHeight] = useState(0);
	const paddingBottom = useBottomInset();
	// The header adds the same amount to its left padding, so the two have to change together to
	// stay aligned.
	const paddingHorizontal = besideColumn(useWindowDimensions().width);
	if (isLoading) return <LoadingScreen />;
	return (
		<View style={styles.screen}>
			<Header />
			<FlatList
				contentContainerStyle={{ paddingBottom, paddingHorizontal }}
				data={newsletters}
				getItemLayout={(_, index) => ({
					index,
					length: NewsletterListItemMinHeight,
					offset: NewsletterListItemMinHeight * index,
				})}
				keyExtractor={({ id }) => id}
				ListEmptyComponent={
					<NoResultsScreen
						image={Images.shared.noResults}
						message={dashboard.newsletter.noResults}
						style={[styles.empty, height > 0 && { height, minHeight: 0 }]}
					/>
				}
				onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
				renderItem={({ item, index }) => (
					<NewsletterListItem
						height={NewsletterListItemMinHeight}
						item={item}
						onPress={() => navigation.navigate('NewsletterArticle', { object: item })}
						testID={TestIDGenerator.Dashboard.newsletters.item(index)}
					/>
				)}
			/>
		</View>
	);
}

/**
 * Stands in for a navigation bar, so it adds the top safe area to its own padding.
 */
function Header() {
	const styles = getStyles(useTheme());
	const { top } = useSafeAreaInsets();
	// Only the left side follows the column. The right padding stays fixed, which keeps the close
	// button near the edge of a wide window.
	const paddingLeft = Space.l + besideColumn(useWindowDimensions().width);
	return (
		<View style={[styles.header, { paddingLeft, paddingTop: top + Space.s }]}>
			<Picture source={Images.newsletter.spotlight} style={styles.picture} />
			<View style={styles.titles}>
				<Text accessibilityRole="header" style={styles.title}>
					{dashboard.newsletter.navbar.title}
				</Text>
				<Text style={styles.subtitle}>{dashboard.newsletter.navbar.subtitle}</Text>
			</View>
			<NavigationBarCloseButton tintColor={styles.title.color} />
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.surface, flex: 1 },
		header: {
			alignItems: 'center',
			borderBottomColor: colors.line,
			borderBottomWidth: StyleSheet.hairlineWidth,
			flexDirection: 'row',
			gap: Space.m,
			paddingBottom: Space.s,
			paddingRight: Space.s,
		},
		picture: { borderRadius: 20 },
		titles: { flex: 1 },
		title: { ...Typography.heading, color: colors.text },
		subtitle: { ...Typography.label, color: colors.mutedText },
		empty: { paddingBottom: 0 },
	}),
);
