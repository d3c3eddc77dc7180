/*
 * Draws the row above a story with the place's picture, a title that fits the type of offer, and
 * the close button. `storyTitle` is shared with `SpokenStory`, so the written and the spoken title
 * agree. The row and the title let touches through to the story, and only the button takes them.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { HeaderButton } from '@/ui/screen/navigationBarButtons';
import { Colors } from '@/ui/theme/Colors';
import { normalizeFontSize } from '@/ui/theme/Style';
import { Radius, Space, Typography } from '@/ui/theme/theme';
import type { StoryGroup, StoryPayload } from '../../../model/stories/StoryGroup';
import { ImageWithInitialsFallback } from '../ImageWithInitialsFallback';
import { storiesUserViewHeight } from './storyLayout';

/**
 * Functions that put the name of a place into a title.
 */
const { bestFlights, bestHotels, bestActivities } = LocalizedStrings.dashboard.stories;

/**
 * For a group called Rome, a hotel gives "Top hotels in Rome" and an unknown type just "Rome".
 */
export function storyTitle({ title }: StoryGroup, type: StoryPayload['type']) {
	// Returning early leaves only the three types that the lookup below has as keys.
	if (type === 'unknown') return title;
	return { flight: bestFlights, hotel: bestHotels, activity: bestActivities }[type](title);
}

interface Props {
	group: StoryGroup;
	payloadType: StoryPayload['type'];
	/**
	 * False for the neighbouring pages, whose close button is drawn but disabled.
	 */
	isCurrent: boolean;
	/** Hides the title, which `SpokenStory` contains, from screen readers. */
	isSpoken: boolean;
	onClosePress: () => void;
}

export const StoryHeaderView = ({
	group,
	payloadType,
	isCurrent,
	isSpoken,
	onClosePress,
}: Props) => (
	<View style={styles.row}>
		<View aria-hidden={isSpoken} style={styles.place}>
			<ImageWithInitialsFallback style={styles.avatar} title={group.title} url={group.image_url} />
			<Text numberOfLines={2} style={styles.title}>
				{storyTitle(group, payloadType)}
			</Text>
		</View>
		<HeaderButton
			disabled={!isCurrent}
			label={LocalizedStrings.profile.preferences.button.close}
			onPress={onClosePress}
			source={Images.navigation.cross}
		/>
	</View>
);

/**
 * The right margin is 10 smaller than the left: if this comes to 20, the button ends 10 from the
 * edge.
 */
const side = normalizeFontSize(20);

const styles = StyleSheet.create({
	row: {
		alignItems: 'center',
		flexDirection: 'row',
		height: storiesUserViewHeight,
		marginLeft: side,
		marginRight: side - 10,
		pointerEvents: 'box-none',
	},
	/** Lets taps through to the story. */
	place: {
		alignItems: 'center',
		flex: 1,
		flexDirection: 'row',
		gap: Space.m,
		pointerEvents: 'none',
	},
	avatar: { borderRadius: Radius.medium, height: 50, width: 50 },
	title: { ...Typography.heading, color: Colors.white, flex: 1 },
});
