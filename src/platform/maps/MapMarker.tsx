/*
 * Shows React children at a place on the MapLibre map from `MapContext`. The component makes one
 * `div`, hands it to a library marker once the map and the library are there, and renders the
 * children into it through a portal. Separate effects keep its position, attributes and press
 * listeners up to date, so only a new map or anchor replaces the marker.
 */
import type { Marker } from 'maplibre-gl';
import { use, useEffect, useLayoutEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import type { MapMarkerProps } from '../contracts/MapSurface';
import { MapContext } from './MapContext';

function describe(
	element: HTMLElement,
	{
		zIndex,
		testID,
		accessibilityLabel,
		isButton,
	}: Pick<MapMarkerProps, 'zIndex' | 'testID' | 'accessibilityLabel'> & { isButton: boolean },
) {
	element.style.zIndex = String(zIndex);
	element.style.cursor = isButton ? 'pointer' : '';
	if (testID) element.dataset.testid = testID;
	// Without a label, the map library sets one of its own.
	element.ariaLabel = accessibilityLabel ?? '';
	// A marker with `onPress` is a button that Tab reaches. Without it, a label makes it an image,
	// and no label makes it presentational.
	element.role = isButton ? 'button' : accessibilityLabel ? 'img' : 'presentation';
	element.tabIndex = isButton ? 0 : -1;
}

const loadMap = () => import('./openMap');

export function MapMarker({
	coordinate: { latitude, longitude },
	anchor = 'center',
	zIndex = 0,
	testID,
	accessibilityLabel,
	onPress,
	children,
}: MapMarkerProps) {
	const map = use(MapContext);
	// Kept in state, so that listeners and portal stay on the same element when the marker is
	// replaced.
	const [element] = useState(() => document.createElement('div'));
	const [marker, setMarker] = useState<Marker | null>(null);

	useEffect(() => {
		if (!map) return;
		let placed: Marker | undefined;
		let isClosed = false;
		loadMap().then(({ Marker }) => {
			// The effect may have been cleaned up while the library loaded; a marker added now
			// would never be removed.
			if (isClosed) return;
			// A marker needs some position before it is added. The layout effect below sets the
			// real one.
			placed = new Marker({ element, anchor }).setLngLat([0, 0]).addTo(map);
			setMarker(placed);
		});
		return () => {
			isClosed = true;
			setMarker(null);
			placed?.remove();
		};
	}, [map, element, anchor]);

	// A layout effect, so that the content never appears at the marker's first place.
	useLayoutEffect(() => {
		marker?.setLngLat([longitude, latitude]);
	}, [marker, latitude, longitude]);

	useEffect(() => {
		describe(element, { zIndex, testID, accessibilityLabel, isButton: onPress !== undefined });
	}, [element, zIndex, testID, accessibilityLabel, onPress]);

	useEffect(() => {
		if (!onPress) return;
		const press = (event: Event) => {
			// Otherwise the map treats the click as one on its background.
			event.stopPropagation();
			onPress();
		};
		// Browsers don't turn keys into clicks on a `div`, whatever its role.
		const pressByKey = (event: KeyboardEvent) => {
			if (event.key === 'Enter' || event.key === ' ') press(event);
		};
		element.addEventListener('click', press);
		element.addEventListener('keydown', pressByKey);
		return () => {
			element.removeEventListener('click', press);
			element.removeEventListener('keydown', pressByKey);
		};
	}, [element, onPress]);

	return marker && createPortal(children, element);
}
