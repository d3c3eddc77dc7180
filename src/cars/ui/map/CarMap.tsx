/*
 * Shows one place on a map, with a pin and a button that leads to directions. The map is drawn
 * first, and its `onReady` sets the state that lets the pin and the button appear. The button
 * hands the same route params to `showWay`, which leaves the app through a link.
 */
import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Router } from '@/core/backend/Router';
import { Constants } from '@/core/constants/Constants';
import { avoidGMS } from '@/core/device/avoidGMS';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { links } from '@/platform/links/links';
import { MapMarker } from '@/platform/maps/MapMarker';
import { MapSurface } from '@/platform/maps/MapSurface';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { Roles, Space, useTheme } from '@/ui/theme/theme';
import type { CarMapParams, CarOverlayRoutes } from '../../routes';

/** Degrees: a few streets around the desk. */
const span = { latitudeDelta: 0.043, longitudeDelta: 0.034 };

/** Android's pin is drawn a little below the centre. */
const northOfPin = DeviceProfile.isAndroid ? 0.00025 : 0;

/** The place of pick-up or drop-off on a map. */
export function CarMap({ route }: { route: RouteProp<CarOverlayRoutes, 'CarMap'> }) {
	const { lat: latitude, lng: longitude, title } = route.params;
	const theme = useTheme();
	// The button floats over the map, so the insets are added to its own margins: with a bottom
	// inset of 34 it sits 34 + `Space.xl` above the edge.
	const { bottom, right } = useSafeAreaInsets();
	const [isReady, setReady] = useState(false);
	// Only the centre of the region is shifted, not the marker. For latitude 50, Android centres
	// the map on 50.00025 while the pin still marks exactly 50.
	return (
		<View style={styles.fill}>
			<MapSurface
				colorScheme={theme}
				initialRegion={{ latitude: latitude + northOfPin, longitude, ...span }}
				loadingBackground={Roles[theme].page}
				onReady={() => setReady(true)}
				style={styles.fill}
			>
				{isReady && (
					<MapMarker
						accessibilityLabel={title}
						anchor="bottom"
						coordinate={{ latitude, longitude }}
					>
						<Picture source={Images.hotels.map.pinBig} />
					</MapMarker>
				)}
			</MapSurface>
			{isReady && !avoidGMS() && (
				<Button
					onPress={() => showWay(route.params)}
					style={[
						ButtonShape.normal,
						styles.button,
						{ bottom: bottom + Space.xl, right: right + Space.l },
					]}
					text={LocalizedStrings.cars.map.direction}
				/>
			)}
		</View>
	);
}

/** Opens the route in the phone's own maps app. */
async function showWay(place: CarMapParams) {
	// Built from all the params of the route, so the link concerns the same place as the pin.
	const link = Constants.MAPS_URL(place);
	// If the phone can't open such a link, the tap ends here without an alert.
	if (!(await links.canOpen(link))) return;
	try {
		await links.open(link);
	} catch (error) {
		// Reached when opening was possible but failed. The map stays as it was behind the alert.
		AlertHelper.showInfo(
			LocalizedStrings.alerts.error,
			Router.printableErrorMessage(error, LocalizedStrings.cars.map.error),
		);
	}
}

const styles = StyleSheet.create({
	fill: { flex: 1 },
	button: { boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)', position: 'absolute' },
});
