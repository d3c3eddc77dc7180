/**
 * An SVG reply, also for addresses that end in ".jpg" or ".png": browsers go by the content type.
 */
export const svg = (width: number, height: number, content: string) =>
	new Response(
		`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`,
		{ headers: { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' } },
	);

export const gradient = (id: string, from: string, to: string) =>
	`<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;
