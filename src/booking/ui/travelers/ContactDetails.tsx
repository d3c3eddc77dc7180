/*
 * Shows the fields for the email address, its optional repetition and the phone number, and marks
 * wrong input while it is typed. The values come from the owner and go back to it through
 * onChange, so the form keeps no text of its own. The errors are worked out again on every render,
 * and the refs only serve to move the focus from one field to the next.
 */
import { useRef } from 'react';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { keyboard } from '@/platform/screen/keyboard';
import { CaptionedContainer } from '@/ui/forms/CaptionedContainer';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { isValidEmail, isValidPhone } from '../../model/travelerInformation';

type Contact = {
	email: string;
	emailConfirmation: string;
	/** Undefined until it is filled in. An empty text is an error. */
	phone?: string;
};

type Props = Contact & {
	/** A new address has to be typed twice. */
	asksForConfirmation: boolean;
	/**
	 * Receives just the field that changed, so the owner has to merge it into the rest.
	 */
	onChange: (contact: Partial<Contact>) => void;
};

const texts = LocalizedStrings.flights.booking.travelers;
const { empty, invalidFormat, nonMatching } = LocalizedStrings.profile.preferences.validation;

/**
 * Submitting must not blur the field, or the keyboard could close and reopen while the focus moves
 * on.
 */
const common = { blurOnSubmit: false, clearButtonMode: 'while-editing' } as const;
const address = { ...common, autoCapitalize: 'none', keyboardType: 'email-address' } as const;

/** The email address and phone number for the booking. */
export function ContactDetails({
	email,
	emailConfirmation,
	phone,
	asksForConfirmation,
	onChange,
}: Props) {
	const styles = getStyles(useTheme());
	// Stays null while no confirmation is asked for, and the email field then passes the focus
	// straight to the phone number.
	const confirmation = useRef<TextInput>(null);
	const phoneInput = useRef<TextInput>(null);

	// An empty confirmation isn't reported as a mismatch. Otherwise the comparison is exact, so a
	// difference in case or a trailing space counts.
	const isConfirmed = emailConfirmation === '' || emailConfirmation === email;
	// The email has no untouched state: whatever isValidEmail rejects is marked from the first
	// render. A phone number that is undefined has no error, while a rejected one gets the text
	// for "empty" if it is '' and the one for a wrong format if it has characters.
	const errors = {
		email: isValidEmail(email) ? undefined : invalidFormat,
		confirmation: isConfirmed ? undefined : nonMatching,
		phone: phone === undefined || isValidPhone(phone) ? undefined : phone ? invalidFormat : empty,
	};
	return (
		<View>
			<Text accessibilityRole="header" style={styles.title}>
				{texts.contactDetails}
			</Text>
			<CaptionedContainer caption={texts.email} error={errors.email}>
				<TarvolinTextInput
					{...address}
					autoComplete="email"
					isError={!!errors.email}
					onChangeText={(text) => onChange({ email: text })}
					onSubmitEditing={() => (confirmation.current ?? phoneInput.current)?.focus()}
					returnKeyType="next"
					value={email}
				/>
			</CaptionedContainer>
			{asksForConfirmation && (
				<CaptionedContainer caption={texts.emailConfirmation} error={errors.confirmation}>
					<TarvolinTextInput
						{...address}
						autoComplete="off"
						isError={!!errors.confirmation}
						onChangeText={(text) => onChange({ emailConfirmation: text })}
						onSubmitEditing={() => phoneInput.current?.focus()}
						ref={confirmation}
						returnKeyType="next"
						value={emailConfirmation}
					/>
				</CaptionedContainer>
			)}
			<CaptionedContainer caption={texts.phone} error={errors.phone}>
				<TarvolinTextInput
					{...common}
					autoComplete="off"
					isError={!!errors.phone}
					keyboardType="phone-pad"
					onChangeText={(text) => onChange({ phone: text })}
					onSubmitEditing={() => keyboard.dismiss()}
					ref={phoneInput}
					returnKeyType="done"
					value={phone ?? ''}
				/>
			</CaptionedContainer>
		</View>
	);
}

const getStyles = themedStyle(Roles, ({ text }) =>
	StyleSheet.create({
		title: { ...Typography.body, color: text, fontFamily: Fonts.bold, marginBottom: Space.m },
	}),
);
