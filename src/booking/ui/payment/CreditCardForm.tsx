/*
 * Renders the fields of a new card, marks wrong ones and reports edits to the owner. Typed text is
 * normalised together with the rest of the card, stored in the form record, and from there
 * converted and passed to onUpdate. Two refs run beside this state: one holds the mounted inputs,
 * the other the field whose turn it is. They let a completed field or the Enter key send the focus
 * on without another render.
 */
import { type ComponentProps, useRef } from 'react';
import { type StyleProp, StyleSheet, type TextInput, View, type ViewStyle } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { keyboard } from '@/platform/screen/keyboard';
import { CaptionedContainer } from '@/ui/forms/CaptionedContainer';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { StyleHelper } from '@/ui/theme/Style';
import { Space } from '@/ui/theme/theme';
import {
	changedFields,
	findSlips,
	isFieldFilled,
	toReportedCard,
	toShownCard,
} from '../../model/cardForm';
import type { PaymentFormData } from '../../model/PaymentData';
import { useChangeReport, useFormRecord } from '../useFormRecord';
import { PaymentInformationDisclaimer } from './PaymentInformationDisclaimer';
import { SecurityCodeField } from './SecurityCodeField';
import { useUnseenCard } from './useUnseenCard';

type Props = {
	/** "none" only asks for the holder's name, because the card is entered elsewhere. */
	ccInputType?: 'custom' | 'none';
	initialFormData?: PaymentFormData;
	showCvv?: boolean;
	disclaimerText?: string;
	style?: StyleProp<ViewStyle>;
	/**
	 * Gets the whole card, not just the field that changed.
	 */
	onUpdate: (card: PaymentFormData) => void;
};

type Field = keyof PaymentFormData;

/** The field that gets the focus next. */
const following: Record<Field, Field | undefined> = {
	name: 'cardNumber',
	cardNumber: 'expiryMonth',
	expiryMonth: 'expiryYear',
	expiryYear: 'securityCode',
	securityCode: undefined,
};

const texts = LocalizedStrings.flights.booking.paymentInformation.form;

/** The form for a new card. The focus moves on when a field is complete. */
export function CreditCardForm({
	ccInputType = 'custom',
	initialFormData,
	showCvv = true,
	disclaimerText,
	style,
	onUpdate,
}: Props) {
	// The record holds the text as shown. An owner may hand back the reported year 2099, which
	// toShownCard turns into 99 again, so the field keeps what was typed.
	const { fields: card, changes, change } = useFormRecord(toShownCard(initialFormData));
	useChangeReport(changes, () => onUpdate(toReportedCard(card)));
	useUnseenCard(card.cardNumber !== '');

	const inputs = useRef<Partial<Record<Field, TextInput | null>>>({});
	// Undefined until a field gets the focus, and again after the last field is done.
	const focused = useRef<Field>(undefined);
	// A hidden field takes its turn too. Meanwhile the focus stays where it is.
	const moveOn = () => {
		focused.current = focused.current ? following[focused.current] : 'cardNumber';
		// A hidden field has no input here, so just the ref advances. With the code hidden, the
		// first call after the year changes nothing visible, and the second finds no following
		// field and closes the keyboard.
		if (focused.current) inputs.current[focused.current]?.focus();
		else keyboard.dismiss();
	};
	const input = (field: Field): ComponentProps<typeof TarvolinTextInput> => ({
		blurOnSubmit: false,
		onChangeText(text) {
			const typed = toShownCard({ ...card, [field]: text });
			// One edit can change several fields: a different card number also empties the date
			// and code.
			change(changedFields(card, typed, field));
			// Checks the new text, because card still holds the values of the current render.
			if (isFieldFilled(typed, field)) moveOn();
		},
		onFocus() {
			focused.current = field;
		},
		onSubmitEditing: moveOn,
		// React passes null when the input unmounts, so moveOn doesn't focus a field that has
		// gone.
		ref(element) {
			inputs.current[field] = element;
		},
		returnKeyType: 'next',
		value: card[field],
	});

	const isWrong = findSlips(card);
	// Month and year share a caption, so a slip in either marks the caption and the month. The
	// year is announced as invalid just for its own slip.
	const isDateWrong = isWrong.expiryMonth || isWrong.expiryYear;
	return (
		<View style={style}>
			{!!disclaimerText && <PaymentInformationDisclaimer text={disclaimerText} />}
			<CaptionedContainer caption={texts.name} hasError={isWrong.name}>
				<TarvolinTextInput
					{...input('name')}
					autoCapitalize="words"
					autoComplete="name"
					isError={isWrong.name}
				/>
			</CaptionedContainer>
			{ccInputType === 'custom' && (
				<>
					<CaptionedContainer caption={texts.number} hasError={isWrong.cardNumber}>
						<TarvolinTextInput
							{...input('cardNumber')}
							autoComplete={DeviceProfile.isAndroid ? 'cc-number' : undefined}
							isError={isWrong.cardNumber}
							keyboardType="number-pad"
							testID={TestIDGenerator.FlightsBook.payment.ccNumber}
						/>
					</CaptionedContainer>
					<View style={styles.row}>
						<CaptionedContainer
							caption={texts.expiration}
							hasError={isDateWrong}
							style={styles.date}
						>
							<View style={styles.row}>
								<TarvolinTextInput
									{...input('expiryMonth')}
									accessibilityLabel={`${texts.expiration} ${texts.month}`}
									autoCapitalize="none"
									autoComplete="cc-exp-month"
									containerStyle={StyleHelper.flex1}
									isError={isDateWrong}
									keyboardType="number-pad"
									maxLength={2}
									placeholder={texts.month}
								/>
								<TarvolinTextInput
									{...input('expiryYear')}
									accessibilityLabel={`${texts.expiration} ${texts.year}`}
									aria-invalid={isWrong.expiryYear}
									autoComplete="cc-exp-year"
									containerStyle={StyleHelper.flex1}
									keyboardType="number-pad"
									placeholder={texts.year}
								/>
							</View>
						</CaptionedContainer>
						{showCvv && (
							<SecurityCodeField
								{...input('securityCode')}
								isError={isWrong.securityCode}
								style={styles.code}
							/>
						)}
					</View>
				</>
			)}
		</View>
	);
}

/**
 * The date takes the width that the code leaves, or the whole row when there is no code field.
 */
const styles = StyleSheet.create({
	row: { flexDirection: 'row', gap: Space.s },
	date: { flex: 1 },
	// About as wide as each field of the date. Small phones would cut off a long caption.
	code: { minWidth: 104, width: '32%' },
});
