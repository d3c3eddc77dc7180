import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { TravelTuesdayPromo } from '@/ui/travelTuesday/TravelTuesdayPromo';
import {
	markOverlayShownToday,
	shouldShowOverlayToday,
} from '@/ui/travelTuesday/travelTuesdaySchedule';

/** Opens the yearly offer over the dashboard, on the first visit of each day that it lasts. */
export function useTravelTuesdayOverlay() {
	useFocusEffect(
		useCallback(() => {
			// Nothing can open above a screen that is still being drawn for the first time.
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
