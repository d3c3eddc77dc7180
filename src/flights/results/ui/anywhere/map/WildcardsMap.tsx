import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MapArea } from '@/core/maps/MapHelpers';
import type { Destination } from '@/flights/results/model/anywhere/Destination';
import { compareTrips, type Size, tripsToFit } from '@/flights/results/model/anywhere/mapPins';
import type { MapSurfaceHandle } from '@/platform/contracts/MapSurface';
import { MapSurface } from '@/platform/maps/MapSurface';
import { AnimatedProgressBar } from '@/ui/screen/AnimatedProgressBar';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Roles, useTheme } from '@/ui/theme/theme';
import { USUAL_SIZE, usePinPlacement } from './PinPlacement';
import { WildcardDotPin, WildcardPin } from './WildcardPin';

interface Props {
	/**
	 * Identifies the search: the map shows all results of each search once, and then stays where the
	 * user moves it.
	 */
	searchKey: string;
	trips: readonly Destination[];
	isPending: boolean;
	selectedCity: string | undefined;
	onReady: () => void;
	/** Called with undefined when the user taps elsewhere. */
	onSelect: (trip: Destination | undefined) => void;
	onAreaChange: (area: MapArea) => void;
}

/** Keeps the outermost prices inside the map. */
const FIT_PADDING = {
	top: USUAL_SIZE.height / 2,
	bottom: USUAL_SIZE.height / 2,
	left: USUAL_SIZE.width / 2,
	right: USUAL_SIZE.width / 2,
};

/** Milliseconds. Some maps also report a tap on a pin as a tap on the map. */
const SAME_TAP = 250;

export function WildcardsMap({
	searchKey,
	trips,
	isPending,
	selectedCity,
	onReady,
	onSelect,
	onAreaChange,
}: Props) {
	const theme = useTheme();
	const map = useRef<MapSurfaceHandle>(null);
	const [isReady, setReady] = useState(false);
	const [size, setSize] = useState<Size>();
	const settledSearch = useRef<string>(undefined);
	const lastPinPress = useRef(-SAME_TAP);

	useEffect(() => {
		if (!isReady || !size || trips.length === 0 || settledSearch.current === searchKey) return;
		settledSearch.current = searchKey;
		const shown = tripsToFit(trips, (size.width - USUAL_SIZE.width) / size.height);
		map.current?.fitToCoordinates(
			shown.map(({ coordinate }) => coordinate),
			FIT_PADDING,
		);
	}, [isReady, size, trips, searchKey]);
	// Placed only once all results fit: prices placed before would keep cheaper ones out.
	const { priced, placement } = usePinPlacement(map, isReady ? size : undefined, trips);

	const isPriced = ({ city }: Destination) => city === selectedCity || priced.has(city);
	const pins = trips.filter(isPriced).sort((one, other) => compareTrips(other, one));
	return (
		<View
			// Browsers give a covered map no size: new results are placed when it is visible again.
			onLayout={({ nativeEvent: { layout } }) => setSize(layout.width > 0 ? layout : undefined)}
			style={styles.fill}
		>
			<MapSurface
				colorScheme={theme}
				loadingBackground={Roles[theme].surface}
				onPress={({ isOnMarker }) => {
					if (!isOnMarker || performance.now() - lastPinPress.current > SAME_TAP)
						onSelect(undefined);
				}}
				onReady={() => {
					setReady(true);
					onReady();
				}}
				onRegionChangeComplete={(area, isGesture) => {
					placement?.place();
					// The map has moved by itself, to show all results or after the screen was turned.
					if (!isGesture) return;
					settledSearch.current = searchKey;
					onAreaChange(area);
					onSelect(undefined);
				}}
				ref={map}
				style={styles.fill}
				testID={TestIDGenerator.Map.view}
			>
				{isReady && (
					<>
						{trips
							.filter((trip) => !isPriced(trip))
							.map((trip) => (
								<WildcardDotPin key={`${trip.city}-dot`} trip={trip} />
							))}
						{pins.map((trip) => (
							<WildcardPin
								key={trip.city}
								isSelected={trip.city === selectedCity}
								onMeasured={(city, size) => placement?.setSize(city, size)}
								onPress={(pressed) => {
									lastPinPress.current = performance.now();
									onSelect(pressed);
								}}
								trip={trip}
							/>
						))}
					</>
				)}
			</MapSurface>
			{isPending && (
				<View style={styles.progress}>
					<AnimatedProgressBar />
				</View>
			)}
		</View>
	);
}

const styles = StyleSheet.create({
	fill: { flex: 1 },
	progress: { left: 0, position: 'absolute', right: 0, top: 0, zIndex: 10 },
});
