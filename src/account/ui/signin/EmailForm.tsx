/*
 * Draws the fields for an e-mail address and a password, for registering as well as signing in.
 * The form keeps no values itself: each edit goes to the parent as a partial change and comes back
 * through the props. The button and the done key share one submit and both require a complete
 * form. The isNew flag changes the autofill hints and the button text, and shows the password rule
 * in place of the link for a forgotten password.
 */
import { useRef } from 'react';
import { StyleSheet, Text, type TextInput } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Constants } from '@/core/constants/Constants';
import { emailValidator } from '@/core/text/validators';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { TextButton } from '@/ui/buttons/TextButton';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

const { auth, rewards } = LocalizedStrings;
const { button, input } = TestIDGenerator.SignIn;
const { PASSWORD_MIN_LENGTH } = Constants;

interface EmailFormValues {
	email: string;
	password: string;
}

interface Props extends EmailFormValues {
	/** Creates an account instead of signing in. */
	isNew: boolean;
	/**
	 * Carries just the edited field, so the receiver has to merge it: a change of the email must
	 * leave the password as it was.
	 */
	onChange: (change: Partial<EmailFormValues>) => void;
	onSubmit: () => void;
	/**
	 * Takes no address, since the parent already holds what was typed.
	 */
	onForgotPassword: () => void;
}

/** The form for e-mail address and password. */
export function EmailForm({ email, password, isNew, onChange, onSubmit, onForgotPassword }: Props) {
	const styles = getStyles(useTheme());
	// Lets the next key of the address field move on to the password, provided the address is
	// valid.
	const passwordField = useRef<TextInput>(null);
	// A password of exactly PASSWORD_MIN_LENGTH characters is long enough.
	const isComplete = emailValidator(email, false) && password.length >= PASSWORD_MIN_LENGTH;
	// An empty password isn't marked, so the form doesn't open with an error. From the first
	// character until the minimum is reached, the field shows one, and so does the rule when
	// registering.
	const isTooShort = password !== '' && password.length < PASSWORD_MIN_LENGTH;
	// Doesn't check the values itself. The button is disabled and the done key tests isComplete,
	// and a further caller would need such a guard too.
	const submit = () => {
		AnalyticsHelper.addTapButtonEvent(isNew ? 'signup' : 'login', 'Auth', { method: 'email' });
		onSubmit();
	};
	return (
		<>
			<TarvolinTextInput
				{...plain}
				accessibilityLabel={auth.emailAddress}
				autoComplete={isNew ? 'email' : 'username'}
				autoFocus
				containerStyle={styles.field}
				isError={!emailValidator(email)}
				keyboardType="email-address"
				leftAccessory={<Icon source={Images.auth.email} />}
				onChangeText={(text) => onChange({ email: text })}
				onSubmitEditing={() => emailValidator(email) && passwordField.current?.focus()}
				placeholder={auth.emailAddress}
				returnKeyType="next"
				testID={input.email}
				value={email}
			/>
			<TarvolinTextInput
				{...plain}
				accessibilityLabel={auth.password}
				autoComplete={isNew ? 'new-password' : 'current-password'}
				containerStyle={styles.field}
				isError={isTooShort}
				leftAccessory={<Icon source={Images.auth.lock} />}
				onChangeText={(text) => onChange({ password: text })}
				onSubmitEditing={() => isComplete && submit()}
				passwordRules={isNew ? `minlength: ${PASSWORD_MIN_LENGTH}` : undefined}
				placeholder={auth.password}
				ref={passwordField}
				returnKeyType="done"
				secureTextEntry
				testID={input.password}
				value={password}
			/>
			{isNew ? (
				<Text style={[styles.rule, isTooShort && styles.broken]}>
					{rewards.passwordMinNumberOfCharacters}
				</Text>
			) : (
				<TextButton
					onPress={() => {
						AnalyticsHelper.addTapButtonEvent('forget_password', 'Auth');
						onForgotPassword();
					}}
					style={styles.forgotten}
					title={auth.forgotPassword}
				/>
			)}
			<Button
				_testID={button.signIn}
				disabled={!isComplete}
				onPress={submit}
				style={[ButtonShape.big, styles.submit]}
				text={isNew ? auth.register : auth.signIn}
			/>
		</>
	);
}

/**
 * Without blurOnSubmit: false, the next key would close the keyboard before the password field
 * gets the focus, and the done key would close it on an incomplete form.
 */
const plain = { autoCapitalize: 'none', blurOnSubmit: false } as const;

const Icon = ({ source }: { source: PictureSource }) => (
	<Picture size={20} source={source} style={iconPlace} />
);

const iconPlace = { marginLeft: Space.m };

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		field: { marginBottom: Space.m },
		rule: { ...Typography.label, color: colors.mutedText },
		broken: { color: colors.danger },
		forgotten: { alignSelf: 'flex-end' },
		submit: { marginTop: Space.m },
	}),
);
