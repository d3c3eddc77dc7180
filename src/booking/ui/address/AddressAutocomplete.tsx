/*
 * Lets the user search for an address and hands the choice to the screen that opened it. The typed
 * text goes to `usePredictions`, which returns the suggestions, whether they answer the current
 * text, and which one is loading. A suggestion needs a second request for its full address, while
 * the typed text can be used as it is. Both ways end in `select`, which closes the screen and
 * calls `onSelectPlace` from the route's params.
 */
import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { useCloseOnSignOut } from '@/navigation/useCloseOnSignOut';
import { SearchField } from '@/ui/forms/SearchField';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { AdjustedKeyboardAvoidingView } from '@/ui/keyboard/AdjustedKeyboardAvoidingView';
import { useBottomInset } from '@/ui/screen/useBottomInset';
import { Roles, Space, useTheme } from '@/ui/theme/theme';
import type { Prediction } from '../../data/GooglePlaces';
import type { BillingAddress } from '../../model/BillingAddress';
import type { BookingRoutes } from '../../routes';
import { PredictionView } from './PredictionView';
import { usePredictions } from './usePredictions';

type Props = { route: RouteProp<BookingRoutes, 'AddressAutocomplete'> };

/** Suggests addresses while the user types. The typed text can be used too. */
export function AddressAutocomplete({ route: { params } }: Props) {
	const [text, setText] = useState('');
	const { rows, isAnswered, loadingId, requestPlace } = usePredictions(text);
	const paddingBottom = useBottomInset();
	const close = useCloseScreen();
	useCloseOnSignOut();

	// The place is passed on only if `close` reports success, so an address that loads after the
	// user has left is dropped.
	const select = (place: BillingAddress) => {
		if (close()) params.onSelectPlace.value(place);
	};
	// Without `address_components`, since nothing but the text is known. It may be blank if "Done"
	// is pressed in an empty field; the caller has to cope with that.
	const selectText = () => select({ formatted_address: text });
	const didTap = () => AnalyticsHelper.addTapButtonEvent('item', 'AddressAutocomplete');
	const didTapPrediction = async (prediction: Prediction) => {
		didTap();
		// Resolves to undefined if the request fails. The search then stays open, so the user can
		// choose again or use the text.
		const place = await requestPlace(prediction);
		if (place) select(place);
	};
	// With rows for "10 Main" and the text already "10 Mainz Rd", `isAnswered` is false and the
	// text is used, not the outdated first row.
	const didSubmit = () => {
		const [first] = rows;
		// Otherwise the rows still belong to an earlier text.
		if (first && isAnswered) didTapPrediction(first);
		else selectText();
	};
	return (
		<AdjustedKeyboardAvoidingView
			style={[styles.screen, { backgroundColor: Roles[useTheme()].surface }]}
		>
			<SearchField
				autoFocus
				onChangeText={setText}
				onSubmitEditing={didSubmit}
				placeholder={LocalizedStrings.addressAutocomplete.placeholder}
				value={text}
			/>
			{text.trim() !== '' && (
				<FlatList
					contentContainerStyle={{ paddingBottom }}
					data={rows}
					keyboardShouldPersistTaps="handled"
					keyExtractor={({ place_id }) => place_id}
					ListFooterComponent={
						<Picture
							label="Google"
							size={96}
							source={Images.accounts.poweredByGoogle}
							style={styles.attribution}
						/>
					}
					ListHeaderComponent={
						<PredictionView
							onPress={() => {
								// Taps are recorded for this row as for suggestions, whereas
								// submitting the text by keyboard records nothing.
								didTap();
								selectText();
							}}
							query={text}
							title={text}
						/>
					}
					renderItem={({ item }) => (
						<PredictionView
							isLoading={item.place_id === loadingId}
							onPress={() => didTapPrediction(item)}
							query={text}
							subtitle={item.structured_formatting?.secondary_text}
							title={item.structured_formatting?.main_text}
						/>
					)}
					style={styles.list}
				/>
			)}
		</AdjustedKeyboardAvoidingView>
	);
}

/**
 * On a tablet the list is centred and at most 600 wide; elsewhere the spread of `false` adds
 * nothing.
 */
const styles = StyleSheet.create({
	screen: { flex: 1 },
	list: {
		flex: 1,
		...(DeviceProfile.isPad && { alignSelf: 'center', maxWidth: 600, width: '100%' }),
	},
	attribution: { alignSelf: 'center', height: 12, marginVertical: Space.l },
});
