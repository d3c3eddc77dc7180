/*
 * Shows objects on a full-screen map as pins and clusters, with a card for the selected one.
 * Layout, camera moves and new objects all update one `view`, from which `Markers` works out what
 * to group and draw. `useSelection` holds the selected object apart from the one on the card,
 * since the opener of the map can take over showing and hiding the card. Pins, card and callbacks
 * come from the route's params, wrapped so that they are read through `value`.
 */
import type { RouteProp } from '@react-navigation/native';
import { Fragment, type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { MapSurfaceHandle } from '@/platform/contracts/MapSurface';
import { MapSurface } from '@/platform/maps/MapSurface';
import { MapButtons } from '@/ui/map/MapButtons';
import { MapInfoView } from '@/ui/map/MapInfoView';
import { showUserPosition } from '@/ui/map/showUserPosition';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Roles, useTheme } from '@/ui/theme/theme';
import { groupObjects } from '../../model/groupObjects';
import {
	chooseMarkers,
	type MapObject,
	type MapView,
	moveView,
	openingRegion,
	openView,
	regionOfObjects,
	resizeView,
} from '../../model/objectMap';
import type { HotelMapParams, HotelModalRoutes } from '../../routes';
import { Cluster } from './Cluster';

/** Milliseconds between the map being ready and the first markers. */
const HEAD_START = 100;

/** A full-screen map of one hotel or of several objects. */
export function HotelMap({ route: { params } }: { route: RouteProp<HotelModalRoutes, 'Map'> }) {
	const { objects, showsObjectsLocationButton = true, showsUserLocationButton = true } = params;
	const theme = useTheme();
	const map = useRef<MapSurfaceHandle>(null);
	const [isReady, setReady] = useState(false);
	const [view, setView] = useState(() => openView(params));
	const [shown, setShown] = useState(objects);
	// Setting state during the render makes React render again before the children, so new objects
	// aren't drawn with a view chosen for the old ones. `chooseMarkers` is passed as an updater
	// and receives the current view.
	if (shown !== objects) {
		setShown(objects);
		setView(chooseMarkers);
	}
	const { selected, card, select } = useSelection(params, map);

	const showObjects = () => {
		AnalyticsHelper.addTapButtonEvent('zoom_on_hotels', 'Map');
		// With no objects, or no region for them, the button leaves the camera where it is.
		const region = objects.length > 0 && openingRegion(params);
		if (region) map.current?.animateToRegion(region);
	};
	// A press on the map clears the selection, except when it landed on a marker; otherwise it
	// would undo the choice that the marker's own handler makes.
	return (
		<View
			onLayout={({ nativeEvent: { layout } }) => setView(resizeView(layout))}
			style={styles.fill}
		>
			<MapSurface
				colorScheme={theme}
				initialRegion={view.region}
				loadingBackground={Roles[theme].page}
				onPress={({ isOnMarker }) => !isOnMarker && select()}
				onReady={() => setTimeout(() => setReady(true), HEAD_START)}
				onRegionChangeComplete={(region) => setView(moveView(region))}
				ref={map}
				style={styles.fill}
				testID={TestIDGenerator.Map.view}
			>
				{isReady && (
					<Markers map={map} onSelect={select} params={params} selected={selected} view={view} />
				)}
			</MapSurface>
			<MapButtons
				onHotelsPress={showsObjectsLocationButton ? showObjects : undefined}
				onLocationPress={showsUserLocationButton ? () => showUserPosition(map) : undefined}
			/>
			<MapInfoView>{card && params.mapInfoComponent?.value(card)}</MapInfoView>
		</View>
	);
}

/** The object selected by the user or by the params, and the one that the card shows. */
function useSelection(params: HotelMapParams, map: RefObject<MapSurfaceHandle | null>) {
	const { isSingleObjectMode, selectedObject, showInfoViewOnTap = true } = params;
	const [selected, setSelected] = useState<MapObject>();
	const [card, setCard] = useState<MapObject>();

	// With `onShowInfoView` the opener shows the object itself and `card` isn't set.
	// `onHideInfoView` gets a function that clears the card, so the opener decides when it
	// disappears. Without these callbacks the card simply follows the selection.
	const showCard = (object?: MapObject) => {
		const { onShowInfoView, onHideInfoView } = params;
		if (isSingleObjectMode || !showInfoViewOnTap) return;
		if (object && onShowInfoView) onShowInfoView.value(object);
		else if (!object && onHideInfoView) onHideInfoView.value(() => setCard(undefined));
		else setCard(object);
	};
	// Called without an object it deselects: the card is hidden and the camera stays. With one,
	// the map also centres on it.
	const select = (object?: MapObject) => {
		setSelected(object);
		showCard(object);
		if (!object) return;
		AnalyticsHelper.addTapButtonEvent('pin', 'Map');
		const { lat: latitude, lng: longitude } = object.location;
		map.current?.animateToCenter({ latitude, longitude });
	};
	// `select` is new in each render. The effect event lets the effect below call the latest one
	// while running only when `selectedObject` changes.
	const follow = useEffectEvent(select);
	useEffect(() => {
		if (selectedObject) follow(selectedObject);
	}, [selectedObject]);
	return { selected, card, select };
}

interface MarkersProps {
	map: RefObject<MapSurfaceHandle | null>;
	params: HotelMapParams;
	view: MapView;
	selected: MapObject | undefined;
	onSelect: (object?: MapObject) => void;
}

function Markers({ map, params, view, selected, onSelect }: MarkersProps) {
	const { objects, filterObjects, onMapItemPress, clusteringEnabled = true } = params;
	const { region, box, zoom } = view;
	// The filter needs both a region and a selected object; until then all objects are wanted.
	const wanted =
		filterObjects && region && selected ? filterObjects.value(objects, region, selected) : objects;
	// Reversed, because the first object must lie on top.
	const drawn = wanted.toReversed();
	// Without a box, or with clustering turned off, each object gets its own pin.
	const { alone, groups } =
		clusteringEnabled && box ? groupObjects(drawn, box, zoom) : { alone: drawn, groups: [] };

	// The caller's function builds the pin and is handed just the action for a tap.
	const pinOf = (object: MapObject) =>
		params.mapItemToPin.value(object, () => {
			// A second tap deselects the object.
			onSelect(object === selected ? undefined : object);
			// Runs after the selection has been passed on. The index counts in drawing order, so
			// of two objects the first one is reported as 1.
			onMapItemPress?.value(object, drawn.indexOf(object));
		});
	// The selected object comes last, so that its pin lies on top and shows even if the object is
	// inside a cluster. The fragment's own key keeps it apart from the same object's pin in
	// `alone`.
	return (
		<>
			{groups.map(({ id, center, members }) => (
				<Cluster
					{...center}
					count={members.length}
					key={id}
					onPress={() => {
						// Tapping a cluster moves the camera to the region of its members and
						// selects nothing.
						const area = regionOfObjects(members);
						if (area) map.current?.animateToRegion(area);
					}}
					testID={`hotel-cluster-${id}`}
				/>
			))}
			{alone.map(pinOf)}
			{selected && <Fragment key="selected">{pinOf(selected)}</Fragment>}
		</>
	);
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
