/*
 * Wraps an itinerary in a scroll view, between an optional header and footer that scroll along
 * with it. The props other than those two go to the itinerary unchanged.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Colors, DarkColors } from '../../theme/Colors';
import { StyleHelper } from '../../theme/Style';
import { useTheme } from '../../theme/theme';
import { Itinerary, type ItineraryProps } from './Itinerary';

interface Props extends ItineraryProps {
	headerComponent?: ReactNode;
	footerComponent?: ReactNode;
}

/** An itinerary that fills a screen or a column. */
export function FlightDetailsBody({ headerComponent, footerComponent, ...itinerary }: Props) {
	const background = useTheme() === 'dark' ? DarkColors.background : Colors.background;
	const list = useRef<ScrollView>(null);
	// The empty dependency list flashes the indicators once, after the first render, when the ref
	// is already set. This hints that there is more to scroll to.
	useEffect(() => list.current?.flashScrollIndicators(), []);
	return (
		<ScrollView
			contentContainerStyle={styles.content}
			indicatorStyle={StyleHelper.indicatorStyle}
			ref={list}
			style={[StyleHelper.flex1, { backgroundColor: background }]}
		>
			{headerComponent}
			<Itinerary {...itinerary} />
			{footerComponent}
		</ScrollView>
	);
}

/**
 * Up to 700 the content fills the width; beyond that it stays at 700 and is centred.
 */
const styles = StyleSheet.create({
	/** Wide screens show a column. */
	content: { alignSelf: 'center', maxWidth: 700, width: '100%' },
});
