/*
 * Lists the saved travellers and leads to the form for adding or changing one. Deleting happens
 * here: the user confirms in an alert, then a mutation runs, and a failure is shown in a popup.
 * While a deletion is pending, its hash is in a shared list, through which the matching card loses
 * its delete action. The cards get their data and callbacks from here and hold no state.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import type { Traveler } from '@/booking/model/Traveler';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { useCloseOnSignOut } from '@/navigation/useCloseOnSignOut';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { useBottomInset } from '@/ui/screen/useBottomInset';
import { useRefresh } from '@/ui/screen/useRefresh';
import { useSidePadding } from '@/ui/screen/useSidePadding';
import { Roles, Space, useTheme } from '@/ui/theme/theme';
import {
	useMutateTraveler,
	usePendingDeleteHashes,
	useSavedTravelers,
} from '../../data/travelers/savedTravelers';
import { EmptyList } from '../EmptyList';
import { TravelerView } from './TravelerView';

const { alerts, profile } = LocalizedStrings;
const texts = profile.travelers;

const recordTap = (name: string, parameters?: { reason: string }, result?: string) =>
	AnalyticsHelper.addTapButtonEvent(name, 'Travelers', parameters, result);

/** The user's saved travellers. */
export function Travelers() {
	const { plainPage } = Roles[useTheme()];
	const paddingHorizontal = useSidePadding(Space.m);
	const navigation = useAppNavigation();
	const showOutcome = useShowOutcome();
	// Until the first load is done the list is empty, so the add button is absent and the loading
	// screen lies over the empty message.
	const { data: travelers = [], error, isPending, refetch } = useSavedTravelers();
	const { isRefreshing, refresh } = useRefresh(refetch);
	const { mutate } = useMutateTraveler('delete');
	const pendingDeleteHashes = usePendingDeleteHashes();
	useCloseOnSignOut();

	const add = () => {
		recordTap('add');
		// Without an item the form finds no hash and therefore adds a traveller.
		navigation.navigate('EditTraveler', {});
	};
	const change = (item: Traveler) => {
		recordTap('change');
		// The item brings its hash along, which makes the form edit this traveller instead of
		// adding another.
		navigation.navigate('EditTraveler', { item });
	};
	// The empty default satisfies the type. The card disables its delete button for a traveller
	// without a hash, so such a traveller doesn't get this far.
	const confirmDelete = ({ hash = '' }: Traveler) => {
		// Counts the tap itself, before the user has confirmed. The outcome is recorded later
		// under the same name, with 'ok' or 'fail' as its result, so one deletion can give two
		// events.
		recordTap('delete');
		const { title, body, confirm } = texts.deleteAlert;
		AlertHelper.showOkDestructiveCancel(title, body, {
			okButtonTitle: confirm,
			// Nothing is sent unless the user confirms.
			okAction: () =>
				mutate(
					{ type: 'delete', hash },
					{
						onSuccess: () => recordTap('delete', undefined, 'ok'),
						onError(reason) {
							const message = Router.printableErrorMessage(reason);
							showOutcome(() => AlertHelper.showInfo(alerts.error, message));
							AnalyticsHelper.handleError('RequestType.USER_PROFILE_TRAVELERS_DELETE', reason);
							recordTap('delete', { reason: reason.message }, 'fail');
						},
					},
				),
		});
	};

	// An empty list has an add button in its message already, so this one appears from the first
	// traveller on.
	const addButton =
		travelers.length > 0 ? (
			<View style={styles.add}>
				<Button
					disablePressAnimation
					onPress={add}
					style={ButtonShape.big}
					text={texts.button.add}
				/>
			</View>
		) : null;
	// On tablets the add button is the list's footer and scrolls with the cards. On other devices
	// it stands below the list and stays in view.
	return (
		<View style={[styles.screen, { backgroundColor: plainPage, paddingBottom: useBottomInset() }]}>
			<Animated.FlatList
				contentContainerStyle={[styles.content, { paddingHorizontal }]}
				data={travelers}
				itemLayoutAnimation={LinearTransition}
				// Travellers have no hash until the backend has stored them.
				keyExtractor={({ hash, name_first }, index) => hash ?? `${name_first} ${index}`}
				ListEmptyComponent={
					<EmptyList
						buttonAction={add}
						buttonTitle={texts.button.add}
						error={error}
						message={texts.noResults}
						refetch={refetch}
						style={styles.empty}
					/>
				}
				ListFooterComponent={DeviceProfile.isPad ? addButton : null}
				onRefresh={refresh}
				refreshing={isRefreshing}
				renderItem={({ item }) => (
					<TravelerView
						onChange={change}
						onDelete={pendingDeleteHashes.includes(item.hash ?? '') ? undefined : confirmDelete}
						traveler={item}
					/>
				)}
				showsVerticalScrollIndicator={travelers.length > 0}
			/>
			{!DeviceProfile.isPad && addButton}
			{isPending && <LoadingScreen title={texts.loading} />}
		</View>
	);
}

const styles = StyleSheet.create({
	screen: { flex: 1 },
	content: { flexGrow: 1, paddingTop: Space.m },
	empty: { flex: 1, minHeight: 0 },
	add: { padding: Space.m },
});
