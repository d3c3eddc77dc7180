/*
 * Opens a newsletter article from either a complete item or an id. An id goes through a loader,
 * which shows a loading screen until the item arrives and closes the screen on an error. Both ways
 * end in the same view: a scrolling article beneath a bar that holds the buttons for going back
 * and leaving.
 */
import { type RouteProp, useNavigationState, useRoute } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppNavigation, useCloseScreen } from '@/navigation/navigation';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import {
	NavigationBarBackButton,
	NavigationBarCloseButton,
} from '@/ui/screen/navigationBarButtons';
import { Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';
import { useGetBrazeNewsletter } from '../../data/newsletters';
import type { NewsletterItem } from '../../model/newsletter/NewsletterItem';
import type { NewsletterRoutes } from '../../routes';
import { ArticleBody } from './ArticleBody';

type Route = RouteProp<NewsletterRoutes, 'NewsletterArticle'>;

/**
 * The presence of the key decides, which also tells TypeScript which parameter shape it has.
 */
export const NewsletterArticleNav = ({ route: { params } }: { route: Route }) =>
	'object' in params ? (
		<NewsletterArticle item={params.object} />
	) : (
		<ArticleLoader id={params.articleId} />
	);

/** Loads the article of a link, which only contains its id. */
function ArticleLoader({ id }: { id: string }) {
	const close = useCloseScreen();
	const { data, isError } = useGetBrazeNewsletter(id);
	// Closing is a navigation side effect, so it has to wait until after rendering.
	useEffect(() => {
		if (isError) close();
	}, [isError, close]);
	return data ? <NewsletterArticle item={data} /> : <LoadingScreen />;
}

/** An article with offers for a trip to its destination. */
function NewsletterArticle({ item }: { item: NewsletterItem }) {
	const styles = getStyles(useTheme());
	const { bottom } = useSafeAreaInsets();
	return (
		<View style={styles.screen}>
			<ScrollView contentContainerStyle={{ paddingBottom: bottom + Space.xl }}>
				<ArticleBody item={item} />
			</ScrollView>
			<TopBar />
		</View>
	);
}

/** Stays in place while the article scrolls. */
function TopBar() {
	const styles = getStyles(useTheme());
	const { top } = useSafeAreaInsets();
	const { key } = useRoute();
	// True when this is the first screen of its navigator, with none below it to go back to. The
	// empty view then holds the left place, because space-between would move a lone close button
	// there.
	const isFirst = useNavigationState(({ routes }) => routes[0]?.key === key);
	const navigation = useAppNavigation();
	// With pop, an existing tab screen is returned to and the screens above it are removed,
	// instead of a second one being pushed.
	const leave = () => navigation.navigate('Tab', { screen: 'FlightsTab' }, { pop: true });
	// With a top inset of 47 the bar is 100 high, and the padding leaves 53 for the buttons.
	return (
		<LinearGradient colors={shade} style={[styles.bar, { height: 53 + top, paddingTop: top }]}>
			{isFirst ? <View /> : <NavigationBarBackButton />}
			<NavigationBarCloseButton action={leave} goBackAfter={false} />
		</LinearGradient>
	);
}

const shade = ['rgba(0, 0, 0, 0.8)', 'transparent'] as const;

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.surface, flex: 1 },
		bar: {
			alignItems: 'center',
			flexDirection: 'row',
			justifyContent: 'space-between',
			left: 0,
			paddingHorizontal: Space.s,
			position: 'absolute',
			right: 0,
			top: 0,
		},
	}),
);
