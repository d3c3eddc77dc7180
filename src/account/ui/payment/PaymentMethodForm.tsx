/*
 * Edits one card in local state and saves it through the shared payment methods provider. The card
 * form, the address fields and the preferred switch each report their own part, and `change`
 * merges it into the single `card` state. An `id` in the route means an existing card, which is
 * loaded first and replaces the blank one. Saving updates the card, reloads the shared list and
 * then closes the screen.
 */
import type { RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { cardHolder, isValidCard } from '@/booking/model/cards';
import type { PaymentFormData, PaymentMethod } from '@/booking/model/PaymentData';
import { Address } from '@/booking/ui/address/Address';
import { useAddressSearch } from '@/booking/ui/address/useAddressSearch';
import { useBillingAddress } from '@/booking/ui/address/useBillingAddress';
import { CreditCardForm } from '@/booking/ui/payment/CreditCardForm';
import { displayError, usePaymentMethods } from '@/booking/ui/payment/PaymentMethodsProvider';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { useCloseOnSignOut } from '@/navigation/useCloseOnSignOut';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { GenericToggleSwitchForm } from '@/ui/forms/GenericToggleSwitchForm';
import { Space, ThemeContext } from '@/ui/theme/theme';
import type { AccountRoutes } from '../../routes';
import { FormFrame } from '../FormFrame';
import { PaymentMethodsHeader } from './PaymentMethodsHeader';

const texts = LocalizedStrings.profile.paymentMethods;

/**
 * The starting state of the form. It is shared by all openings of the screen, so it must not be
 * mutated; `change` copies instead.
 */
const newCard: PaymentMethod = {
	name: '',
	cardNumber: '',
	expiryMonth: '',
	expiryYear: '',
	address: { formatted_address: '' },
	isPreferred: false,
};

/** Adds a saved card or changes one. Security codes aren't saved, so there is no field for them. */
export function PaymentMethodForm({
	route: { params },
}: {
	route: RouteProp<AccountRoutes, 'PaymentMethodForm'>;
}) {
	const id = params?.id;
	const close = useCloseScreen();
	const searchAddress = useAddressSearch('PaymentMethodForm');
	const { isLoading, getPaymentMethod, getAllPaymentMethods, updatePaymentMethod } =
		usePaymentMethods();
	const [card, setCard] = useState(newCard);
	// Merges into the latest state, not the one of the last render, so two parts that report in
	// quick succession don't undo each other.
	const change = (fields: Partial<PaymentMethod>) => setCard((now) => ({ ...now, ...fields }));
	const billing = useBillingAddress({
		address: card.address,
		addressComponents: card.addressComponents,
		onUpdate: (address, addressComponents) => change({ address, addressComponents }),
	});
	useCloseOnSignOut();

	// Without an id there is nothing to load, and the form stays blank. Leaving the screen or
	// switching to another id aborts the running request, so that it need not finish for a card
	// that is no longer edited.
	useEffect(() => {
		if (!id) return;
		const loading = new AbortController();
		getPaymentMethod(id, true, loading.signal).then(setCard).catch(displayError);
		return () => loading.abort();
	}, [id, getPaymentMethod]);

	// The defaults turn missing fields into empty strings, because an undefined value would be
	// merged over the card too. Address and preference aren't listed here and so stay as they are.
	const didUpdateCard = ({
		name = '',
		cardNumber = '',
		expiryMonth = '',
		expiryYear = '',
	}: PaymentFormData) => change({ name, cardNumber, expiryMonth, expiryYear });
	const save = async () => {
		// The order matters: the list is reloaded before closing, so the screen behind already has
		// the change. If either call fails, the form stays open with the user's input.
		try {
			// The holder's name is converted for the request only; the field keeps what was typed.
			await updatePaymentMethod({ ...card, name: cardHolder(card.name) });
			await getAllPaymentMethods();
			close();
		} catch (error) {
			displayError(error);
		}
	};

	// An address of blanks counts as missing, since "  " trims to an empty string.
	const isComplete = isValidCard(card, true) && card.address.formatted_address.trim() !== '';
	return (
		<ThemeContext value="light">
			<FormFrame
				button={
					<Button
						disabled={!isComplete || isLoading}
						onPress={save}
						style={ButtonShape.big}
						text={texts.save}
					>
						{isLoading && <ActivityIndicator />}
					</Button>
				}
			>
				<View style={styles.form}>
					<PaymentMethodsHeader />
					<CreditCardForm initialFormData={card} onUpdate={didUpdateCard} showCvv={false} />
					<Address
						billing={billing}
						expandOnAutocomplete={false}
						onAddressAutocomplete={searchAddress}
					/>
					<GenericToggleSwitchForm
						hasAgreed={card.isPreferred ?? false}
						onToggle={(isPreferred) => change({ isPreferred })}
						text={texts.setPreferred}
					/>
				</View>
			</FormFrame>
		</ThemeContext>
	);
}

const styles = StyleSheet.create({ form: { padding: Space.l } });
