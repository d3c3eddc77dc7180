/*
 * Logs the tap and then opens the share sheet with a link built from the search and a localized
 * text that names the pick-up city and serves as both message and subject.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { CarSearchParams } from '@/core/searches/CarSearchParams';
import { showShareSheet } from '@/core/sharing/showShareSheet';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { carSearchURL } from '../../../model/results/carSearch';

/** The link opens the same search. */
export function shareCars(search: CarSearchParams) {
	AnalyticsHelper.addTapButtonEvent('share', 'Cars');
	const text = LocalizedStrings.cars.shareFromListEmailSubject(search.initialPickupCityName);
	return showShareSheet({ message: text, subject: text, url: carSearchURL(search) });
}
