/*
 * Puts the sections of the gallery into one scrolling page, below a button that switches between
 * the light and the dark theme. The page and the button's text follow `useTheme`, so they change
 * once the forced theme arrives there.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { appearance } from '@/platform/screen/appearance';
import { Button, ButtonShape } from '../buttons/Button';
import { Roles, Space, useTheme } from '../theme/theme';
import { Buttons, Pictures, RolesAndType } from './Look';
import { Popups } from './Popups';

/** Shows developers the app's colours, type, buttons, popups and pictures. */
export function Gallery() {
	const theme = useTheme();
	const other = theme === 'dark' ? 'light' : 'dark';
	// Overrides the device's setting and the remote switch.
	const showOther = () => {
		// The overrides are replaced as a whole, so the existing ones are copied first.
		const overrides = LocalDataStorage.getConfigOverrides();
		// True for both directions: the theme itself is passed to `appearance.force` below.
		LocalDataStorage.setConfigOverrides({ ...overrides, isDarkModeEnabled: true });
		appearance.force(other);
	};
	return (
		<ScrollView
			contentContainerStyle={styles.sections}
			style={{ backgroundColor: Roles[theme].page }}
		>
			<Button onPress={showOther} style={ButtonShape.normal} text={`Show ${other}`} />
			<RolesAndType />
			<Buttons />
			<Popups />
			<Pictures />
		</ScrollView>
	);
}

const styles = StyleSheet.create({ sections: { gap: Space.xl, padding: Space.l } });
