/*
 * Shows a system alert and returns without waiting for its button.
 */
import { Alert } from 'react-native';

export function systemAlert(title: string, message?: string) {
	Alert.alert(title, message);
}
