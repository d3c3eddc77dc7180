/*
 * Puts a fixed label on the shared bar button and exports its height; the caller decides what a
 * press does.
 */
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { BarButton, barButtonHeight } from '../buttons/BarButton';

export const resetFiltersButtonHeight = barButtonHeight;

/** Shown above filtered results. */
export const ResetFiltersBar = (props: { onPress: () => void; testID?: string }) => (
	<BarButton {...props} text={LocalizedStrings.flights.resetFiltersButton} />
);
