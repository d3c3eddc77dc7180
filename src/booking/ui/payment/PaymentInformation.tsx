/*
 * Puts the payment step together from the parts that suit the current choice. usePaymentChoice
 * holds that choice and the credit balance, and each part sends its edits through the same change
 * function as a partial update. The parts keep no payment of their own here, so switching between
 * them doesn't lose what was entered. With showSummary, a short text takes the place of the
 * inputs.
 */
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { RadioButton } from '@/ui/forms/RadioButton';
import { ccValidator } from '../../model/cards';
import type { AddressAutocompleteParams } from '../../routes';
import { Address } from '../address/Address';
import { useBillingAddress } from '../address/useBillingAddress';
import { AffiliatePayment } from './AffiliatePayment';
import { CreditCardForm } from './CreditCardForm';
import { PaymentInformationDisclaimer } from './PaymentInformationDisclaimer';
import { PaymentInformationSummary } from './PaymentInformationSummary';
import { PaymentMethodSelector } from './PaymentMethodSelector';
import { PaymentMethodTab } from './PaymentMethodTab';
import { SecurityCodeField } from './SecurityCodeField';
import { type PaymentOwner, usePaymentChoice } from './usePaymentChoice';

type Props = PaymentOwner & {
	/**
	 * Used here to pick the text for too little credit.
	 */
	bookingType: 'flights' | 'hotels' | 'cars';
	/** Whether this kind of booking accepts travel credit. */
	affiliateEnabled?: boolean;
	/** Whether the backend accepts travel credit for this booking. */
	rewardsEnabled?: boolean;
	/**
	 * Handed to the credit part, which shows it when rewardsEnabled is false.
	 */
	rewardsMessage?: string;
	disclaimerText?: string;
	/** Also offers saved cards. */
	showSavedMethods?: boolean;
	showSummary?: boolean;
	/** For bookings that only a card can pay. */
	hidePaymentTab?: boolean;
	/** It is too late to choose between a card and travel credit. */
	isMethodFixed?: boolean;
	onAddressAutocomplete: (params: AddressAutocompleteParams) => void;
	onSignIn: () => void;
};

const texts = LocalizedStrings.flights.booking.paymentInformation;

/** The payment step of every checkout: card or travel credit, and the billing address. */
export function PaymentInformation({
	bookingType,
	affiliateEnabled = true,
	rewardsEnabled,
	rewardsMessage,
	disclaimerText = texts.ccDisclaimer,
	showSavedMethods = false,
	showSummary = false,
	hidePaymentTab = false,
	isMethodFixed = false,
	onAddressAutocomplete,
	onSignIn,
	...owner
}: Props) {
	// The props not named above go to the hook as they are, so a new field of PaymentOwner needs
	// no change here.
	const { payment, change, balance } = usePaymentChoice(owner);
	// Not in the form, which may close before the backend has split the address.
	const address = useBillingAddress({
		address: payment.billingAddress,
		addressComponents: payment.billingAddressComponents,
		// Both values are set together, so a new address can't keep the components of the previous
		// one. They are undefined until the backend has answered.
		onUpdate: (billingAddress, billingAddressComponents) =>
			change({ billingAddress, billingAddressComponents }),
	});
	// Must stay below the hooks. React needs them in the same order on each render, and an address
	// request that is still open has to reach its onUpdate under the summary too.
	if (showSummary) return <PaymentInformationSummary {...payment} />;

	// PaymentMethodSelector clears savedCard when credit or a new card is chosen, and that removes
	// the code field below.
	const { affiliateMode, savedCard, shouldSaveCard = false } = payment;
	// A saved card needs just its security code, so the card form and the address go away. Credit
	// replaces the card form but keeps the address. When the method is fixed, the tab gets no
	// onSelect and still shows the current method.
	return (
		<>
			{showSavedMethods && (
				<PaymentMethodSelector balance={balance} onChange={change} payment={payment} />
			)}
			{!showSavedMethods && !hidePaymentTab && (
				<PaymentMethodTab
					onSelect={isMethodFixed ? undefined : () => change({ affiliateMode: !affiliateMode })}
					selectedTravelCardPayment={affiliateMode}
				/>
			)}
			{affiliateMode && affiliateEnabled && (
				<AffiliatePayment
					balance={balance}
					isSignedIn={owner.isSignedIn}
					notEnoughText={
						bookingType === 'hotels'
							? texts.affiliate.note.notEnough
							: texts.affiliate.note.notEnoughDetails
					}
					onSignIn={onSignIn}
					price={owner.price}
					rewardsEnabled={rewardsEnabled}
					rewardsMessage={rewardsMessage}
					showTitle={!showSavedMethods}
				/>
			)}
			{affiliateMode && !affiliateEnabled && (
				<PaymentInformationDisclaimer
					text={LocalizedStrings.hotel.booking.paymentInformation.disabledAffiliateDescription}
				/>
			)}
			{savedCard && (
				<SecurityCodeField
					isError={!ccValidator(savedCard.securityCode)}
					onChangeText={(securityCode) => change({ savedCard: { ...savedCard, securityCode } })}
					value={savedCard.securityCode ?? ''}
				/>
			)}
			{!affiliateMode && !savedCard && (
				<CreditCardForm
					ccInputType={owner.ccInputType}
					// The text says that cards aren't saved.
					disclaimerText={showSavedMethods ? undefined : disclaimerText}
					initialFormData={payment.paymentInformation ?? undefined}
					onUpdate={(paymentInformation) => change({ paymentInformation })}
				/>
			)}
			{!savedCard && <Address billing={address} onAddressAutocomplete={onAddressAutocomplete} />}
			{showSavedMethods && !affiliateMode && !savedCard && (
				<RadioButton
					isCompact
					isSelected={shouldSaveCard}
					label={texts.saveCard}
					name="save"
					onPress={() => change({ shouldSaveCard: !shouldSaveCard })}
				/>
			)}
		</>
	);
}
