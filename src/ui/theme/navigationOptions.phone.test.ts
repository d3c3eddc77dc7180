/*
 * Checks that only iOS adds the user's font scale to a header title.
 */
import { PixelRatio, Platform } from 'react-native';
import { getThemeHeaderOptions } from './navigationOptions';

test('the title of a header is enlarged once for a larger font size', () => {
	jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(2);
	// At scale 2 iOS needs 16 × 2 = 32.
	const size = Platform.select({ ios: 32, android: 16 });
	expect(getThemeHeaderOptions('light').headerTitleStyle).toMatchObject({ fontSize: size });
});
