/*
 * Lists the posts from the creator programme query, with pull to refresh. Data decides first: once
 * there is some, the list stays even if a later fetch fails. Without data the screen shows either
 * loading or an error with a retry. The error and the empty list both offer the way to the
 * summary.
 */
import { FlatList, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { useSponsoredAPI } from '@/queries/creatorProgram';
import { Images } from '@/ui/images/Images';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { NoResultsScreen } from '@/ui/screen/NoResultsScreen';
import { useRefresh } from '@/ui/screen/useRefresh';
import { useSidePadding } from '@/ui/screen/useSidePadding';
import { StyleHelper } from '@/ui/theme/Style';
import { Fonts, Roles, useTheme } from '@/ui/theme/theme';
import { TikTokVideoPostItem } from './TikTokVideoPostItem';

const { errors, profile } = LocalizedStrings;
const { videos: texts } = profile.tiktok;

/** The creator's videos, and whether their views count. */
export function TikTokVideos() {
	const { surface } = Roles[useTheme()];
	const window = useWindowDimensions();
	const sidePadding = useSidePadding(10);
	const { bottom } = useSafeAreaInsets();
	const navigation = useAppNavigation();
	const { data, isFetching, error, refetch } = useSponsoredAPI();
	// Gives the pull gesture its own flag, so the list's spinner need not follow every background
	// fetch, as isFetching would.
	const { isRefreshing, refresh } = useRefresh(refetch);

	const showSummary = {
		buttonAction: () => navigation.navigate('TikTokSummary'),
		buttonTitle: texts.goToSummary,
		showButton: true,
	};
	if (!data) {
		// A retry sets isFetching while the old error may remain, so this shows loading again
		// instead of the error.
		if (isFetching || !error) return <LoadingScreen />;
		return (
			<NoResultsScreen
				{...showSummary}
				fetchError={error}
				image={Images.shared.noResults}
				message={errors.somethingWentWrong}
				retry={refetch}
			/>
		);
	}

	// Padding and bottom margin apply just to a list with posts, which leaves the empty screen the
	// full area. The item width also subtracts 20 for the item's own padding of 10 on each side: a
	// window of 390 with a side padding of 10 leaves 390 - 20 - 20 = 350.
	const hasPosts = data.posts.length > 0;
	return (
		<FlatList
			contentContainerStyle={hasPosts && { paddingHorizontal: sidePadding, paddingVertical: 20 }}
			data={data.posts}
			indicatorStyle={StyleHelper.indicatorStyle}
			// Each row is nearly as high as the screen.
			initialNumToRender={2}
			keyExtractor={({ link }, index) => link || String(index)}
			ListEmptyComponent={
				<NoResultsScreen
					{...showSummary}
					image={Images.tiktok.logo}
					message={texts.noVideos}
					textStyle={styles.message}
				/>
			}
			onRefresh={refresh}
			refreshing={isRefreshing}
			renderItem={({ item }) => (
				<TikTokVideoPostItem post={item} width={window.width - 2 * sidePadding - 20} />
			)}
			style={{ backgroundColor: surface, marginBottom: hasPosts ? bottom : 0 }}
			windowSize={5}
		/>
	);
}

const styles = StyleSheet.create({
	message: { fontFamily: Fonts.bold, fontSize: 16, marginHorizontal: 20 },
});
