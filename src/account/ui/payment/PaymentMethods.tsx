/*
 * Lists the saved cards and lets the user add, delete and reload them. The cards, the loading flag
 * and the ids being deleted all live in the provider behind `usePaymentMethods`, so this screen
 * only triggers calls and renders the result. `useCancelledLoad` supplies the first load and the
 * function for pull-to-refresh. A deletion goes from the row through a confirmation to
 * `deleteCard`, which then reloads the list.
 */
import { useCallback, useLayoutEffect, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOutUp } from 'react-native-reanimated';
import { getCardId } from '@/booking/data/paymentMethods';
import type { PaymentMethod } from '@/booking/model/PaymentData';
import { displayError, usePaymentMethods } from '@/booking/ui/payment/PaymentMethodsProvider';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { useCloseOnSignOut } from '@/navigation/useCloseOnSignOut';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { NoResultsScreen } from '@/ui/screen/NoResultsScreen';
import { useBottomInset } from '@/ui/screen/useBottomInset';
import { useRefresh } from '@/ui/screen/useRefresh';
import { useSidePadding } from '@/ui/screen/useSidePadding';
import { Roles, Space, ThemeContext } from '@/ui/theme/theme';
import { PaymentMethodListItem } from './PaymentMethodListItem';
import { PaymentMethodsHeader } from './PaymentMethodsHeader';

const texts = LocalizedStrings.profile.paymentMethods;

/** The user's saved cards. */
export function PaymentMethods() {
	const paddingHorizontal = useSidePadding(Space.l, Space.l);
	const navigation = useAppNavigation();
	const { data, isLoading, deletedCardsIds, getAllPaymentMethods, deletePaymentMethod } =
		usePaymentMethods();
	const { isRefreshing, refresh } = useRefresh(useCancelledLoad(getAllPaymentMethods));
	useCloseOnSignOut();

	// The reload runs only after a successful deletion. It gets no abort signal, so closing the
	// screen doesn't cancel it, unlike the loads of `useCancelledLoad`.
	const deleteCard = async (card: PaymentMethod) => {
		try {
			await deletePaymentMethod(card);
			await getAllPaymentMethods();
		} catch (error) {
			displayError(error);
		}
	};
	const confirmDelete = (card: PaymentMethod) =>
		AlertHelper.showOkDestructiveCancel('', texts.deleteConfirm, {
			okButtonTitle: texts.delete,
			// The alert's callback holds on to the card that was tapped, so a list that changes
			// meanwhile can't redirect the deletion.
			okAction: () => deleteCard(card),
		});

	// With no cards yet, loading shows the loading view and hides the add button. Once loading
	// ends with none, the message and the button appear. If there are already cards, a reload
	// keeps both them and the button in place.
	return (
		<ThemeContext value="light">
			<View style={[styles.screen, { paddingBottom: useBottomInset() }]}>
				<FlatList
					contentContainerStyle={[styles.content, { paddingHorizontal }]}
					data={data}
					ItemSeparatorComponent={Separator}
					keyExtractor={getCardId}
					ListEmptyComponent={
						isLoading ? (
							<View style={styles.loading}>
								<LoadingScreen title={texts.loading} />
							</View>
						) : (
							<NoResultsScreen
								image={Images.shared.noResults}
								message={texts.emptyTitle}
								style={styles.empty}
							/>
						)
					}
					ListFooterComponent={
						isLoading && data.length === 0 ? null : (
							<Button
								onPress={() => navigation.navigate('PaymentMethodForm')}
								style={[ButtonShape.big, styles.add]}
								text={texts.add}
							/>
						)
					}
					ListHeaderComponent={PaymentMethodsHeader}
					onRefresh={refresh}
					refreshing={isRefreshing}
					renderItem={({ item }) => {
						// Looked up by the same id that serves as the list key. While it is set,
						// the wrapper ignores touches, so a second tap can't ask to delete the
						// card again.
						const isDeleting = deletedCardsIds.has(getCardId(item));
						return (
							<Animated.View
								entering={FadeIn}
								exiting={FadeOutUp}
								style={isDeleting && styles.untouchable}
							>
								<PaymentMethodListItem
									isDeleting={isDeleting}
									item={item}
									onDelete={confirmDelete}
								/>
							</Animated.View>
						);
					}}
				/>
			</View>
		</ThemeContext>
	);
}

const Separator = () => <View style={styles.separator} />;

/**
 * Loads when the screen opens and at each call of the returned function. A new load, or closing the
 * screen, cancels the last one.
 */
function useCancelledLoad(read: (signal: AbortSignal) => Promise<unknown>) {
	// Holds the controller of the newest load. It is a ref because changing it must not cause a
	// render.
	const running = useRef<AbortController>(undefined);
	const load = useCallback(async () => {
		running.current?.abort();
		const controller = new AbortController();
		// Stored before waiting, so that a call made during the wait finds this load and aborts
		// it. If opening starts load A and a refresh starts B, A is aborted at that point and
		// closing the screen aborts B.
		running.current = controller;
		// Errors are handled here, so a rejected read doesn't make the returned promise reject.
		await read(controller.signal).catch(displayError);
	}, [read]);
	// A layout effect, because the first visible render would say that there are no cards.
	useLayoutEffect(() => {
		load();
		// Reads the ref at cleanup time, and so aborts the latest load, not just the one started
		// on opening.
		return () => running.current?.abort();
	}, [load]);
	// Keeps its identity as long as `read` does. A `read` that changed on every render would
	// restart the load each time.
	return load;
}

/**
 * Fixed to the light roles to match the `ThemeContext` above, because these styles are created
 * once, outside any component.
 */
const colors = Roles.light;

const styles = StyleSheet.create({
	screen: { backgroundColor: colors.surface, flex: 1 },
	content: { flexGrow: 1, paddingVertical: Space.l },
	loading: { flex: 1, minHeight: 240 },
	empty: { flex: 1, minHeight: 0, paddingBottom: 0 },
	separator: { backgroundColor: colors.line, height: 1 },
	untouchable: { pointerEvents: 'none' },
	add: { marginTop: Space.l },
});
