import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Space } from '@/ui/theme/theme';

interface Props<Item> {
	items: readonly Item[];
	keyOf: (item: Item, index: number) => string;
	cardWidth: number;
	renderCard: (item: Item, index: number) => ReactElement;
	/** What only holds the place of cards can't be scrolled. */
	isComing?: boolean;
}

/** Cards side by side. It comes to rest with one of them below the heading. */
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
			// Browsers stop at each card, phones where the interval says.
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

/** The list draws its cells again while it moves; as a component of its own a card stays as it is. */
const Cell = <Item,>({ item, index, width, renderCard }: CellProps<Item>) => (
	<View style={[styles.cell, { width }]}>{renderCard(item, index)}</View>
);

const styles = StyleSheet.create({
	// The shadows of the cards lie outside of them.
	content: { paddingBottom: Space.s, paddingRight: Space.l, paddingTop: Space.xs },
	cell: { paddingLeft: Space.l },
});
