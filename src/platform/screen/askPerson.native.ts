import { Alert } from 'react-native';

/**
 * Shows a question of the system, outside the app's own popups. Resolves with the pressed answer.
 * Android has room for three answers.
 */
export const askPerson = <Answer extends string>(
	title: string,
	lines: readonly (string | undefined)[],
	answers: readonly Answer[],
): Promise<Answer> =>
	new Promise((resolve) => {
		const buttons = answers.map((text) => ({ text, onPress: () => resolve(text) }));
		Alert.alert(title, lines.filter(Boolean).join('\n'), buttons, { cancelable: false });
	});
