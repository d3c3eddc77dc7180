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
	/**
	 * Distance between two pages. When it is smaller than the window, the neighbours are partly
	 * visible.
	 */
	pageWidth: number;
	/** The scroll position in points, for `PagingDots` and other views that follow it. */
	scrollX: Animated.Value;
	renderPage: (item: Item, place: number) => ReactNode;
	/** Milliseconds between automatic page turns; by default there are none. */
	autoscrollInterval?: number;
	/** The page of the next automatic turn. By default the next one, and the first after the last. */
	nextPage?: (inView: number) => number;
	/** The pages contain nothing that can take the keyboard focus, so the strip itself takes it. */
	isPlain?: boolean;
}

/** A horizontal list of pages, as wide as the window. */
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
	// biome-ignore lint/correctness/useExhaustiveDependencies: scroll back after a rotation
	useEffect(restore, [pageWidth]);
	useWhileOnShow(autoscrollInterval, () =>
		// Don't turn the page while the strip is scrolled out of view: it would slow down the
		// scrolling.
		frame.current?.measureInWindow(async (_x, y, _width, height) => {
			if (y + height <= 0 || y >= window.height) return;
			if (await AccessibilityInfo.isReduceMotionEnabled()) return;
			const next = nextPage ? nextPage(inView.current) : (inView.current + 1) % items.length;
			strip.current?.scrollTo({ x: next * pageWidth });
		}),
	);

	const didScroll = useSteadyAction(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
		const { contentOffset, layoutMeasurement } = nativeEvent;
		// Ignore positions while the device is rotating, and in browsers while the screen is covered
		// and has no size.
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
				// Also restores the page when the screen is uncovered.
				onLayout={({ nativeEvent }) => nativeEvent.layout.width > 0 && restore()}
				onScroll={Animated.event([offset], { ...onUILayer, listener: didScroll })}
				// Makes browsers stop at each page; phones use `snapToInterval`.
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

/** Only browsers support this style. */
const stopsBeside = (side: number) => ({ scrollPaddingLeft: side });

const styles = StyleSheet.create({ strip: { flexGrow: 0 }, page: { flexGrow: 1 } });

/** Repeats an action while the screen is in front. */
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
