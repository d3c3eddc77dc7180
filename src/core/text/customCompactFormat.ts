/** 1250 reads "1.2K": tenths are cut, never rounded up. */
export function customCompactFormat(count: number) {
	if (count < 1e3) return String(count);
	if (count < 1e6) return `${Math.floor(count / 1e2) / 10}K`;
	if (count < 1e9) return `${Math.floor(count / 1e5) / 10}M`;
	return `${Math.floor(count / 1e8) / 10}B`;
}
