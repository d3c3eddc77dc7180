import { useFocusEffect } from '@react-navigation/native';
import {
	type ReactNode,
	type Ref,
	useCallback,
	useEffectEvent,
	useImperativeHandle,
	useLayoutEffect,
	useRef,
} from 'react';
import { Animated, type ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { onUILayer } from '../motion/onUILayer';

export interface Pages {
	/** The place of the one that is mostly in view. */
	inView: () => number;
	turnTo: (place: number) => void;
}

interface Props<Item> {
	items: readonly Item[];
	keyOf: (item: Item, place: number) => string;
	/** From one page to the next. Where it is narrower than the window, the neighbours are seen beside it. */
	pageWidth: number;
	/** Follows the finger, in points: for `PagingDots`, and whatever else changes from page to page. */
	scrollX: Animated.Value;
	renderPage: (item: Item, place: number) => ReactNode;
	/** The pages have nothing that the Tab key could stop at. */
	isPlain?: boolean;
	ref?: Ref<Pages>;
}

/** As wide as the window, with pages to be turned one by one. */
export function PagedStrip<Item>({
	items,
	keyOf,
	pageWidth,
	scrollX,
	renderPage,
	isPlain = false,
	ref,
}: Props<Item>) {
	const strip = useRef<ScrollView>(null);
	const place = useRef(0);
	const { width } = useWindowDimensions();
	const side = (width - pageWidth) / 2;

	useImperativeHandle(ref, () => ({
		inView: () => place.current,
		turnTo: (index) => strip.current?.scrollTo({ x: index * pageWidth }),
	}));
	// The device has been turned.
	useLayoutEffect(() => {
		strip.current?.scrollTo({ x: place.current * pageWidth, animated: false });
	}, [pageWidth]);

	const offset = { nativeEvent: { contentOffset: { x: scrollX } } };
	return (
		<Animated.ScrollView
			contentContainerStyle={{ paddingHorizontal: side }}
			decelerationRate="fast"
			disableIntervalMomentum
			horizontal
			onScroll={Animated.event<{ contentOffset: { x: number } }>([offset], {
				...onUILayer,
				listener({ nativeEvent }) {
					place.current = Math.round(nativeEvent.contentOffset.x / pageWidth);
				},
			})}
			// Browsers stop at each page, phones where the interval says.
			pagingEnabled
			ref={strip}
			scrollEventThrottle={16}
			showsHorizontalScrollIndicator={false}
			snapToInterval={pageWidth}
			style={{ ...styles.strip, ...stopsBeside(side) }}
			tabIndex={isPlain ? 0 : undefined}
		>
			{items.map((item, index) => (
				<View key={keyOf(item, index)} style={{ width: pageWidth }}>
					{renderPage(item, index)}
				</View>
			))}
		</Animated.ScrollView>
	);
}

/** Only browsers know it. */
const stopsBeside = (side: number) => ({ scrollPaddingLeft: side });

const styles = StyleSheet.create({ strip: { flexGrow: 0 } });

/** Turns pages: acts every so many milliseconds while the screen is on show, never without a number. */
export function useAutoscroll(interval: number | undefined, turn: () => void) {
	const act = useEffectEvent(turn);
	useFocusEffect(
		useCallback(() => {
			if (!interval || interval < 0) return;
			const timer = setInterval(() => act(), interval);
			return () => clearInterval(timer);
		}, [interval]),
	);
}
