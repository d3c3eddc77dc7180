/*
 * Reports seen and opened offers to analytics and leads a tapped offer into the booking flow.
 * `didSee` adds list events with the metadata of the search, and `sendCarsViewItemListEvents` is
 * called when an offer is opened and when the screen goes away.
 */
import { useEffect } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { CarSearchParams } from '@/core/searches/CarSearchParams';
import { useAppNavigation } from '@/navigation/navigation';
import type { CarOffer } from '../../model/CarOffer';
import { searchMetadataOf } from '../../model/results/carSearch';

/** Handles offers that become visible or are tapped. */
export function useOffers(search: CarSearchParams, shown: readonly CarOffer[]) {
	const navigation = useAppNavigation();
	const metadata = searchMetadataOf(search);

	// The empty dependency list ties this cleanup to unmounting; without it, it would run after
	// every render.
	useEffect(() => () => AnalyticsHelper.sendCarsViewItemListEvents(true), []);

	return {
		didSee: (offers: readonly CarOffer[], place: number) =>
			AnalyticsHelper.addCarsViewItemListEvent(offers, metadata, place),

		open(offer: CarOffer) {
			const { contract_token, prepaid, pickup } = offer;
			// `indexOf` compares by identity, so an equal copy of an offer would give -1.
			const index = shown.indexOf(offer);
			// Called before the offer's own events, so that seeing the list comes ahead of
			// selecting from it.
			AnalyticsHelper.sendCarsViewItemListEvents(true);
			AnalyticsHelper.addCarSelectItemEvent(offer, metadata);
			AnalyticsHelper.addCarViewItemEvent(offer, metadata, index);
			navigation.navigate('CarsBookFlow', {
				screen: 'CarsBook',
				params: {
					contract_token,
					cust_country_code: search.initialCustCountryCode,
					isPrepaid: prepaid,
					subtitle: pickup.airport || pickup.address || undefined,
					listItemId: metadata.listItemId,
					index,
				},
			});
		},
	};
}
