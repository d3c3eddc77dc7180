/*
 * Shows items of any type as pages of a horizontal strip, with dots below. The strip and the dots
 * get the same scroll value and page width, which keeps them in step.
 */
import { type ReactNode, useState } from 'react';
import { Animated, useWindowDimensions, View } from 'react-native';
import { PagedStrip } from '@/ui/lists/PagedStrip';
import { PagingDots } from '@/ui/lists/PagingDots';
import { keptForScreenReaders } from '@/ui/text/keptForScreenReaders';
import { Roles, useTheme } from '@/ui/theme/theme';

interface Props<Item> {
	items: readonly Item[];
	keyOf: (item: Item) => string;
	cardWidth: number;
	/** Space between two cards. */
	gap: number;
	renderCard: (item: Item) => ReactNode;
}

/** Swipeable cards with their neighbours partly visible. */
export function CardPager<Item>({ items, keyOf, cardWidth, gap, renderCard }: Props<Item>) {
	const { accent, line } = Roles[useTheme()];
	// Created once and kept in state; a new value on each render would lose the scroll position.
	const [scrollX] = useState(() => new Animated.Value(0));
	const window = useWindowDimensions();
	// A page is a card plus half a gap on each side. For a card of 300 and a gap of 24 that is
	// 324, but a window of 320 limits it to 296, which leaves 272 for the card.
	const pageWidth = Math.min(cardWidth + gap, window.width - gap);
	return (
		<View>
			<PagedStrip
				isPlain
				items={items}
				keyOf={keyOf}
				pageWidth={pageWidth}
				renderPage={(item) => (
					<View {...keptForScreenReaders} style={{ flexGrow: 1, marginHorizontal: gap / 2 }}>
						{renderCard(item)}
					</View>
				)}
				scrollX={scrollX}
			/>
			<PagingDots
				activeDotColor={accent}
				data={items}
				inActiveDotColor={line}
				inActiveDotOpacity={1}
				scrollX={scrollX}
				width={pageWidth}
			/>
		</View>
	);
}
