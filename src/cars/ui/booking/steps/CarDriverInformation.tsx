/*
 * Provides the driver step of a car booking as a form and as a read-only summary. Both read the
 * booking state, and the form writes each change straight back through the booking, so it keeps no
 * copy of the values. Names pass through a shared input that validates them as they are typed. The
 * email's repetition is kept apart from the driver and contact data, directly in the state.
 */
import { type ComponentProps, useRef } from 'react';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import { nameError } from '@/booking/model/nameError';
import { BirthdatePicker } from '@/booking/ui/travelers/BirthdatePicker';
import { ContactDetails } from '@/booking/ui/travelers/ContactDetails';
import { nameValidator } from '@/core/text/validators';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { SelectionListHandle } from '@/platform/contracts/SelectionList';
import { CaptionedContainer } from '@/ui/forms/CaptionedContainer';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { driverNames } from '../../../model/booking/CarBookState';
import { asksForConfirmation } from '../../../model/booking/steps';
import type { OpenCarBooking } from '../useCarBooking';

/** Years. Rental companies accept no younger drivers. */
const minimumAge = 18;

const { cars, flights, profile } = LocalizedStrings;
const captions = profile.travelers.form;

/** The driver and the contact details. */
export function CarDriverInformationForm({ booking, state, accountEmail }: OpenCarBooking) {
	const styles = getStyles(useTheme());
	// These two refs chain the fields: the keyboard's next key moves from the first name to the
	// last name, and from there opens the birthday picker.
	const lastName = useRef<TextInput>(null);
	const birthday = useRef<SelectionListHandle>(null);
	// These are the raw values, which may still be undefined. That matters for the names, where
	// undefined and an empty string are treated differently.
	const { driver, email, phone_number } = state.bookPostInfo;
	return (
		<View>
			<Text style={styles.note}>{cars.booking.driverInformation.matchDriversLicense}</Text>
			<NameInput
				autoComplete="given-name"
				caption={captions.firstName}
				onChangeText={(first_name) => booking.changeDriver({ first_name })}
				onSubmitEditing={() => lastName.current?.focus()}
				value={driver.first_name}
			/>
			<NameInput
				autoComplete="family-name"
				caption={captions.lastName}
				onChangeText={(last_name) => booking.changeDriver({ last_name })}
				onSubmitEditing={() => birthday.current?.open()}
				ref={lastName}
				value={driver.last_name}
			/>
			<BirthdatePicker
				birthday={driver.birthday}
				minimumAge={minimumAge}
				onChange={(date) => booking.changeDriver({ birthday: date })}
				ref={birthday}
				style={styles.birthday}
			/>
			<ContactDetails
				asksForConfirmation={asksForConfirmation(email, accountEmail)}
				email={email ?? ''}
				emailConfirmation={state.confirmationEmail}
				onChange={(contact) => {
					// A report may carry just some of the fields, and undefined means that a field
					// was not touched. The tests compare with undefined because an emptied field
					// must be stored too: { email: '' } clears the email and leaves the phone
					// number alone.
					const { emailConfirmation: confirmationEmail, phone } = contact;
					// The confirmation sits beside bookPostInfo in the state, so it is set on the
					// store directly, while the email and phone number go through changeInfo.
					if (confirmationEmail !== undefined) booking.store.setState({ confirmationEmail });
					if (contact.email !== undefined) booking.changeInfo({ email: contact.email });
					if (phone !== undefined) booking.changeInfo({ phone_number: phone });
				}}
				phone={phone_number}
			/>
		</View>
	);
}

type NameInputProps = ComponentProps<typeof TarvolinTextInput> & { caption: string };

function NameInput({ caption, value, ...input }: NameInputProps) {
	// An undefined value means nothing was entered yet, so an untouched field is not marked as
	// wrong. Once emptied, the value is '' and has to pass the validator like any other text.
	const isWrong = value !== undefined && !nameValidator(value);
	// The caller's props are spread first, so the fixed ones after them win. Turning blurOnSubmit
	// off keeps the keyboard up while the focus moves on, and the fallback to '' keeps the input
	// controlled before anything is typed.
	return (
		<CaptionedContainer caption={caption} error={nameError(value)} hasError={isWrong}>
			<TarvolinTextInput
				{...input}
				autoCapitalize="words"
				blurOnSubmit={false}
				clearButtonMode="while-editing"
				isError={isWrong}
				returnKeyType="next"
				value={value ?? ''}
			/>
		</CaptionedContainer>
	);
}

export function CarDriverInformationSummary({ state }: Pick<OpenCarBooking, 'state'>) {
	const styles = getStyles(useTheme());
	const { email, phone_number } = state.bookPostInfo;
	// The names come from driverNames here, not from the raw driver fields that the form edits.
	const { first_name, last_name } = driverNames(state.bookPostInfo);
	const { travelers } = flights.booking;
	return (
		<View style={styles.summary}>
			<Text style={styles.text}>{`${first_name} ${last_name}`}</Text>
			<Text style={styles.caption}>{travelers.email}</Text>
			<Text style={styles.text}>{email}</Text>
			<Text style={styles.caption}>{travelers.phone}</Text>
			<Text style={styles.text}>{phone_number}</Text>
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		note: { ...Typography.caption, color: colors.mutedText, marginBottom: Space.m },
		birthday: { width: '60%' },
		summary: { gap: Space.xs },
		text: { ...Typography.body, color: colors.text },
		caption: { ...Typography.label, color: colors.mutedText, marginTop: Space.xs },
	}),
);
