import { use, useEffect } from 'react';
import { useIsOnShow } from '@/navigation/navigation';
import { appSwitcher } from '@/platform/screen/appSwitcher';
import { IsStepOpenContext } from '../steps/CollapseSection';

/** Hides the app in the app switcher while a typed card is visible. */
export function useUnseenCard(isTyped: boolean) {
	const isScreenOnShow = useIsOnShow();
	const isStepOpen = use(IsStepOpenContext);
	const isOnShow = isTyped && isScreenOnShow && isStepOpen;
	useEffect(() => (isOnShow ? appSwitcher.hideApp() : undefined), [isOnShow]);
}
