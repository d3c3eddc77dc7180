/*
 * Blurs content with CSS while a cover lies on it. The covered part is inert, so it takes neither
 * clicks nor focus.
 */
import { StyleSheet, View } from 'react-native';
import type { BlurredContentProps } from '../contracts/BlurredContent';

const tints = { light: 'rgba(255, 255, 255, 0.6)', dark: 'rgba(25, 25, 25, 0.6)' };

export const BlurredContent = ({ children, cover, tint }: BlurredContentProps) => (
	<View>
		<div inert={!!cover}>{children}</div>
		{cover && (
			<div style={{ ...layer, backgroundColor: tints[tint] }}>
				<View style={StyleSheet.absoluteFill}>{cover}</View>
			</div>
		)}
	</View>
);

const blur = 'blur(4px)';
/**
 * Can stand below the component, which reads it only when it renders.
 */
const layer = {
	position: 'absolute',
	inset: 0,
	backdropFilter: blur,
	// For Safari before 18.
	WebkitBackdropFilter: blur,
} as const;
