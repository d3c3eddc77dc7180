/*
 * Connects the header of the results screen to the results store, to search editing and to price
 * alerts. The search and the editing callbacks go to the navigation header, which gets the
 * tracking and share buttons as children. A press on tracking first informs the parent, then saves
 * or removes the alert and reports the outcome in a notice. The icon doesn't follow the press
 * itself but the alert store, which is read again when the event bus announces a change.
 */
import { useRoute } from '@react-navigation/native';
import { useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { subscribe, unsubscribe } from '@/core/bus/bus';
import { EVENTS_SEARCH_TRACKED } from '@/core/constants/topics';
import { NotificationHelper } from '@/core/notifications/NotificationHelper';
import { printableSuggestionTitle } from '@/core/places/FlightSuggestion';
import { showShareSheet } from '@/core/sharing/showShareSheet';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { isScreenOpen } from '@/navigation/navigation';
import { Images } from '@/ui/images/Images';
import { showNotice } from '@/ui/notices/showNotice';
import { HeaderButton, NavigationBarShareButton } from '@/ui/screen/navigationBarButtons';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import type { FlightResults } from '../../data/FlightResults';
import { priceAlert } from '../../data/priceAlert';
import { canBeTracked } from '../../model/priceAlert';
import type { ResultsState } from '../../model/results/ResultsState';
import { FlightsNavigationHeader } from './FlightsNavigationHeader';
import { useSearchEditing } from './useSearchEditing';

interface Props {
	results: FlightResults;
	cameFromAnywhere: boolean;
	/** Goes back from the returns to the departures. Default: closes the screen. */
	onBack?: () => void;
	onToggleAlert: () => void;
}

export function ResultsHeader({ results, cameFromAnywhere, onBack, onToggleAlert }: Props) {
	const search = useStore(results.store, (state) => state.search);
	// Selects a boolean, so more departures arriving don't redraw the header; only the step
	// between none and some does.
	const hasResults = useStore(results.store, ({ departures }) => departures.length > 0);
	const editing = useSearchEditing(results, cameFromAnywhere);
	const alert = usePriceAlert(results);
	// Order matters in the spreads: a prop from editing replaces one of the same name from the
	// search.
	return (
		<FlightsNavigationHeader {...search} {...editing} backAction={onBack}>
			<FlightsNavigationButtons
				didTapShare={() => shareSearch(results.state)}
				didToggleFavoritesButton={() => {
					// Runs on each press, whether the alert is being turned on or off, and before
					// the request starts.
					onToggleAlert();
					alert.toggle();
				}}
				hasResults={hasResults}
				isFavoriteChanging={alert.isChanging}
				isFavorited={alert.isTracked}
				showFavoriteButton={canBeTracked(search)}
			/>
		</FlightsNavigationHeader>
	);
}

interface ButtonsProps {
	hasResults: boolean;
	/** Only searches for a single traveller can be tracked. */
	showFavoriteButton: boolean;
	isFavorited: boolean;
	isFavoriteChanging: boolean;
	didToggleFavoritesButton: () => void;
	didTapShare: () => Promise<unknown>;
}

const ids = TestIDGenerator.Flights.navigation.button;

function FlightsNavigationButtons({
	hasResults,
	showFavoriteButton,
	isFavorited,
	isFavoriteChanging,
	didToggleFavoritesButton,
	didTapShare,
}: ButtonsProps) {
	// False while a change is running, so the button can't start a second one before the first has
	// ended.
	const isReady = hasResults && !isFavoriteChanging;
	const texts = LocalizedStrings.flights.favorites;
	return (
		<View style={[styles.row, !isReady && styles.waiting]}>
			{showFavoriteButton && (
				<HeaderButton
					_testID={isFavorited ? ids.unfavorite : ids.favorite}
					disabled={!isReady}
					label={isFavorited ? texts.untrackButtonTitle : texts.trackButtonTitle}
					onPress={didToggleFavoritesButton}
					source={isFavorited ? Images.navigation.favoritesSelected : Images.navigation.favorites}
				/>
			)}
			<NavigationBarShareButton onPress={didTapShare} />
		</View>
	);
}

/** Whether the current search is tracked, and a function to change that. */
function usePriceAlert(results: FlightResults) {
	// The route key names this very screen, so it can be recognized after the wait below.
	const { key } = useRoute();
	const search = useStore(results.store, (state) => state.search);
	// The alerts live outside React, so this reads them afresh on each render and after each
	// event. watchAlerts is defined outside the component because a new function on each render
	// would make React subscribe anew each time.
	const isTracked = useSyncExternalStore(watchAlerts, () => priceAlert.isOn(search));
	const [isChanging, setChanging] = useState(false);

	const toggle = async () => {
		setChanging(true);
		// isTracked belongs to the render in which the button was pressed. It keeps that value
		// after the wait, even if the alert has changed by then, so the checks below still tell
		// what was asked for.
		const change = isTracked ? priceAlert.remove : priceAlert.save;
		const isDone = await change(results.state);
		// Comes before the checks below, since they may return early and the button would stay
		// disabled.
		setChanging(false);
		// The user may have left during the request. Then neither a notice nor the permission
		// prompt should appear over another screen.
		if (!isScreenOpen(key)) return;
		if (!isDone) return showNotice(LocalizedStrings.errors.somethingWentWrong);
		const { addNewAlert, removeAlert } = LocalizedStrings.flights.favorites;
		// From untracked, a success shows addNewAlert and then asks for push permission. From
		// tracked, it shows removeAlert and asks for nothing.
		showNotice(isTracked ? removeAlert : addNewAlert);
		if (!isTracked) NotificationHelper.askForPushPermission('add_favorite');
	};
	return { isTracked, isChanging, toggle };
}

/**
 * Has the shape useSyncExternalStore expects: it takes a callback and returns the function that
 * ends the subscription.
 */
function watchAlerts(onChange: () => void) {
	const subscription = subscribe(EVENTS_SEARCH_TRACKED, onChange);
	return () => unsubscribe(subscription);
}

/** The link opens the same search, with the returns of the chosen departure, if any. */
function shareSearch({ search, departure }: ResultsState) {
	// Sent before the share sheet opens, so it counts taps, including those where nothing gets
	// shared.
	AnalyticsHelper.addTapButtonEvent('share', 'Flights');
	const { srcSuggestion, dstSuggestion, departureDate, returnDate, fareClass } = search;
	const destination = printableSuggestionTitle(dstSuggestion);
	const { shareText, shareFromListEmailSubject } = LocalizedStrings.flights;
	// Places go into the link by slug and into the texts by printable title. Without a chosen
	// departure, selectedFlight is undefined; the same goes for toDate without a return date.
	return showShareSheet({
		message: shareText(printableSuggestionTitle(srcSuggestion), destination),
		subject: shareFromListEmailSubject(destination),
		url: Router.buildFlightURL({
			fromAirport: srcSuggestion._slug,
			toAirport: dstSuggestion._slug,
			fromDate: departureDate,
			toDate: returnDate,
			selectedFlight: departure?.getFlightCodeLimitedShort(),
			fareClass,
		}),
	});
}

const styles = StyleSheet.create({
	row: { flexDirection: 'row' },
	waiting: { opacity: 0.4 },
});
