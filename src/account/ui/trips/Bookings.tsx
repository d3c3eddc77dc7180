/*
 * Shows the bookings in one list in which section headers and bookings are both rows. A query
 * supplies the data while the screen is focused and the user is signed in, and `rowsOf` flattens
 * it. Guests get an invitation to sign in instead, and users without bookings get a way to the
 * flight search. If a link names a section, a hook at the end scrolls to that section's header
 * once the data is there.
 */
import { type RouteProp, useIsFocused } from '@react-navigation/native';
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useUserAuth } from '@/contexts/session';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { OrderedRow } from '@/platform/views/OrderedRow';
import { Header } from '@/ui/headers/Header';
import { useColumnPadding } from '@/ui/screen/Column';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { PausedWhileCovered } from '@/ui/screen/PausedWhileCovered';
import { useRefresh } from '@/ui/screen/useRefresh';
import { Roles, Space, useTheme } from '@/ui/theme/theme';
import { bookingsQuery } from '../../data/trips/bookings';
import { type BookingSection, rowsOf } from '../../model/trips/Booking';
import type { BookingsParams, TripsRoutes } from '../../routes';
import { EmptyList } from '../EmptyList';
import { BookingView } from './BookingView';
import { useShowBooking } from './useShowBooking';

const { auth, flights, profile } = LocalizedStrings;
const { bookings: texts } = profile;

/**
 * Either a section header or a booking. The two are told apart by whether the row has a `section`
 * key, so a booking must not have one.
 */
type Row = ReturnType<typeof rowsOf>[number];

/** The user's bookings: current trips, then past ones. */
export function Bookings({
	route: { params },
}: {
	route: RouteProp<TripsRoutes, 'TripsBookings'>;
}) {
	const { plainPage } = Roles[useTheme()];
	const window = useWindowDimensions();
	const columnPadding = useColumnPadding();
	const navigation = useAppNavigation();
	const { isLoggedIn } = useUserAuth();
	// For a guest the query is disabled, which leaves `isPending` true but `isLoading` false. That
	// is why the loading screen depends on `isLoading`, and why the empty message checks
	// `isLoggedIn` before `isPending`.
	const { data, error, isLoading, isPending, refetch } = useQuery({
		...bookingsQuery(isLoggedIn),
		// Loads at each focus. The hidden tab stays mounted.
		enabled: useIsFocused() && isLoggedIn,
	});
	// `refetch` runs even if the query is disabled, so guests must be stopped here. For them the
	// refresh ends at once without a request.
	const { isRefreshing, refresh } = useRefresh(async () => isLoggedIn && refetch());
	const showBooking = useShowBooking();
	const rows = data ? rowsOf(data) : [];
	// Whether data has arrived is passed separately, since the rows are empty both before loading
	// and when there are no bookings.
	const list = useScrollToSection(rows, data !== undefined, params);

	const searchFlights = () => {
		AnalyticsHelper.addTapButtonEvent('search_flight', 'BookingsCurrent');
		// With `pop`, an existing search screen in that tab is returned to instead of a second one
		// being pushed on top.
		navigation.navigate('Tab', {
			screen: 'SearchTab',
			params: { screen: 'Search', params: { viewType: SuggestionsViewType.FLIGHTS }, pop: true },
		});
	};

	const signIn = () => {
		AnalyticsHelper.addTapButtonEvent('login', 'BookingsCurrent');
		navigation.navigate('InnerModal', { screen: 'Auth' });
	};

	const wayOut = isLoggedIn
		? {
				buttonAction: searchFlights,
				buttonTitle: texts.noResultsButton,
				message: texts.pastNoResults,
			}
		: {
				// Guests may have booked, too, but the backend only lists the bookings of accounts.
				buttonAction: signIn,
				buttonTitle: auth.signIn,
				message: flights.booking.banner.credits.title.loginEarningNone,
			};

	return (
		<View style={[styles.screen, { backgroundColor: plainPage }]}>
			<PausedWhileCovered>
				<FlashList
					CellRendererComponent={OrderedRow}
					contentContainerStyle={{
						paddingHorizontal: columnPadding,
					}}
					data={rows}
					getItemType={(row) => ('section' in row ? 'section' : 'booking')}
					// The backend can list two flights under the same locator.
					keyExtractor={(row, index) =>
						'section' in row ? row.section : `${index} ${row.type} ${row.code}`
					}
					ListEmptyComponent={
						isLoggedIn && isPending ? null : (
							<EmptyList
								{...wayOut}
								error={error}
								refetch={refetch}
								style={{ minHeight: window.height - heightAround }}
							/>
						)
					}
					onRefresh={refresh}
					ref={list}
					refreshing={isRefreshing}
					renderItem={({ item }) =>
						'section' in item ? (
							<View style={styles.header}>
								<Header title={texts.section[item.section](item.count)} />
							</View>
						) : (
							<BookingView booking={item} onPress={showBooking} />
						)
					}
					showsVerticalScrollIndicator={rows.length > 0}
				/>
			</PausedWhileCovered>
			{isLoading && <LoadingScreen title={texts.loading} />}
		</View>
	);
}

/** Height of the header and the two tab bars. */
const heightAround = 168 + DeviceProfile.navigationBar.statusBarHeight;

const styles = StyleSheet.create({
	screen: { flex: 1 },
	header: { marginBottom: Space.m },
});

/** Milliseconds that the list needs to lay out its rows. */
const patience = 100;

/**
 * Scrolls to the section named by a link as soon as the bookings are loaded. Empty sections are
 * ignored.
 */
function useScrollToSection(rows: readonly Row[], isLoaded: boolean, params?: BookingsParams) {
	const list = useRef<FlashListRef<Row>>(null);
	// An effect event sees the rows of the latest render without being a dependency of the effect.
	// If the rows were a dependency, each reload could move the list back to the section while the
	// user is reading.
	const scrollTo = useEffectEvent((section?: BookingSection) => {
		// Headers count as rows, too. With a header, two bookings and another header, the second
		// header has index 3. A section without a header gives -1, and the list stays where it is.
		const index = rows.findIndex((row) => 'section' in row && row.section === section);
		if (index >= 0) list.current?.scrollToIndex({ index, animated: false });
	});
	// Opening the same link again creates new `params`, and so scrolls again.
	useEffect(() => {
		if (!isLoaded || !params?.selectedSection) return;
		const timer = setTimeout(scrollTo, patience, params.selectedSection);
		// Cancels a scroll that is still waiting when new params arrive or the screen unmounts, so
		// that just the latest link takes effect.
		return () => clearTimeout(timer);
	}, [isLoaded, params]);
	return list;
}
