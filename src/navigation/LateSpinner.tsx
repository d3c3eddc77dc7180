import { useTheme } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

/** Milliseconds in which most scripts have arrived: a spinner that only flashes looks slower than none. */
const patience = 300;

export function LateSpinner() {
	const { colors } = useTheme();
	const [isLate, setIsLate] = useState(false);
	useEffect(() => {
		const timer = setTimeout(() => setIsLate(true), patience);
		return () => clearTimeout(timer);
	}, []);
	return isLate && <ActivityIndicator color={colors.primary} size="large" style={styles.fill} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
