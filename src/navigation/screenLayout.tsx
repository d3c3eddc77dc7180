import { useTheme } from '@react-navigation/native';
import { type ReactElement, Suspense, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

/** Given to every navigator: one screen waiting for its script leaves the others on show. */
export function screenLayout({ children }: { children: ReactElement }) {
	return <Suspense fallback={<LateSpinner />}>{children}</Suspense>;
}

/** Milliseconds in which most scripts have arrived: a spinner that only flashes looks slower than none. */
const patience = 300;

function LateSpinner() {
	const { colors } = useTheme();
	const [isLate, setIsLate] = useState(false);
	useEffect(() => {
		const timer = setTimeout(() => setIsLate(true), patience);
		return () => clearTimeout(timer);
	}, []);
	return isLate && <ActivityIndicator color={colors.primary} size="large" style={styles.fill} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
