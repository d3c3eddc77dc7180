/*
 * Draws one deck as a grid: a line of column letters, then the rows with their seats between two
 * spaces for exit arrows. Who sits where comes in as a map from seat code to traveller number, and
 * a tap only reports the code of the seat. All measures follow from the given seat size, so
 * letters and seats stay in line.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { chosen } from '@/ui/buttons/chosen';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Radius, Roles, themedStyle, useTheme } from '@/ui/theme/theme';
import { type Deck, EXIT_WIDTH, SEAT_MARGIN, type SeatCell } from '../../model/seatMap';

interface Props {
	/**
	 * Rows are keyed by their number, so a number may occur only once within a deck.
	 */
	deck: Deck;
	/** The number of the traveller on each seat, by seat code. */
	holders: ReadonlyMap<string | null | undefined, number>;
	/** The side of a seat. */
	size: number;
	/**
	 * Also called for a seat that already has a holder; the parent decides what such a tap means.
	 */
	onChoose: (code: string) => void;
}

/** One deck of the plane, from front to back. */
export function SeatDeck({ deck: { letters, rows }, holders, size, onChoose }: Props) {
	const styles = getStyles(useTheme(), size);
	return (
		<View>
			<View style={styles.letters}>
				{letters.map((letter, index) => (
					// biome-ignore lint/suspicious/noArrayIndexKey: aisles have no letter
					<Text allowFontScaling={false} key={index} style={[styles.cell, styles.text]}>
						{letter}
					</Text>
				))}
			</View>
			{rows.map(({ number, isExit, cells }) => (
				<View key={number} style={styles.row}>
					<ExitArrow direction="left" isVisible={isExit} size={size} />
					{cells.map(({ kind, code }, index) => (
						<Seat
							code={code}
							holder={kind === 'aisle' || kind === 'gap' ? undefined : holders.get(code)}
							// biome-ignore lint/suspicious/noArrayIndexKey: aisles have no code
							key={index}
							kind={kind}
							onChoose={onChoose}
							row={number}
							size={size}
						/>
					))}
					<ExitArrow direction="right" isVisible={isExit} size={size} />
				</View>
			))}
		</View>
	);
}

interface SeatProps extends SeatCell {
	/**
	 * Printed in the aisle cells, which carry the row number in place of a seat.
	 */
	row: number;
	/**
	 * Undefined if nobody holds the seat. Aisles and gaps skip the lookup, because travellers
	 * without a seat are in the map under null or undefined, and a cell without a code could
	 * otherwise match them.
	 */
	holder?: number;
	size: number;
	/**
	 * Compared by identity like the other props, so the memo can skip a seat only while this stays
	 * the same function.
	 */
	onChoose: (code: string) => void;
}

/** Memoized, because a deck has hundreds of seats and a tap changes two. */
const Seat = memo(function Seat({ kind, code, row, holder, size, onChoose }: SeatProps) {
	const styles = getStyles(useTheme(), size);
	if (kind === 'aisle') {
		return (
			<Text allowFontScaling={false} style={[styles.cell, styles.text]}>
				{row}
			</Text>
		);
	}
	if (kind === 'gap') return <View style={styles.cell} />;
	// Returns before the button is built, so a taken seat can't be pressed.
	if (kind === 'taken') return <View style={[styles.cell, styles.taken]} />;
	// The remaining seats can be chosen. A screen reader gets the code alone for a free seat, or
	// for example "2: 14C" if the second traveller holds it.
	return (
		<Pressable
			{...chosen(holder !== undefined)}
			accessibilityLabel={holder === undefined ? code : `${holder}: ${code}`}
			accessibilityRole="button"
			onPress={() => onChoose(code)}
			style={[styles.cell, styles.free, holder !== undefined && styles.chosen]}
		>
			{holder !== undefined && (
				<Text allowFontScaling={false} style={[styles.text, styles.holder]}>
					{holder}
				</Text>
			)}
		</Pressable>
	);
});

interface ArrowProps {
	direction: 'left' | 'right';
	isVisible: boolean;
	size: number;
}

/** Marks an emergency exit at the end of a row. Other rows keep the space free. */
function ExitArrow({ direction, isVisible, size }: ArrowProps) {
	const styles = getStyles(useTheme(), size);
	return (
		<View style={styles.exit}>
			{isVisible && (
				<View style={[styles.arrow, direction === 'left' ? styles.left : styles.right]} />
			)}
		</View>
	);
}

/**
 * The colours of a chosen seat and its number are swapped between the themes, so that the seat
 * stands out from either background.
 */
const palette = {
	light: {
		label: Roles.light.mutedText,
		taken: '#d8e2e7',
		free: '#6db1d6',
		chosen: '#062543',
		holder: Colors.white,
	},
	dark: {
		label: Roles.dark.mutedText,
		taken: '#3b444b',
		free: '#6db1d6',
		chosen: Colors.white,
		holder: '#062543',
	},
};

/**
 * The letters are padded by the width that the exit arrows take in each row, which puts every
 * letter above its column. The number's line height equals the seat's side, which centres it, and
 * its font is half of that, rounded down: 33 gives 16. The arrow is a box without size whose
 * bottom border forms a triangle pointing up; the rotations turn it outwards.
 */
const getStyles = themedStyle(palette, (colors, size?: number) =>
	StyleSheet.create({
		letters: { flexDirection: 'row', paddingHorizontal: EXIT_WIDTH },
		row: { flexDirection: 'row' },
		cell: {
			borderRadius: Radius.small,
			height: size,
			justifyContent: 'center',
			margin: SEAT_MARGIN,
			width: size,
		},
		text: {
			color: colors.label,
			fontFamily: Fonts.medium,
			fontSize: size && Math.floor(size / 2),
			lineHeight: size,
			textAlign: 'center',
		},
		taken: { backgroundColor: colors.taken },
		// Windows' contrast themes remove the background, but draw this border.
		free: { backgroundColor: colors.free, borderColor: Colors.transparent, borderWidth: 1 },
		chosen: { backgroundColor: colors.chosen },
		holder: { color: colors.holder },
		exit: { alignItems: 'center', justifyContent: 'center', width: EXIT_WIDTH },
		arrow: {
			borderBottomColor: 'red',
			borderBottomWidth: 8,
			borderColor: 'transparent',
			borderLeftWidth: 8,
			borderRightWidth: 8,
			height: 0,
			width: 0,
		},
		left: { transform: [{ rotate: '-90deg' }] },
		right: { transform: [{ rotate: '90deg' }] },
	}),
);
