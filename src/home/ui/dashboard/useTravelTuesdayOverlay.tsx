import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { TravelTuesdayPromo } from '@/ui/travelTuesday/TravelTuesdayPromo';
import {
	markOverlayShownToday,
	shouldShowOverlayToday,
} from '@/ui/travelTuesday/travelTuesdaySchedule';

/** Opens the yearly offer over the dashboard, on the first visit of each day while it lasts. */
export function useTravelTuesdayOverlay() {
	useFocusEffect(
		useCallback(() => {
			// Popups can't open during the screen's first render.
			const timer = setTimeout(() => {
				if (!shouldShowOverlayToday()) return;
				AlertHelper.showCustom(
					<TravelTuesdayPromo viewType="overlay" />,
					DeviceProfile.isPad ? 'alert' : 'bottom',
					true,
				);
				markOverlayShownToday();
			});
			return () => clearTimeout(timer);
		}, []),
	);
}
