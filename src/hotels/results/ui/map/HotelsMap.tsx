import { useDeferredValue, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import type { HotelResult } from '@/core/hotels/HotelResult';
import type { MapArea } from '@/core/maps/MapHelpers';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { MapMarker } from '@/platform/maps/MapMarker';
import { MapSurface } from '@/platform/maps/MapSurface';
import { MapButtons } from '@/ui/map/MapButtons';
import { MapInfoView } from '@/ui/map/MapInfoView';
import { MapNote } from '@/ui/map/MapNote';
import { showUserPosition } from '@/ui/map/showUserPosition';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { Roles, useTheme } from '@/ui/theme/theme';
import type { HotelsStore } from '../../data/HotelsStore';
import { dotsInView, goToHotels, pinsInView } from '../../model/hotelsMap';
import { HotelInfoView } from './HotelInfoView';
import { MapControl } from './MapControl';
import { PricePin } from './PricePin';

interface HotelsMapProps {
	store: HotelsStore;
	/**
	 * Opens the hotel of the card. Absent on the map beside a list, which has neither a card nor
	 * buttons.
	 */
	onOpenHotel?: (hotel: HotelResult) => void;
	/** The search is over, and no hotel passes the filters. */
	isEmpty: boolean;
}

/** The hotels of a search on a map, which searches for more when it is moved. */
export function HotelsMap({ store, onOpenHotel, isEmpty }: HotelsMapProps) {
	const theme = useTheme();
	const [control] = useState(() => new MapControl(store));
	const { map } = control;
	const [isReady, setReady] = useState(false);
	useEffect(() => control.open(), [control]);
	return (
		<View onLayout={({ nativeEvent }) => control.setSize(nativeEvent.layout)} style={styles.fill}>
			<MapSurface
				colorScheme={theme}
				initialRegion={control.start}
				loadingBackground={Roles[theme].page}
				onPress={({ isOnMarker }) => !isOnMarker && control.tapGround()}
				onReady={() => {
					control.setReady();
					setReady(true);
				}}
				onRegionChangeComplete={(area, isGesture) => control.didMove(area, isGesture)}
				ref={map}
				style={styles.fill}
				testID={TestIDGenerator.Map.view}
			>
				{isReady && <Markers control={control} />}
			</MapSurface>
			{onOpenHotel && (
				<>
					<Buttons control={control} />
					<Card isEmpty={isEmpty} onOpen={onOpenHotel} store={store} />
				</>
			)}
		</View>
	);
}

/** Deferred: pins are often removed and added again at once, and the gap should not be visible. */
function Markers({ control }: { control: MapControl }) {
	const pins = useDeferredValue(useStore(control.store, useShallow(pinsInView)));
	const dots = useDeferredValue(useStore(control.store, useShallow(dotsInView)));
	return (
		<>
			{pins.map((hotel) => (
				<PricePin control={control} hotel={hotel} key={hotel.id} />
			))}
			{dots.map(({ id, location: { lat: latitude, lng: longitude } }) => (
				<MapMarker coordinate={{ latitude, longitude }} key={`${id} dot`}>
					<View style={styles.dot} />
				</MapMarker>
			))}
		</>
	);
}

function Buttons({ control }: { control: MapControl }) {
	const { store, map } = control;
	const region = useStore(store, (state) => state.mapRegion);
	// The map's region when the location button was tapped. The button is active until the region
	// changes.
	const [located, setLocated] = useState<MapArea>();
	return (
		<MapButtons
			isLocated={located !== undefined && located === region}
			onHotelsPress={() => store.setState(goToHotels)}
			onLocationPress={async () => {
				if (await showUserPosition(map)) setLocated(store.getState().mapRegion);
			}}
		/>
	);
}

type CardProps = Pick<HotelsMapProps, 'store' | 'isEmpty'> & {
	onOpen: (hotel: HotelResult) => void;
};

/** The card of the selected hotel, or a note that there are no hotels. */
function Card({ store, isEmpty, onOpen }: CardProps) {
	const hotel = useStore(store, (state) => state.selectedHotel);
	return (
		<MapInfoView>
			{hotel ? (
				<HotelInfoView hotel={hotel} key={hotel.id} onOpen={onOpen} />
			) : (
				isEmpty && (
					<View style={styles.note}>
						<MapNote text={LocalizedStrings.hotel.noResults} />
					</View>
				)
			)}
		</MapInfoView>
	);
}

const styles = StyleSheet.create({
	fill: { flex: 1 },
	// Leaves room for the buttons in the corner.
	note: {
		paddingBottom: 20,
		paddingLeft: 20,
		paddingRight: 84,
		pointerEvents: 'box-none',
		width: '100%',
	},
	dot: { backgroundColor: Colors.darkishPink, borderRadius: 5, height: 10, width: 10 },
});
