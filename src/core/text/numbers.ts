import { DeviceProfile } from '@/core/device/DeviceProfile';

/** 1250 reads "1.2K": tenths are cut, never rounded up. */
export function customCompactFormat(count: number) {
	if (count < 1e3) return String(count);
	if (count < 1e6) return `${Math.floor(count / 1e2) / 10}K`;
	if (count < 1e9) return `${Math.floor(count / 1e5) / 10}M`;
	return `${Math.floor(count / 1e8) / 10}B`;
}

/** 0.256 reads "25.6%" in English. */
export const formattedPercentage = (fraction: number) =>
	new Intl.NumberFormat(DeviceProfile.currentLocale, {
		style: 'percent',
		maximumFractionDigits: 1,
	}).format(fraction);
