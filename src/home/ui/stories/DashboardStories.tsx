/*
 * Shows the story groups as a horizontal row of round buttons, led by a link to the newsletter if
 * that is switched on. Placeholders fill the row while the groups load, and without groups the
 * section disappears, newsletter link included. A tap opens the viewer with all groups and the
 * position of the tapped one. The first story's picture is fetched ahead of time, as soon as the
 * groups are known.
 */
import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSwitch } from '@/contexts/useSwitch';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';
import { useStoryGroups } from '../../data/stories';
import { getStories } from '../../model/stories/StoriesState';
import type { SectionProps } from '../dashboard/SectionProps';
import { AvatarCircle, AvatarPlaceholder, innerCircleSize } from './AvatarCircle';
import { ImageWithInitialsFallback } from './ImageWithInitialsFallback';
import { preloadPictures } from './preloadPictures';

type Props = Pick<SectionProps, 'queryParams' | 'storyDuration'>;

/** Story groups, with one round picture for each place. */
export function DashboardStories({ queryParams, storyDuration }: Props) {
	const styles = getStyles(useTheme());
	const navigation = useAppNavigation();
	const hasNewsletter = useSwitch('isNewsletterEnabled');
	const { data: groups, isLoading } = useStoryGroups(queryParams);
	// Only the very first story is preloaded. The effect runs again when the groups are replaced,
	// and preloadPictures then skips a URL that it has already requested.
	useEffect(() => {
		if (groups) preloadPictures(getStories(groups).slice(0, 1));
	}, [groups]);

	if (isLoading) {
		return (
			<View style={[styles.section, styles.places]}>
				{places.map((place) => (
					<AvatarPlaceholder key={place} />
				))}
			</View>
		);
	}
	// Also covers a request that ended without data.
	if (!groups?.length) return null;

	// The index counts within groups, so the viewer has to receive this same array, neither
	// filtered nor sorted.
	const open = (initialUserIndex: number) => {
		AnalyticsHelper.addShowScreenEvent('Stories');
		navigation.navigate('Stories', { data: groups, initialUserIndex, duration: storyDuration });
	};
	// The newsletter link is the list's header and not an item, which keeps it out of the indexes
	// passed to open. Keys start with the index, so two groups with the same title still get
	// different keys.
	return (
		<FlatList
			contentContainerStyle={styles.content}
			data={groups}
			horizontal
			keyExtractor={({ title, image_url }, index) => `${index} ${title || image_url}`}
			ListHeaderComponent={hasNewsletter ? <Spotlight /> : null}
			renderItem={({ item: { title, image_url }, index }) => (
				<AvatarCircle onPress={() => open(index)} title={title}>
					<ImageWithInitialsFallback style={styles.avatar} title={title} url={image_url} />
				</AvatarCircle>
			)}
			showsHorizontalScrollIndicator={false}
			style={styles.section}
			testID={TestIDGenerator.Dashboard.stories}
		/>
	);
}

/** Links to the newsletter. */
function Spotlight() {
	// The circle and the divider sit side by side, and the divider separates the link from the
	// story groups.
	const styles = getStyles(useTheme());
	const navigation = useAppNavigation();
	return (
		<View style={styles.spotlight}>
			<AvatarCircle
				onPress={() => navigation.navigate('NewsletterFlow', { screen: 'NewsletterList' })}
				title={LocalizedStrings.dashboard.newsletter.spotlight}
			>
				<Picture
					size={innerCircleSize}
					source={Images.newsletter.spotlight}
					style={styles.avatar}
				/>
			</AvatarCircle>
			<View style={styles.divider} />
		</View>
	);
}

/** More placeholders than fit on any screen. */
const places = [...Array(16).keys()];

/**
 * Each circle brings a left margin of 15, so the row's padding is reduced by 15 to let the first
 * one start exactly at Space.l. A change of that margin in AvatarCircle has to be repeated here,
 * in the paddings and at the divider, whose height of 64 equals that of the ring.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		section: { flexGrow: 0, marginTop: Space.l },
		places: { flexDirection: 'row', overflow: 'hidden', paddingLeft: Space.l - 15 },
		content: { paddingLeft: Space.l - 15, paddingRight: Space.l },
		avatar: {
			borderRadius: innerCircleSize / 2,
			height: innerCircleSize,
			width: innerCircleSize,
		},
		spotlight: { flexDirection: 'row' },
		divider: { backgroundColor: colors.line, height: 64, marginLeft: 15, width: 1 },
	}),
);
