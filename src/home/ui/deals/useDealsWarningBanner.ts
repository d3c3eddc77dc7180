import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';

/** Milliseconds. */
export const defaultHideWarningDelay = 5000;

interface Options {
	/** Where nothing was found; something from elsewhere is shown. */
	warningKey?: string;
	/** While the answer is on its way the warning stays as it is. */
	isReady: boolean;
	/** Called each time that the warning goes. */
	onWarningDismissed?: () => void;
}

/** Tells for a moment that the offers aren't those that were asked for. */
export function useDealsWarningBanner({ warningKey, isReady, onWarningDismissed }: Options) {
	const [isWarningVisible, setIsVisible] = useState(false);
	const wasReady = useRef(false);

	const turn = (isVisible: boolean, isAnimated = true) => {
		if (isVisible === isWarningVisible) return;
		if (isAnimated && DeviceProfile.isIOS) LayoutAnimation.easeInEaseOut();
		setIsVisible(isVisible);
		if (!isVisible) onWarningDismissed?.();
	};

	const decide = useEffectEvent((isNeeded: boolean) => {
		// The first answer comes with the list itself.
		turn(isNeeded, wasReady.current);
		wasReady.current = true;
	});
	useEffect(() => {
		if (isReady) decide(warningKey !== undefined);
	}, [isReady, warningKey]);

	const hide = useEffectEvent(() => turn(false));
	// biome-ignore lint/correctness/useExhaustiveDependencies: another place has its own time to be read
	useEffect(() => {
		if (!isWarningVisible) return;
		const timer = setTimeout(hide, defaultHideWarningDelay);
		return () => clearTimeout(timer);
	}, [isWarningVisible, warningKey]);

	return { isWarningVisible, hideWarning: () => turn(false) };
}
