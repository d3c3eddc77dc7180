import { useIsFocused } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { appSwitcher } from '@/platform/appSwitcher';
import { IsStepOpenContext } from '../steps/CollapseSection';

/** Hides the app in the app switcher while a typed card is visible. */
export function useUnseenCard(isTyped: boolean) {
	const isOnTop = useIsFocused();
	const isStepOpen = use(IsStepOpenContext);
	const isOnShow = isTyped && isOnTop && isStepOpen;
	useEffect(() => (isOnShow ? appSwitcher.hideApp() : undefined), [isOnShow]);
}
