import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { openTab, useOpenedPage } from './pages';

/**
 * Shows the page of the in-app browser in a frame over the app, since browsers block windows that
 * open long after a tap. The frame has no access to the app's origin, where a foreign page could
 * read the session.
 */
export function InAppBrowserOverlay() {
	const page = useOpenedPage((state) => state.page);
	if (!page) return null;
	const { url, close } = page;
	return (
		<Modal visible animationType="slide" aria-label={new URL(url).host} onRequestClose={close}>
			<View style={styles.screen} testID="InAppBrowser">
				<View style={styles.bar}>
					<Pressable
						accessibilityRole="button"
						accessibilityLabel="Close page"
						onPress={close}
						style={styles.button}
						testID="InAppBrowser.close"
					>
						<Text style={styles.buttonText}>✕</Text>
					</Pressable>
					<Text numberOfLines={1} style={styles.address} testID="InAppBrowser.address">
						{new URL(url).host}
					</Text>
					<Pressable
						accessibilityRole="button"
						accessibilityLabel="Open in a new tab"
						onPress={() => openTab(url)}
						style={styles.button}
					>
						<Text style={styles.buttonText}>↗</Text>
					</Pressable>
				</View>
				<iframe
					title="Web page"
					src={url}
					sandbox="allow-forms allow-popups allow-popups-to-escape-sandbox allow-scripts"
					referrerPolicy="no-referrer"
					style={{ flex: 1, width: '100%', border: 0, background: 'white' }}
				/>
			</View>
		</Modal>
	);
}

const styles = StyleSheet.create({
	screen: { flex: 1, backgroundColor: 'white' },
	bar: { flexDirection: 'row', alignItems: 'center', height: 52, backgroundColor: '#162a47' },
	button: { width: 52, height: 52, alignItems: 'center', justifyContent: 'center' },
	buttonText: { color: 'white', fontSize: 20 },
	address: { flex: 1, textAlign: 'center', color: 'white', fontSize: 15 },
});
