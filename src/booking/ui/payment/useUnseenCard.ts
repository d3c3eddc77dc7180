import { useIsFocused } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { appSwitcher } from '@/platform/appSwitcher';
import { IsStepOpenContext } from '../steps/CollapseSection';

/** Keeps what is typed of a card out of the app switcher, as long as it is on the screen. */
export function useUnseenCard(isTyped: boolean) {
	const isOnTop = useIsFocused();
	const isStepOpen = use(IsStepOpenContext);
	const isOnShow = isTyped && isOnTop && isStepOpen;
	useEffect(() => (isOnShow ? appSwitcher.hideApp() : undefined), [isOnShow]);
}
