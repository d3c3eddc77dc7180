import { DeviceProfile } from '@/core/device/DeviceProfile';

/** The padding that leaves a content column of comfortable width on tablets. */
export function defaultContainerHorizontalPadding(
	phonePadding = 0,
	tabletExtra = 0,
	{ width, height }: { width: number; height: number } = DeviceProfile.screen,
) {
	if (!DeviceProfile.isPad) return phonePadding;
	const column = width > height ? 600 : 750;
	return Math.floor((width - column) / 2) + tabletExtra;
}
