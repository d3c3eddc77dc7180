import { useIsFocused, useTheme } from '@react-navigation/native';
import { type ComponentType, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { loadScript } from '../platform/network/loadScript';

/** Delay of the spinner in milliseconds. Most scripts load faster, and a short flash looks slow. */
const patience = 300;

function LateSpinner() {
	const { colors } = useTheme();
	const [isLate, setIsLate] = useState(false);
	useEffect(() => {
		const timer = setTimeout(() => setIsLate(true), patience);
		return () => clearTimeout(timer);
	}, []);
	return (
		isLate && (
			<ActivityIndicator aria-hidden color={colors.primary} size="large" style={styles.fill} />
		)
	);
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

/**
 * A screen whose script is loaded when it is first opened, or earlier by `preload`. React's own
 * `lazy` shows its fallback for at least 300 ms, even on phones, where the script is already there.
 */
export function lazyScreen<Props extends object>(
	load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> & { preload: () => Promise<void> } {
	let loaded: ComponentType<Props> | undefined;
	const loadOnce = async () => {
		loaded ??= await loadScript(load);
		return loaded;
	};
	// biome-ignore lint/correctness/noComponentHookFactories: called outside of all components
	function LazyScreen(props: Props) {
		const [Screen, setScreen] = useState(() => loaded);
		const isFocused = useIsFocused();
		useEffect(() => {
			if (Screen) return;
			let isAwaited = isFocused;
			loadOnce().then(
				(found) => setScreen(() => found),
				(error) => {
					// The apology would replace all screens, also the one on show. A hidden tab loads again
					// when it is opened.
					if (!isAwaited) return;
					setScreen(() => {
						// Thrown while rendering, so that an error boundary catches it.
						throw error;
					});
				},
			);
			return () => {
				isAwaited = false;
			};
		}, [Screen, isFocused]);
		return Screen ? <Screen {...props} /> : <LateSpinner />;
	}
	const preload = async () => {
		// The screen loads again when it opens.
		await loadOnce().catch(() => {});
	};
	return Object.assign(LazyScreen, { preload });
}
