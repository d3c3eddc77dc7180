import { useTheme } from '@react-navigation/native';
import { type ComponentType, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { loadScript } from '../platform/loadScript';

/** Milliseconds in which most scripts have arrived: a spinner that only flashes looks slower than none. */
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
 * A screen whose script is loaded when it is first opened, or ahead by `preload`; phones run it then. React's own
 * `lazy` keeps what has arrived waiting until 300 ms are over, on phones too, where the script is there at once.
 */
export function lazyScreen<Props extends object>(
	load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> & { preload: () => void } {
	let loaded: ComponentType<Props> | undefined;
	const loadOnce = async () => {
		loaded ??= await loadScript(load);
		return loaded;
	};
	// biome-ignore lint/correctness/noComponentHookFactories: called once for each screen, outside of all components
	function LazyScreen(props: Props) {
		const [Screen, setScreen] = useState(() => loaded);
		useEffect(() => {
			if (Screen) return;
			loadOnce().then(
				(found) => setScreen(() => found),
				(error) =>
					setScreen(() => {
						// Where an error boundary sees it.
						throw error;
					}),
			);
		}, [Screen]);
		return Screen ? <Screen {...props} /> : <LateSpinner />;
	}
	const preload = () => {
		// After a failure the screen tries again when it opens.
		loadOnce().catch(() => {});
	};
	return Object.assign(LazyScreen, { preload });
}
