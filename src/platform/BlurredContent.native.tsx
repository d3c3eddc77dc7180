/*
 * Draws the content and, while there is a `cover`, lays a blurred layer over it that carries the
 * cover.
 */
import { BlurTargetView, BlurView } from 'expo-blur';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BlurredContentProps } from './contracts/BlurredContent';

export function BlurredContent({ children, cover, tint }: BlurredContentProps) {
	const content = useRef<View>(null);
	// Covered content stays mounted and keeps its state; it is only hidden from screen readers.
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
					style={StyleSheet.absoluteFill}
					tint={tint}
				>
					{cover}
				</BlurView>
			)}
		</View>
	);
}
