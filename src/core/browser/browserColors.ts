type BrowserColors = { controlColor: string; barColor: string };

let read: () => BrowserColors = () => ({ controlColor: 'white', barColor: 'black' });

/** Asked for each page, since the theme can change. */
export function browserColors(): BrowserColors {
	return read();
}

/** The theme stands above the services, so the entry point puts its colours in here. */
export function setBrowserColors(readColors: () => BrowserColors): void {
	read = readColors;
}
