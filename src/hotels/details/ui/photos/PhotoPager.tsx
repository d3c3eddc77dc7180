import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import {
	type LayoutChangeEvent,
	type NativeScrollEvent,
	type NativeSyntheticEvent,
	ScrollView,
	StyleSheet,
	View,
} from 'react-native';
import { pageInView } from '../../model/gallery';
import { useArrowKeys } from './useArrowKeys';

interface Props {
	photos: readonly string[];
	/** Index of the visible photo. */
	index: number;
	/** Called when the user has swiped to another photo. */
	onPage: (index: number) => void;
	/** Size of a page, with `height`. */
	width: number;
	height: number;
	/** Disables swiping while the visible photo handles all touches. */
	isLocked?: boolean;
	/** Lets the arrow keys turn the pages. */
	hasKeyboard?: boolean;
	testID?: string;
	children: (photo: string, index: number) => ReactNode;
}

/** How many photos are rendered on either side of the visible one. */
const AHEAD = 1;

/** Shows one photo at a time and swipes between them. */
export function PhotoPager({
	photos,
	index,
	onPage,
	width,
	height,
	isLocked = false,
	hasKeyboard = false,
	testID,
	children,
}: Props) {
	const scroller = useRef<ScrollView>(null);
	const [start] = useState({ x: index * width, y: 0 });
	const resting = useRef({ index: 0, width });
	useArrowKeys(scroller, hasKeyboard);

	useLayoutEffect(() => {
		const isThere = resting.current.index === index && resting.current.width === width;
		resting.current = { index, width };
		if (!isThere) scroller.current?.scrollTo({ x: index * width, animated: false });
	}, [index, width]);

	// Below another screen the layout has no width: keep the scroll position.
	const didLayOut = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
		if (layout.width > 0) scroller.current?.scrollTo({ x: index * width, animated: false });
	};

	const didScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
		const { contentOffset, layoutMeasurement } = nativeEvent;
		// While the device rotates, offsets still refer to the old width.
		if (Math.abs(layoutMeasurement.width - width) > 1) return;
		const page = pageInView(contentOffset.x, width);
		if (page === resting.current.index) return;
		resting.current.index = page;
		onPage(page);
	};

	return (
		<ScrollView
			contentOffset={start}
			decelerationRate="fast"
			horizontal
			onLayout={didLayOut}
			onScroll={didScroll}
			pagingEnabled
			ref={scroller}
			scrollEnabled={!isLocked}
			scrollEventThrottle={16}
			showsHorizontalScrollIndicator={false}
			style={{ height, width }}
			testID={testID}
		>
			{photos.map((photo, place) => (
				<View key={photo} style={[styles.page, { height, width }]}>
					{Math.abs(place - index) <= AHEAD && children(photo, place)}
				</View>
			))}
		</ScrollView>
	);
}

const oneByOne = { scrollSnapAlign: 'start', scrollSnapStop: 'always' };

const styles = StyleSheet.create({
	page: {
		overflow: 'hidden',
		// Stops at every page, even after a fast swipe. Phones do so by default.
		...oneByOne,
	},
});
