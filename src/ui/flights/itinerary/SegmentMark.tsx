/*
 * Decides which flights of a trip carry a special mark, and draws it. markOf gives a kind or
 * undefined, and SegmentMark accepts only a kind, so its caller has to leave the mark out for
 * undefined. The layover rows take their colours from noticeColors too.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Trip } from '@/core/trip/Trip';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '../../images/Images';
import { Picture } from '../../images/Picture';
import { Colors } from '../../theme/Colors';
import { Fonts, useTheme } from '../../theme/theme';

/** Colours of warnings about hidden cities and self-transfers. */
export const noticeColors = {
	light: { warning: Colors.deepChestnut, selfTransfer: Colors.ultramarineBlue },
	dark: { warning: Colors.salmonTwo, selfTransfer: Colors.skyBlue },
};

/** A flight's special mark. Hidden-city travellers have no bags to recheck, so that comes first. */
export function markOf(trip: Trip, index: number) {
	// If getNumFlights gives 2, the flights at 0 and 1 can have a mark, but a third segment at 2
	// can't.
	if (index >= trip.getNumFlights()) return undefined;
	if (trip.isHiddenCity()) return 'hiddenCity';
	// layoverAfter asks the same for the same index, so this mark stands on the flight before the
	// transfer.
	return trip.isVirtualInterlineSegmentAtIndex(index) ? 'selfTransfer' : undefined;
}

/** "BACKPACK ONLY" or "Self-transfer", after the details of a flight. */
export function SegmentMark({ kind }: { kind: 'hiddenCity' | 'selfTransfer' }) {
	const colors = noticeColors[useTheme()];
	const { noCheckedBag, selfTransfer } = LocalizedStrings.flights;
	// This one flag picks the colour, icon, size and wording, so a further kind would be drawn as
	// a self-transfer until each of these choices is extended.
	const isHiddenCity = kind === 'hiddenCity';
	const color = isHiddenCity ? colors.warning : colors.selfTransfer;
	return (
		<View style={styles.mark}>
			<Picture
				size={15}
				source={isHiddenCity ? Images.flights.warning : Images.flights.tourist}
				tint={color}
			/>
			<Text numberOfLines={1} style={[styles.text, isHiddenCity && styles.small, { color }]}>
				{isHiddenCity ? inCapitals(noCheckedBag) : selfTransfer}
			</Text>
		</View>
	);
}

/**
 * `small` has to follow `text` in the style array, or its size of 11 for the capitals would lose
 * to 13.
 */
const styles = StyleSheet.create({
	mark: { alignItems: 'center', flexDirection: 'row', gap: 6 },
	text: { flexShrink: 1, fontFamily: Fonts.medium, fontSize: 13 },
	small: { fontSize: 11, letterSpacing: 0.3 },
});
