/*
 * Returns a function that records the tap under the given screen's name, then opens the search
 * inside `InnerModal` with the caller's params unchanged.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { useAppNavigation } from '@/navigation/navigation';
import type { AddressAutocompleteParams } from '../../routes';

/** Opens the address search above the given screen. */
export function useAddressSearch(screen: string) {
	const navigation = useAppNavigation();
	return (params: AddressAutocompleteParams) => {
		AnalyticsHelper.addTapButtonEvent('address_autocomplete', screen);
		navigation.navigate('InnerModal', { screen: 'AddressAutocomplete', params });
	};
}
