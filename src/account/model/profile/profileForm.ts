import { typedObjectKeys } from '@/core/collections';
import { Constants } from '@/core/constants/Constants';
import { basicPhoneNumberValidator, emailValidator } from '@/core/text/validators';
import { formatRealname, type UserPreferences } from '@/core/user/UserPreferences';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

export type ProfileForm = Record<ProfileField, string>;

export type ProfileField =
	'name' | 'email' | 'phone' | 'address' | 'airport' | 'password' | 'passwordConfirm';

/** The form with the user's saved data. The backend never sends the password. */
export const formOf = (user: UserPreferences | null): ProfileForm => ({
	name: user ? formatRealname(user) : '',
	email: user?.email ?? '',
	phone: String(user?.phone ?? ''),
	address: user?.address?.formatted_address ?? '',
	airport: user?.airport ?? '',
	password: '',
	passwordConfirm: '',
});

type ProfileEdit = { saved: ProfileForm; typed: ProfileForm };

export const startEdit = (saved: ProfileForm): ProfileEdit => ({ saved, typed: saved });

/** Applies newly loaded data but keeps what the user has typed. */
export function withSaved({ saved, typed }: ProfileEdit, latest: ProfileForm): ProfileEdit {
	const isTyped = (field: ProfileField) => typed[field] !== saved[field];
	const kept = typedObjectKeys(typed).filter(isTyped);
	return {
		saved: latest,
		typed: { ...latest, ...Object.fromEntries(kept.map((field) => [field, typed[field]])) },
	};
}

/** Clears the password fields. */
export const afterSaving = ({ typed }: ProfileEdit): ProfileEdit =>
	startEdit({ ...typed, password: '', passwordConfirm: '' });

/** The state of the typed e-mail address. */
export type EmailState = {
	/** The owner of the address has confirmed it. */
	isVerified: boolean;
	/** No other account uses the address. Undefined until the backend has replied. */
	isAvailable?: boolean;
};

const { validation } = LocalizedStrings.profile.preferences;
const { PASSWORD_MIN_LENGTH } = Constants;

function emailError(email: string, { isVerified, isAvailable }: EmailState) {
	if (!emailValidator(email)) return validation.invalidFormat;
	if (isAvailable === false) return validation.inUse;
	return isVerified ? undefined : validation.verification;
}

function errorOf(field: ProfileField, form: ProfileForm, email: EmailState): string | undefined {
	const { name, phone, password, passwordConfirm } = form;
	switch (field) {
		case 'name':
			return name.trim() ? undefined : validation.empty;
		case 'email':
			return emailError(form.email, email);
		case 'phone':
			return phone === '' || basicPhoneNumberValidator(phone)
				? undefined
				: validation.invalidFormat;
		case 'password':
			return password === '' || password.length >= PASSWORD_MIN_LENGTH
				? undefined
				: validation.minLength(PASSWORD_MIN_LENGTH);
		case 'passwordConfirm':
			return passwordConfirm === password ? undefined : validation.nonMatching;
		case 'address':
		case 'airport':
			return undefined;
	}
}

/**
 * The changed fields with their errors. The confirmation is included if the password has changed.
 */
export function changesOf({ saved, typed }: ProfileEdit, email: EmailState) {
	const isChanged = (field: ProfileField) => typed[field] !== saved[field];
	const changed = typedObjectKeys(typed).filter(
		(field) => isChanged(field) || (field === 'passwordConfirm' && isChanged('password')),
	);
	return new Map(changed.map((field) => [field, errorOf(field, typed, email)]));
}

export const changedValues = ({ saved, typed }: ProfileEdit): Partial<ProfileForm> =>
	Object.fromEntries(
		typedObjectKeys(typed)
			.filter((field) => typed[field] !== saved[field] && field !== 'passwordConfirm')
			.map((field) => [field, typed[field]]),
	);
