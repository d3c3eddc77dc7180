import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';

export const defaultHideWarningDelay = 5000;

interface Options {
	/** The place without results, while offers from elsewhere are shown. */
	warningKey?: string;
	/** The warning doesn't change while the reply loads. */
	isReady: boolean;
	/** Called each time the warning disappears. */
	onWarningDismissed?: () => void;
}

/** Shows a warning for a few seconds when the offers aren't for the requested place. */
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
		// The first reply renders together with the list: no animation needed.
		turn(isNeeded, wasReady.current);
		wasReady.current = true;
	});
	useEffect(() => {
		if (isReady) decide(warningKey !== undefined);
	}, [isReady, warningKey]);

	const hide = useEffectEvent(() => turn(false));
	// biome-ignore lint/correctness/useExhaustiveDependencies: restart for another place
	useEffect(() => {
		if (!isWarningVisible) return;
		const timer = setTimeout(hide, defaultHideWarningDelay);
		return () => clearTimeout(timer);
	}, [isWarningVisible, warningKey]);

	return { isWarningVisible, hideWarning: () => turn(false) };
}
