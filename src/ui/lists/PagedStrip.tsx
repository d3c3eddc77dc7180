import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect, useRef } from 'react';
import {
	AccessibilityInfo,
	Animated,
	type NativeScrollEvent,
	type NativeSyntheticEvent,
	type ScrollView,
	StyleSheet,
	useWindowDimensions,
	View,
} from 'react-native';
import { useSteadyAction } from '@/navigation/useSteadyAction';
import { onUILayer } from '../motion/onUILayer';

interface Props<Item> {
	items: readonly Item[];
	keyOf: (item: Item, place: number) => string;
	/** From one page to the next. Where it is narrower than the window, the neighbours are seen beside it. */
	pageWidth: number;
	/** Follows the finger, in points: for `PagingDots`, and whatever else changes from page to page. */
	scrollX: Animated.Value;
	renderPage: (item: Item, place: number) => ReactNode;
	/** Milliseconds after which it turns by itself, again and again; never without. */
	autoscrollInterval?: number;
	/** Where it turns to then: from page to page by default, and back to the first one. */
	nextPage?: (inView: number) => number;
	/** The pages have nothing that the Tab key could stop at. */
	isPlain?: boolean;
}

/** As wide as the window, with pages to be turned one by one. */
export function PagedStrip<Item>({
	items,
	keyOf,
	pageWidth,
	scrollX,
	renderPage,
	autoscrollInterval,
	nextPage,
	isPlain = false,
}: Props<Item>) {
	const frame = useRef<View>(null);
	const strip = useRef<ScrollView>(null);
	const inView = useRef(0);
	const window = useWindowDimensions();
	const side = (window.width - pageWidth) / 2;

	const restore = () => {
		const x = inView.current * pageWidth;
		strip.current?.scrollTo({ x, animated: false });
		scrollX.setValue(x);
	};
	// biome-ignore lint/correctness/useExhaustiveDependencies: the device has been turned
	useEffect(restore, [pageWidth]);
	useWhileOnShow(autoscrollInterval, () =>
		// Where nobody sees it, it would only take time from what is being scrolled.
		frame.current?.measureInWindow(async (_x, y, _width, height) => {
			if (y + height <= 0 || y >= window.height) return;
			if (await AccessibilityInfo.isReduceMotionEnabled()) return;
			const next = nextPage ? nextPage(inView.current) : (inView.current + 1) % items.length;
			strip.current?.scrollTo({ x: next * pageWidth });
		}),
	);

	const didScroll = useSteadyAction(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
		const { contentOffset, layoutMeasurement } = nativeEvent;
		// While the device is being turned the pages lie elsewhere, and a covered screen has no size in browsers.
		if (Math.abs(layoutMeasurement.width - window.width) > 1) return;
		inView.current = Math.round(contentOffset.x / pageWidth);
	});
	const offset = { nativeEvent: { contentOffset: { x: scrollX } } };
	return (
		<View ref={frame}>
			<Animated.ScrollView
				contentContainerStyle={{ paddingHorizontal: side }}
				decelerationRate="fast"
				disableIntervalMomentum
				horizontal
				// Also when the screen is no longer covered.
				onLayout={({ nativeEvent }) => nativeEvent.layout.width > 0 && restore()}
				onScroll={Animated.event([offset], { ...onUILayer, listener: didScroll })}
				// Browsers stop at each page, phones where the interval says.
				pagingEnabled
				ref={strip}
				scrollEventThrottle={16}
				showsHorizontalScrollIndicator={false}
				snapToInterval={pageWidth}
				style={{ ...styles.strip, ...stopsBeside(side) }}
				tabIndex={isPlain ? 0 : undefined}
			>
				{items.map((item, place) => (
					<View key={keyOf(item, place)} style={[styles.page, { width: pageWidth }]}>
						{renderPage(item, place)}
					</View>
				))}
			</Animated.ScrollView>
		</View>
	);
}

/** Only browsers know it. */
const stopsBeside = (side: number) => ({ scrollPaddingLeft: side });

const styles = StyleSheet.create({ strip: { flexGrow: 0 }, page: { flexGrow: 1 } });

/** Acts every so many milliseconds, as long as no other screen lies above. */
function useWhileOnShow(interval: number | undefined, action: () => void) {
	const act = useSteadyAction(action);
	useFocusEffect(
		useCallback(() => {
			if (!interval || interval < 0) return;
			const timer = setInterval(act, interval);
			return () => clearInterval(timer);
		}, [act, interval]),
	);
}
