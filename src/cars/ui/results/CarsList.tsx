/*
 * Lists the offers in rows whose heights are calculated and not measured. The same `rows` give the
 * list its positions and each row its fixed height, so scrolling and drawing agree. What comes
 * into view is reported through `onSee` and also drives the fading of the rows.
 */
import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { FadedAtEdges } from '@/ui/lists/FadedAtEdges';
import { useItemsInView } from '@/ui/lists/useItemsInView';
import { useHasTabletWidth } from '@/ui/screen/useHasTabletWidth';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import type { CarOffer } from '../../model/CarOffer';
import { carRowGap, carRows } from '../carCells';
import { CarCard, CarCardWide } from './cards/CarCard';

interface Props {
	/**
	 * Must stay the same array while the offers are unchanged, since another array scrolls the
	 * list back to the top. Their contract tokens serve as keys, so they must be unique.
	 */
	offers: readonly CarOffer[];
	isRefreshing: boolean;
	onRefresh: () => void;
	onPress: (offer: CarOffer) => void;
	/** Called with the visible offers and the index of the first one. */
	onSee: (offers: readonly CarOffer[], place: number) => void;
}

export function CarsList({ offers, isRefreshing, onRefresh, onPress, onSee }: Props) {
	const { fontScale } = useWindowDimensions();
	const list = useRef<FlatList<CarOffer>>(null);
	const { inView, onViewableItemsChanged } = useItemsInView(offers, onSee);
	const isWide = useHasTabletWidth();
	// Chosen by the same flag as the heights below; a card of the other kind wouldn't fit its row.
	const Card = isWide ? CarCardWide : CarCard;
	// Wide rows are 200 high with gaps of 20, so they start at 0, 220 and 440.
	const rows = carRows(offers, fontScale, isWide);

	// biome-ignore lint/correctness/useExhaustiveDependencies: other offers are read from the top
	useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [offers]);

	// The zeros in `getItemLayout` stand in for an index without a row, as in an empty list.
	return (
		<FlatList
			contentContainerStyle={[styles.content, isWide && styles.wide]}
			data={offers}
			getItemLayout={(_, index) => ({ index, length: 0, offset: 0, ...rows[index] })}
			initialNumToRender={3}
			ItemSeparatorComponent={Gap}
			keyExtractor={({ contract_token }) => contract_token}
			onRefresh={onRefresh}
			onViewableItemsChanged={onViewableItemsChanged}
			ref={list}
			refreshing={isRefreshing}
			renderItem={({ item, index }) => (
				<FadedAtEdges
					duration={100}
					inView={inView}
					place={index}
					style={{ height: rows[index]?.length }}
				>
					<Card offer={item} onPress={onPress} />
				</FadedAtEdges>
			)}
			testID={TestIDGenerator.Cars.list}
			windowSize={11}
		/>
	);
}

/**
 * As high as the gap that `carRows` adds to each offset.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
	content: { padding: 10 },
	wide: { paddingHorizontal: 20 },
	gap: { height: carRowGap },
});
