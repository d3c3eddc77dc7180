/*
 * Lays out the sign-up and skip buttons side by side and reports each press through the callback
 * that the parent passes in. The sign-up button sits inside a pulsing glow that takes over its
 * half of the row, while the skip button carries the half-width style itself. Both take their
 * height and corner radius from one shape, and the glow gets the same radius so that it follows
 * the button's outline.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '@/ui/buttons/Button';
import { useLoop } from '@/ui/motion/useLoop';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Roles, Space, useTheme } from '@/ui/theme/theme';

const texts = LocalizedStrings.onboarding;
const testIDs = TestIDGenerator.Onboarding.button;

/** The two buttons that end the onboarding. They grow with the user's font size. */
export function OnboardingButtons({
	onSignUp,
	onSkip,
}: {
	onSignUp: () => void;
	onSkip: () => void;
}) {
	const { fontScale } = useWindowDimensions();
	// The radius is half the height, so the ends stay fully round at any font size: a scale of 1
	// gives 25 and 50, a scale of 1.4 gives 35 and 70.
	const borderRadius = 25 * fontScale;
	const shape = { height: 50 * fontScale, borderRadius };
	return (
		<View style={styles.row}>
			<Pulse borderRadius={borderRadius}>
				<Button
					isOneLine
					onPress={onSignUp}
					style={shape}
					text={texts.compact.signup}
					textStyle={styles.label}
					_testID={testIDs.start}
				/>
			</Pulse>
			<Button
				isOneLine
				isPrimary={false}
				onPress={onSkip}
				style={[styles.half, shape]}
				text={texts.skip}
				textStyle={styles.label}
				_testID={testIDs.skip}
			/>
		</View>
	);
}

/** Highlights a button with a pulsing glow. */
function Pulse({ borderRadius, children }: { borderRadius: number; children: ReactNode }) {
	const { action } = Roles[useTheme()];
	const beat = useLoop(2000);
	// Both ends of the range map to the same value, so the loop can start again without a jump.
	// For 0.3 and 1, a beat of 0.25 gives 0.65, 0.5 gives 1, and 1 is back at 0.3.
	const between = (from: number, to: number) =>
		beat.interpolate({ inputRange: [0, 0.5, 1], outputRange: [from, to, from] });
	const glow = { backgroundColor: action, borderRadius, boxShadow: `0 4px 14px ${action}` };
	return (
		<Animated.View style={[styles.half, { transform: [{ scale: between(1, 1.005) }] }]}>
			<Animated.View style={[StyleSheet.absoluteFill, glow, { opacity: between(0.3, 1) }]} />
			{children}
		</Animated.View>
	);
}

/**
 * On tablets the row stops growing at 500 and stays centred.
 */
const styles = StyleSheet.create({
	row: {
		alignSelf: 'center',
		flexDirection: 'row',
		gap: Space.m,
		maxWidth: DeviceProfile.isPad ? 500 : undefined,
		paddingBottom: Space.l,
		paddingHorizontal: Space.l,
		width: '100%',
	},
	half: { flex: 1 },
	label: { fontSize: 16, paddingHorizontal: Space.m },
});
