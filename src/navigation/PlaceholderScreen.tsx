import { useRoute } from '@react-navigation/native';
import { Button, ScrollView, StyleSheet, Text } from 'react-native';
import { useAppNavigation } from './useAppNavigation';

/** Stands in for a screen that the app doesn't have yet and shows what it would be given. */
export function PlaceholderScreen() {
	const route = useRoute();
	const navigation = useAppNavigation();
	return (
		<ScrollView contentContainerStyle={styles.content} testID={`Placeholder.${route.name}`}>
			<Text style={styles.title}>{route.name}</Text>
			<Text>{Object.keys(route.params ?? {}).join(', ')}</Text>
			{navigation.canGoBack() && <Button title="Back" onPress={navigation.goBack} />}
		</ScrollView>
	);
}

const styles = StyleSheet.create({
	content: { alignItems: 'center', flexGrow: 1, gap: 16, justifyContent: 'center', padding: 24 },
	title: { fontSize: 20, fontWeight: '500' },
});
