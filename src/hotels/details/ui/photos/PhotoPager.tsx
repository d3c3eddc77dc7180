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
import { useBrowserPaging } from './useBrowserPaging';

interface Props {
	photos: readonly string[];
	/** Of the photo on show. */
	index: number;
	/** The user has brought another one into view. */
	onPage: (index: number) => void;
	/** Of a page. */
	width: number;
	height: number;
	/** The photo on show takes all touches for itself. */
	isLocked?: boolean;
	/** The arrow keys turn the pages. */
	hasKeyboard?: boolean;
	testID?: string;
	children: (photo: string, index: number) => ReactNode;
}

/** How many photos are there before they come into view, on either side. */
const AHEAD = 1;

/** Photos side by side, one at a time. */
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
	useBrowserPaging(scroller, { isLocked, hasKeyboard });

	useLayoutEffect(() => {
		const isThere = resting.current.index === index && resting.current.width === width;
		resting.current = { index, width };
		if (!isThere) scroller.current?.scrollTo({ x: index * width, animated: false });
	}, [index, width]);

	// Below another screen the pages have no room, and stay where they are.
	const didLayOut = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
		if (layout.width > 0) scroller.current?.scrollTo({ x: index * width, animated: false });
	};

	const didScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
		const { contentOffset, layoutMeasurement } = nativeEvent;
		// While the device is being turned, the pages lie elsewhere.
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
		// However hard a finger throws them: phones do so by themselves.
		...oneByOne,
	},
});
