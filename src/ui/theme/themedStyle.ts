import { getTheme, type ThemeName } from './getTheme';

/**
 * Builds a module's style sheet once per theme: `const getStyles = themedStyle(palette, build)`,
 * then `getStyles(theme)` at every draw. An extra value (it must survive JSON) has its own sheets.
 */
export function themedStyle<Palette, Sheet, Extra = undefined>(
	palette: Record<ThemeName, Palette>,
	build: (colors: Palette, extra?: Extra) => Sheet,
) {
	const sheets = new Map<string, Sheet>();
	return (scheme?: ThemeName, extra?: Extra): Sheet => {
		const theme = getTheme(scheme);
		const key = extra === undefined ? theme : `${theme}:${JSON.stringify(extra)}`;
		const sheet = sheets.get(key) ?? build(palette[theme], extra);
		sheets.set(key, sheet);
		return sheet;
	};
}
