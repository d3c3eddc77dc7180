/*
 * Draws the profile form, with account deletion and the newsletter switches passed to the same
 * frame as extra content. `useProfile` holds the typed values and their errors; each field reads
 * them by its name and reports edits through `change`. Address and airport are picked on search
 * screens instead of typed, but end in the same `change`. Edits stay in the hook until the save
 * button sends them, and a loading screen is drawn over the form while a request is running.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Constants } from '@/core/constants/Constants';
import { convertMetaTypeToSuggestion } from '@/core/places/pickedPlaces';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { LiveParam } from '@/navigation/LiveParam';
import { useAppNavigation } from '@/navigation/navigation';
import { useCloseOnSignOut } from '@/navigation/useCloseOnSignOut';
import { usePickers } from '@/navigation/usePickers';
import { keyboard } from '@/platform/screen/keyboard';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { Header } from '@/ui/headers/Header';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { StyleHelper } from '@/ui/theme/Style';
import { Roles, Space, ThemeContext, Typography } from '@/ui/theme/theme';
import type { ProfileField } from '../../model/profile/profileForm';
import { FormFrame } from '../FormFrame';
import { PickedValue, ProfileInput } from './ProfileInput';
import { SubscriptionPreferences } from './SubscriptionPreferences';
import { useProfile } from './useProfile';

const texts = LocalizedStrings.profile.preferences;

/** The user's profile, password and newsletters. */
export function Preferences() {
	const navigation = useAppNavigation();
	const { pickPlace } = usePickers();
	const { values, errorOf, change, canSave, isBusy, save, verify } = useProfile();
	useCloseOnSignOut();

	// Binds a text field to its entry in the form. Spread it before a field's own props, so that
	// those can add to it or override it. An unchanged field gets `undefined` as its error, which
	// `ProfileInput` takes as no error.
	const input = (field: ProfileField) => ({
		error: errorOf(field),
		onChangeText: (text: string) => change(field, text),
		value: values[field],
	});
	// The result comes back through a callback in the route parameters, not as a return value. If
	// the search is left without a choice, `change` is not called and the old address stays.
	const searchAddress = () =>
		navigation.navigate('InnerModal', {
			screen: 'AddressAutocomplete',
			params: {
				onSelectPlace: new LiveParam(({ formatted_address }) =>
					change('address', formatted_address),
				),
			},
		});
	const searchAirport = () =>
		pickPlace('homeAirport', (picked) => {
			// The form stores the airport's code, not its name: a pick whose code is 'WAW' puts
			// 'WAW' into the field.
			const airport = convertMetaTypeToSuggestion(picked)?.code;
			// A pick without a code leaves the previous airport in place instead of clearing it.
			if (airport) change('airport', airport);
		});

	return (
		<ThemeContext value="light">
			<View style={StyleHelper.flex1}>
				<FormFrame
					button={
						<Button
							disablePressAnimation
							disabled={!canSave}
							onPress={save}
							style={ButtonShape.big}
							text={texts.button.save}
						/>
					}
					more={
						<>
							<Header title={texts.header.deleteAccount} />
							<View style={styles.section}>
								<Text style={styles.info}>{texts.deleteAccountInfo}</Text>
								<Button
									isPrimary={false}
									onPress={() => navigation.navigate('DeleteAccount')}
									style={ButtonShape.normal}
									text={texts.button.deleteAccount}
								/>
							</View>
							<SubscriptionPreferences />
						</>
					}
				>
					<Header title={texts.header.account} />
					<View style={styles.section}>
						<ProfileInput
							{...input('name')}
							autoCapitalize="words"
							autoComplete="name"
							label={texts.name}
							textContentType="name"
						/>
						<ProfileInput
							{...input('email')}
							autoCapitalize="none"
							autoComplete="email"
							keyboardType="email-address"
							label={texts.email}
							textContentType="username"
						>
							{errorOf('email') === texts.validation.verification && (
								<Button
									isPrimary={false}
									onPress={verify}
									style={ButtonShape.normal}
									text={texts.button.verify}
								/>
							)}
						</ProfileInput>
						<ProfileInput
							{...input('phone')}
							autoComplete="off"
							keyboardType="phone-pad"
							label={texts.phone}
							onSubmitEditing={keyboard.dismiss}
							textContentType="telephoneNumber"
						/>
						<PickedValue label={texts.address} onPress={searchAddress} value={values.address} />
						<PickedValue label={texts.airport} onPress={searchAirport} value={values.airport} />
					</View>
					<Header title={texts.header.password} />
					<View style={styles.section}>
						<ProfileInput {...input('password')} {...newPassword} label={texts.password} />
						<ProfileInput
							{...input('passwordConfirm')}
							{...newPassword}
							label={texts.passwordConfirm}
						/>
					</View>
				</FormFrame>
				{isBusy && <LoadingScreen />}
			</View>
		</ThemeContext>
	);
}

/**
 * Shared by both password fields, so that they behave alike. `ProfileInput` spreads these props
 * after its own defaults, so 'never' replaces its 'while-editing' clear button. `as const` keeps
 * the strings as literal types, which the input's props ask for.
 */
const newPassword = {
	autoCapitalize: 'none',
	autoComplete: 'new-password',
	clearButtonMode: 'never',
	passwordRules: `minlength: ${Constants.PASSWORD_MIN_LENGTH};`,
	secureTextEntry: true,
	textContentType: 'newPassword',
} as const;

/**
 * `info` takes its colour from the light roles directly, in line with the fixed light theme around
 * the form.
 */
const styles = StyleSheet.create({
	section: { padding: Space.l },
	info: {
		...Typography.body2,
		color: Roles.light.text,
		lineHeight: 20,
		marginBottom: Space.m,
	},
});
