/*
 * Shows a heading and below it either the savings tab or the list of flight deals, both for the
 * same origin. `useOrigin` works out that origin from the user's choice, the preferences and the
 * location, and supplies the callback that makes the heading show its button. Choosing a place
 * stores it, renders the content with the new origin and raises the fallback warning flag, which
 * the content can lower again.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useLocationContext } from '@/contexts/location';
import { useAnnouncedValue } from '@/contexts/session';
import { useSwitch } from '@/contexts/useSwitch';
import { EVENTS_USER_RECORD_DID_CHANGE } from '@/core/constants/topics';
import { getSuggestionAirportCodeOrSlug } from '@/core/places/FlightSuggestion';
import { convertMetaTypeToSuggestion } from '@/core/places/pickedPlaces';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { User } from '@/core/user/User';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { usePickers } from '@/navigation/usePickers';
import { Images } from '@/ui/images/Images';
import { dealsRequestOf } from '../../model/deals/dealsRequest';
import { DashboardDealsHeader } from '../dashboard/DashboardDealsHeader';
import type { SectionProps } from '../dashboard/SectionProps';
import { DashboardTabsSwitcher, type DealsTab } from './DashboardTabsSwitcher';
import { FlightDealsList } from './FlightDealsList';
import { DashboardTopSavingsTab } from './savings/DashboardTopSavingsTab';

const { deals, topSavings } = LocalizedStrings.dashboard;

/** Cheap flights, and travellers who have saved. */
export function DashboardFlightDeals({ queryParams }: Pick<SectionProps, 'queryParams'>) {
	// Ignored while the savings switch is off: the list of deals is then shown whatever is
	// selected.
	const [selectedTab, setSelectedTab] = useState<DealsTab>('top_savings');
	const [showFallbackWarning, setShowFallbackWarning] = useState(false);
	const { origin, choose } = useOrigin(() => setShowFallbackWarning(true));
	const hasSavings = useSwitch('isDashboardTopSavingsEnabled');
	// Kept here and not in the tabs, so that a warning dismissed in one tab stays dismissed in the
	// other.
	const warning = {
		showFallbackWarning,
		onWarningDismissed: () => setShowFallbackWarning(false),
	};
	const { title, subtitle } = hasSavings ? topSavings : deals;
	return (
		<View>
			<DashboardDealsHeader
				image={Images.search.icoFlights}
				onLocationPress={choose}
				subtitle={subtitle}
				title={title}
			/>
			{hasSavings && (
				<DashboardTabsSwitcher selectedTab={selectedTab} setSelectedTab={setSelectedTab} />
			)}
			{hasSavings && selectedTab === 'top_savings' ? (
				<DashboardTopSavingsTab originIata={origin} {...warning} />
			) : (
				<FlightDealsList requestParams={dealsRequestOf(origin, queryParams)} {...warning} />
			)}
		</View>
	);
}

/** The home airport of the current user. */
function homeAirport() {
	const { airport, airport_inferred } = User.getPreferences() ?? {};
	// `||` and not `??`, so that an empty `airport` also gives way to the inferred one.
	return airport || airport_inferred;
}

/** The deals' origin: the user's selection, else the home airport, else the nearest one. */
function useOrigin(didChoose: () => void) {
	const { pickPlace } = usePickers();
	const nearest = useLocationContext()?.airport.src;
	const mayChoose = useSwitch('isDealsLocationChangeEnabled');
	// Read again when the user record changes, so that the deals follow a login, a logout or an
	// edited home airport.
	const home = useAnnouncedValue(EVENTS_USER_RECORD_DID_CHANGE, homeAirport);
	// Read from storage once, on mount, and even while the switch is off, so that a stored choice
	// applies as soon as the switch turns on.
	const [chosen, setChosen] = useState(() => LocalDataStorage.getDealsAirport());

	const choose = () =>
		pickPlace('source', (picked) => {
			const place = convertMetaTypeToSuggestion(picked);
			// A pick that can't be converted leaves the origin, the storage and the warning as
			// they were.
			if (!place) return;
			const origin = getSuggestionAirportCodeOrSlug(place);
			// Both steps are needed: the storage keeps the choice for the next mount, and the
			// state updates the deals now, as it doesn't watch the storage.
			LocalDataStorage.setDealsAirport(origin);
			setChosen(origin);
			didChoose();
		});
	// With "MIA" chosen and "BOS" as home, the origin is "MIA" while choosing is allowed and "BOS"
	// otherwise. It is undefined when no source has a value. An undefined `choose` removes the
	// heading's button.
	return {
		origin: (mayChoose && chosen) || home || nearest,
		choose: mayChoose ? choose : undefined,
	};
}
