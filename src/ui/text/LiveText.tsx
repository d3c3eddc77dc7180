import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Text, type TextProps } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';

/** A text that screen readers read out when it changes. */
export function LiveText({ children, ...text }: TextProps & { children: string | number }) {
	useReadOut(`${children}`);
	return (
		// React Native's texts ignore "aria-live".
		<Text accessibilityLiveRegion="polite" {...text}>
			{children}
		</Text>
	);
}

/**
 * Makes VoiceOver read out a text that appears or changes while the screen is open. Elsewhere live
 * regions do this, but iPhones ignore them.
 */
export function useReadOut(text = '') {
	const known = useRef(text);
	useEffect(() => {
		if (known.current === text) return;
		known.current = text;
		if (DeviceProfile.isIOS && text.trim()) AccessibilityInfo.announceForAccessibility(text);
	}, [text]);
}
