/*
 * Shows content and, while there is a cover, lays a blurring layer with that cover on top. The
 * layer finds what to blur through a ref to the content, which is hidden from screen readers
 * meanwhile.
 */
import { BlurTargetView, BlurView } from 'expo-blur';
import { useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import type { BlurredContentProps } from '../contracts/BlurredContent';

/** Before version 12, Android has no blur, and the texts below the cover could still be read. */
const hasBlur = Platform.OS !== 'android' || Platform.Version >= 31;

/**
 * Nearly opaque grounds that hide the content where it can't be blurred.
 */
const grounds = { light: 'rgba(255, 255, 255, 0.95)', dark: 'rgba(25, 25, 25, 0.95)' };

export function BlurredContent({ children, cover, tint }: BlurredContentProps) {
	const content = useRef<View>(null);
	return (
		<View>
			<BlurTargetView aria-hidden={!!cover} ref={content}>
				{children}
			</BlurTargetView>
			{cover && (
				<BlurView
					blurMethod="dimezisBlurViewSdk31Plus"
					blurTarget={content}
					intensity={20}
					style={[StyleSheet.absoluteFill, !hasBlur && { backgroundColor: grounds[tint] }]}
					tint={tint}
				>
					{cover}
				</BlurView>
			)}
		</View>
	);
}
