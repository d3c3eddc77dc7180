import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { MapHelpers } from '@/core/maps/MapHelpers';
import type { MapSurfaceHandle } from '@/platform/contracts/MapSurface';
import { MapLine } from '@/platform/maps/MapLine';
import { MapMarker } from '@/platform/maps/MapMarker';
import { MapSurface } from '@/platform/maps/MapSurface';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Roles, useTheme } from '@/ui/theme/theme';
import type { TopSavingsWinner } from '../../../model/deals/TopSavingsWinner';

/**
 * A static map of the winner's route, with the part that was flown and the part that was only paid
 * for.
 */
export function RouteMap({ winner }: { winner: TopSavingsWinner }) {
	const theme = useTheme();
	const map = useRef<MapSurfaceHandle>(null);
	const [isReady, setReady] = useState(false);

	useEffect(() => {
		if (!isReady) return;
		const frame = requestAnimationFrame(() =>
			map.current?.fitToCoordinates(placesOf(winner), fitPadding),
		);
		return () => cancelAnimationFrame(frame);
	}, [isReady, winner]);

	return (
		<MapSurface
			colorScheme={theme}
			initialRegion={regionOf(winner)}
			isInteractive={false}
			loadingBackground={Roles[theme].note}
			onReady={() => setReady(true)}
			ref={map}
			showsUserPosition={false}
			style={styles.map}
		>
			<Route {...winner} />
		</MapSurface>
	);
}

function Route(winner: TopSavingsWinner) {
	const { source, stop, ticketed } = winner;
	return (
		<>
			<MapLine color={Colors.clearBlueTwo} from={source} to={stop} width={4} />
			<MapLine
				color={Colors.darkishPink}
				dashes={DeviceProfile.isIOS ? dashes : undefined}
				from={stop}
				to={ticketed}
				width={2}
			/>
			{placesOf(winner).map((place, index) => (
				<MapMarker anchor="bottom" coordinate={place} key={'ABC'.charAt(index)} zIndex={3 - index}>
					<Picture source={Images.dashboard.topSavingsMapMarker} />
					<Text style={styles.letter}>{'ABC'.charAt(index)}</Text>
				</MapMarker>
			))}
		</>
	);
}

const dashes = [3, 6] as const;

const placesOf = ({ source, stop, ticketed }: TopSavingsWinner) => [source, stop, ticketed];

/** Roughly the region that the map shows once it is ready. */
const regionOf = (winner: TopSavingsWinner) =>
	MapHelpers.getRegionForObjects(
		placesOf(winner).map(({ latitude: lat, longitude: lng }) => ({ location: { lat, lng } })),
	);

/** Extra space at the top, because a pin is above its coordinate. */
const fitPadding = { top: 90, left: 50, right: 50, bottom: 20 };

const styles = StyleSheet.create({
	// Rendered at double size and scaled down, to show more of the map with smaller labels.
	map: { height: '200%', transform: [{ scale: 0.5 }], transformOrigin: 'top left', width: '200%' },
	letter: {
		color: Colors.white,
		fontFamily: Fonts.bold,
		fontSize: 26,
		left: 0,
		position: 'absolute',
		right: 0,
		textAlign: 'center',
		top: 11,
	},
});
