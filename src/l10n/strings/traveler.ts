/*
 * Groups the traveler texts so that `age` and `description` share the same four keys: a key found
 * for one also fits the other.
 */
import { Localization } from '../Localization';

const { t } = Localization;

export const traveler = {
	yearPlaceholder: t('traveler_year_placeholder'),
	age: {
		adult: t('traveler_age_adult'),
		child: t('traveler_age_child'),
		infantSeat: t('traveler_age_infant_seat'),
		infantLap: t('traveler_age_infant_lap'),
	},
	description: {
		adult: t('traveler_description_adult'),
		child: t('traveler_description_child'),
		infantSeat: t('traveler_description_infant_seat'),
		infantLap: t('traveler_description_infant_lap'),
	},
};
