import { DeviceProfile } from '@/core/device/DeviceProfile';

/** 0.256 reads "25.6%" in English. */
export const formattedPercentage = (fraction: number) =>
	new Intl.NumberFormat(DeviceProfile.currentLocale, {
		style: 'percent',
		maximumFractionDigits: 1,
	}).format(fraction);
