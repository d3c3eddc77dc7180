/*
 * Tests the choice of theme, the cache of style sheets, the side padding, the merging of header
 * options and the contrast of the colour roles. Settings and device values are mocked where a
 * result depends on them.
 */
import { processColor } from 'react-native';
import { typedObjectKeys } from '@/core/collections';
import { Config } from '@/core/config/Config';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { appearance } from '@/platform/screen/appearance';
import { getLightHeaderOptions } from './navigationOptions';
import { defaultContainerHorizontalPadding } from './Style';
import { getTheme, Roles, type ThemeName, themedStyle } from './theme';

const allowDark = (isAllowed: boolean) =>
	jest.spyOn(Config, 'getBooleanValue').mockReturnValue(isAllowed);

// The first row shows that the app's setting beats both the request and the device. In the last
// one the device has no preference, which counts as light.
test.each<[boolean, ThemeName | undefined, ThemeName | null, ThemeName]>([
	[false, 'dark', 'dark', 'light'],
	[true, undefined, 'dark', 'dark'],
	[true, 'light', 'dark', 'light'],
	[true, undefined, null, 'light'],
])('dark allowed: %s, asked: %s, device: %s gives %s', (isAllowed, asked, device, theme) => {
	allowDark(isAllowed);
	jest.spyOn(appearance, 'getColorScheme').mockReturnValue(device);
	expect(getTheme(asked)).toBe(theme);
});

test('a sheet is built once for each theme and extra value', () => {
	allowDark(true);
	const build = jest.fn((color: string, extra?: { size: number }) => ({ color, ...extra }));
	const getStyles = themedStyle({ light: 'white', dark: 'black' }, build);
	expect(getStyles('dark')).toBe(getStyles('dark'));
	// Two separate objects share a sheet because the key is made from their JSON.
	expect(getStyles('dark', { size: 1 })).toBe(getStyles('dark', { size: 1 }));
	expect(getStyles('light', { size: 1 })).toEqual({ color: 'white', size: 1 });
	// One build each for dark, dark with a size and light with a size.
	expect(build).toHaveBeenCalledTimes(3);
});

// In landscape the column is 600 wide: (1024 - 600) / 2 = 212. In portrait it is 750: (768 - 750)
// / 2 = 9. A tablet of 600 is narrower than that column and keeps the phone's 20.
test.each([
	[false, 375, 667, 20],
	[true, 1024, 768, 212],
	[true, 768, 1024, 9],
	[true, 600, 960, 20],
])('tablet: %s, %i x %i leaves %i at each side', (isPad, width, height, padding) => {
	const profile = jest.replaceProperty(DeviceProfile, 'isPad', isPad);
	expect(defaultContainerHorizontalPadding(20, 0, { width, height })).toBe(padding);
	profile.restore();
});

test('the white header takes single keys of a style and whole other options', () => {
	const options = getLightHeaderOptions('light', {
		headerTransparent: true,
		headerTintColor: 'red',
		headerTitleStyle: { fontSize: 20 },
	});
	expect(options).not.toHaveProperty('headerTransparent');
	expect(options).toMatchObject({
		headerTintColor: 'red',
		headerStyle: { backgroundColor: 'transparent' },
		headerTitleStyle: { fontFamily: 'Roboto-Medium', fontSize: 20 },
	});
});

/** The relative luminance of a colour, from 0 to 1. */
function luminance(color: string) {
	const number = Number(processColor(color));
	// Shifting by 16, 8 and 0 bits reads red, green and blue; alpha is ignored. The power of 2.2
	// approximates the sRGB curve.
	const [red, green, blue] = [16, 8, 0].map((shift) => (((number >> shift) & 255) / 255) ** 2.2);
	return 0.2126 * (red ?? 0) + 0.7152 * (green ?? 0) + 0.0722 * (blue ?? 0);
}

const contrast = (one: string, other: string) => {
	// The 0.05 keeps black from dividing by zero: white on black gives 1.05 / 0.05 = 21.
	const [first, second] = [luminance(one) + 0.05, luminance(other) + 0.05];
	return Math.max(first / second, second / first);
};

test.each(typedObjectKeys(Roles))('text is readable anywhere in the %s theme', (theme) => {
	const colors = Roles[theme];
	const texts = ['text', 'mutedText', 'placeholder', 'option', 'accent', 'danger'] as const;
	const grounds = ['page', 'surface', 'note', 'guarantee', 'pressed'] as const;
	// Collects the names of all pairs below a contrast of 3, so that a failure lists them
	// together.
	const lost = texts.flatMap((text) =>
		grounds
			.filter((ground) => contrast(colors[text], colors[ground]) < 3)
			.map((ground) => `${text} on ${ground}`),
	);
	expect(lost).toEqual([]);
});
