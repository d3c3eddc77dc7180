/*
 * Lists the tracked searches and lets the user open, pause, resume or delete them. The rows come
 * from `useFavorites`, and a tap on one brings back its id, with which the handlers find the alert
 * again. Toggling and deleting both end in `change`, which runs the mutation, records the result
 * and tells the user about a failure. Opening a search turns the alert into parameters for the
 * flight results in another tab.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Constants } from '@/core/constants/Constants';
import { NotificationHelper } from '@/core/notifications/NotificationHelper';
import { Passengers } from '@/core/passengers/Passengers';
import { mapFlightAlertToSuggestions } from '@/core/places/makeFlightSuggestion';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { links } from '@/platform/links/links';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';
import { useColumnPadding } from '@/ui/screen/Column';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { useRefresh } from '@/ui/screen/useRefresh';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Roles, useTheme } from '@/ui/theme/theme';
import { useFavoriteMutation, useFavorites } from '../../data/trips/favorites';
import type { AlertChange } from '../../model/trips/alertChange';
import { EmptyList } from '../EmptyList';
import { Favorite, FavoriteHeader, itemHeight, routeOf } from './Favorite';

const { errors, favorites: texts } = LocalizedStrings;

/**
 * Puts the taps of this screen under one category. Toggling and a confirmed deletion are recorded
 * twice: at the tap without a result, and again with `ok` or `fail` once the mutation has ended.
 */
const recordTap = (name: string, parameters?: { reason: string }, result?: string) =>
	AnalyticsHelper.addTapButtonEvent(name, 'Favorites', parameters, result);

/** The searches whose prices the user tracks. */
export function Favorites() {
	const { plainPage } = Roles[useTheme()];
	const columnPadding = useColumnPadding();
	const navigation = useAppNavigation();
	// `alerts` is an empty array until there is data, so the handlers and the header need no
	// check. `isPending` tells that state from a list that is really empty, and holds back the
	// message for the latter.
	const { data: alerts = [], isLoading, isPending, error, refetch } = useFavorites();
	const { mutateAsync } = useFavoriteMutation();
	const { isRefreshing, refresh } = useRefresh(refetch);
	const showOutcome = useShowOutcome();
	// Runs whenever the screen gets the focus, not just when it mounts. `useCallback` keeps the
	// function the same between renders; with a new one, the effect would run again after each
	// render of the focused screen.
	useFocusEffect(
		useCallback(() => {
			NotificationHelper.resetApplicationBadgeNumber();
			NotificationHelper.askForPushPermission('open_favorites');
		}, []),
	);

	const find = (id: number) => alerts.find((alert) => alert.id === id);
	// Catches the rejection of `mutateAsync` itself, so callers can start it without awaiting it.
	// It takes the whole alert, because the failure popup needs the route as its title even if the
	// list has changed by then.
	const change = async (type: AlertChange['type'], alert: FlightSearchAlert) => {
		const { id } = alert;
		try {
			await mutateAsync({ type, id });
			recordTap(type, undefined, 'ok');
		} catch {
			// The list has already reverted the change.
			recordTap(type, { reason: `response.success is false; object id: ${id}` }, 'fail');
			showOutcome(() => AlertHelper.showInfo(routeOf(alert), errors.somethingWentWrong));
		}
	};
	// An id without an alert is reported as an error here, whereas toggling and deleting ignore it
	// silently.
	const open = (id: number) => {
		const alert = find(id);
		if (!alert) {
			AnalyticsHelper.handleError('favorite_flight: favoriteFlight dont exist');
			return;
		}
		recordTap('favorite_flight');
		// With `pop`, navigation returns to the tabs that are already in the stack instead of
		// putting a second set on top.
		navigation.navigate('Tab', searchInTripsTab(alert), { pop: true });
	};
	// Asks for the opposite of the current state: an alert with `enabled` true sends `disable`.
	// The same word serves as the name of the recorded tap.
	const toggle = (id: number) => {
		const alert = find(id);
		if (!alert) return;
		const type = alert.enabled ? 'disable' : 'enable';
		recordTap(type);
		change(type, alert);
	};
	// Only asks. The deletion starts in `okAction`, so dismissing the question leaves the alert as
	// it is.
	const confirmDelete = (id: number) => {
		const alert = find(id);
		if (!alert) return;
		recordTap('delete');
		AlertHelper.showOkDestructiveCancel(
			texts.trackedSearchesDeleteAlertTitle,
			texts.trackedSearchesDeleteAlertBody,
			{
				okButtonTitle: texts.trackedSearchesDeleteAlertConfirm,
				// Uses the alert found at the tap, so a list that is refreshed while the question
				// is open doesn't matter.
				okAction: () => change('delete', alert),
				cancelButtonTitle: texts.trackedSearchesDeleteAlertCancel,
			},
		);
	};
	const findFlights = () => {
		recordTap('find_flights');
		links
			.open(`${Constants.TARVOLIN_CUSTOM_PREFIX}search/flights`)
			.catch((reason) => AnalyticsHelper.handleError('Favorites findFlights', reason));
	};

	return (
		<View style={[styles.screen, { backgroundColor: plainPage }]}>
			<FlatList
				contentContainerStyle={[
					styles.content,
					{
						paddingHorizontal: columnPadding,
					},
				]}
				data={alerts}
				getItemLayout={(_, index) => ({ index, length: itemHeight, offset: itemHeight * index })}
				keyExtractor={({ id }) => String(id)}
				ListEmptyComponent={
					isPending ? null : (
						<EmptyList
							buttonAction={findFlights}
							buttonTitle={texts.noResultButtonTitle}
							error={error}
							message={texts.noResults}
							refetch={refetch}
							style={styles.empty}
						/>
					)
				}
				ListHeaderComponent={alerts.length > 0 ? FavoriteHeader : null}
				onRefresh={refresh}
				refreshing={isRefreshing}
				renderItem={({ item }) => (
					<Favorite alert={item} onDelete={confirmDelete} onPress={open} onToggle={toggle} />
				)}
				testID={TestIDGenerator.Favorites.container}
				windowSize={5}
			/>
			{isLoading && (
				<LoadingScreen
					testID={TestIDGenerator.Favorites.loading}
					title={texts.loadingPriceAlerts}
				/>
			)}
		</View>
	);
}

/**
 * `content` grows to at least the height of the list, which gives the empty message, with its
 * `flex: 1`, a space to fill.
 */
const styles = StyleSheet.create({
	screen: { flex: 1 },
	content: { flexGrow: 1 },
	empty: { flex: 1, minHeight: 0 },
});

/**
 * Opens the search in the Trips tab, reusing results that are open there. The home tab shows this
 * screen, too.
 */
function searchInTripsTab(alert: FlightSearchAlert) {
	const { src, dst } = mapFlightAlertToSuggestions(alert);
	// Fields that are `null` in the alert become `undefined`, as for the return date of a search
	// that has none. An alert without passengers gets a new `Passengers` with its defaults.
	const params = {
		srcSuggestion: src,
		dstSuggestion: dst,
		departureDate: alert.depart_date,
		returnDate: alert.return_date ?? undefined,
		filters: alert.filters ?? undefined,
		passengers: alert.passengers ?? new Passengers(),
		needsUpdate: true,
	};
	// `initial: false` keeps the first screen of the Trips tab beneath the results, so going back
	// leads there.
	return {
		screen: 'TripsTab',
		params: { screen: 'Flights', params, initial: false, pop: true },
	} as const;
}
