import { useEffect } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { useCloseScreen } from '@/navigation/navigation';
import { backButton } from '@/platform/backButton';
import type { HiddenCityNotesParams } from '../../model/hiddenCity';

/** Keeps the warnings on the screen until they are accepted or closed, and gives what accepts them. */
export function useProceed({ onComplete }: HiddenCityNotesParams) {
	const close = useCloseScreen();
	useEffect(() => backButton.subscribe(() => true), []);
	return () => {
		AnalyticsHelper.addTapButtonEvent('proceed', 'HiddenCityCheckboxes');
		onComplete.value(close);
	};
}
