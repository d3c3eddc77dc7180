import { useState } from 'react';
import { type GestureResponderEvent, StyleSheet, Text, View } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { findNearestIndex } from '@/ui/charts/findNearestIndex';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { Colors } from '@/ui/theme/Colors';
import { DarkColors } from '@/ui/theme/DarkColors';
import { Fonts } from '@/ui/theme/Fonts';
import { themedStyle } from '@/ui/theme/themedStyle';
import { useTheme } from '@/ui/theme/useTheme';
import type { PricePoint } from '../../model/prediction/PricePrediction';
import { PriceChart } from './PriceChart';

interface Props {
	history: readonly PricePoint[];
	width: number;
	height: number;
}

/** The chart with the price of the day under the finger; at first, of the last day. */
export function ScrubbedChart({ history, width, height }: Props) {
	const styles = getStyles(useTheme());
	const [place, setPlace] = useState<number>();
	const [isScrubbing, setScrubbing] = useState(false);

	const times = history.map(({ time }) => time * 1000);
	const point = history.at(place === undefined ? -1 : findNearestIndex(times, place / width));
	const follow = ({ nativeEvent }: GestureResponderEvent) => {
		setPlace(Math.min(Math.max(nativeEvent.locationX, 0), width));
	};
	return (
		<View
			onMoveShouldSetResponder={() => true}
			onResponderGrant={(event) => {
				setScrubbing(true);
				follow(event);
			}}
			onResponderMove={follow}
			onResponderRelease={() => setScrubbing(false)}
			onResponderTerminate={() => setScrubbing(false)}
			onResponderTerminationRequest={() => false}
			onStartShouldSetResponder={() => true}
			style={[styles.frame, { height, width }]}
		>
			{/* Touches are measured from the frame's edge, so nothing inside may catch them. */}
			<View style={styles.untouchable}>
				{isScrubbing && <View style={[styles.scrubLine, { left: (place ?? 0) - 1 }]} />}
				<PriceChart
					height={height}
					marked={place !== undefined && !isScrubbing ? point : undefined}
					points={history}
					width={width}
				/>
				{point && (
					<View style={styles.caption}>
						<PriceWithCurrencyText price={point.price / 100} style={styles.price} />
						<Text style={styles.date}>{DateFormatter.priceHistoryFormat(point.time * 1000)}</Text>
					</View>
				)}
			</View>
		</View>
	);
}

const palette = {
	light: { border: Colors.whiteSix, price: Colors.marine, date: Colors.battleshipGrey },
	dark: {
		border: DarkColors.pinkishGreySeven,
		price: DarkColors.marine,
		date: DarkColors.battleshipGrey,
	},
};

const getStyles = themedStyle(palette, ({ border, price, date }) =>
	StyleSheet.create({
		frame: { borderColor: border, borderWidth: 1, overflow: 'hidden' },
		untouchable: { flex: 1, pointerEvents: 'none' },
		scrubLine: {
			backgroundColor: Colors.lightblueTwo,
			bottom: 0,
			position: 'absolute',
			top: 0,
			width: 2,
		},
		caption: {
			alignItems: 'baseline',
			bottom: 8,
			flexDirection: 'row',
			gap: 8,
			left: 10,
			position: 'absolute',
		},
		price: { color: price, fontFamily: Fonts.medium, fontSize: 16 },
		date: { color: date, fontFamily: Fonts.light, fontSize: 13 },
	}),
);
