import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Space } from '@/ui/theme/theme';

interface Props<Item> {
	items: readonly Item[];
	keyOf: (item: Item, index: number) => string;
	cardWidth: number;
	renderCard: (item: Item, index: number) => ReactElement;
	/** Disables scrolling while the cards are placeholders. */
	isComing?: boolean;
}

/** A horizontal list of cards that snaps to each card. */
export function CardStrip<Item>({ items, keyOf, cardWidth, renderCard, isComing }: Props<Item>) {
	const step = cardWidth + Space.l;
	return (
		<FlatList
			contentContainerStyle={styles.content}
			data={items}
			decelerationRate="fast"
			disableIntervalMomentum
			getItemLayout={(_, index) => ({ index, length: step, offset: step * index })}
			horizontal
			initialNumToRender={3}
			keyExtractor={keyOf}
			// Makes browsers stop at each card; phones use `snapToInterval`.
			pagingEnabled
			renderItem={({ item, index }) => (
				<Cell index={index} item={item} renderCard={renderCard} width={step} />
			)}
			scrollEnabled={!isComing}
			showsHorizontalScrollIndicator={false}
			snapToInterval={step}
		/>
	);
}

type CellProps<Item> = Pick<Props<Item>, 'renderCard'> & {
	item: Item;
	index: number;
	width: number;
};

/**
 * A separate component, so that cards don't render again when the list renders its cells during
 * scrolling.
 */
const Cell = <Item,>({ item, index, width, renderCard }: CellProps<Item>) => (
	<View style={[styles.cell, { width }]}>{renderCard(item, index)}</View>
);

const styles = StyleSheet.create({
	// Space for the cards' shadows.
	content: { paddingBottom: Space.s, paddingRight: Space.l, paddingTop: Space.xs },
	cell: { paddingLeft: Space.l },
});
