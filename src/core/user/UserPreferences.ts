import { fieldsOf, textOf } from '@/core/backend/sentValues';

type Nullable<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

/** The user's record from the backend. Any field may be missing. */
export type UserPreferences = Nullable<{
	user_id: number | string;
	email: string;
	/** A relay address of a sign-in service, whose owner hides the real one. */
	is_private_email: boolean;
	first_name: string;
	last_name: string;
	phone: number | string;
	address: UserAddress;
	/** Code of the home airport. */
	airport: string;
	/** Estimated by the backend if the user hasn't chosen one. */
	airport_inferred: string;
	currency_code: string;
	activated: boolean;
	/** Whether the session is anonymous. */
	pseudo: boolean;
	/** Where the account was created; "tarvolin" means sign-in by e-mail. */
	source: string;
	dl_country_code: string;
	is_tiktok_linked: boolean;
	/** Used in the referral link. The text "null" means none. */
	username: string;
}>;

type UserAddress = {
	formatted_address?: string;
	address_components?: { types: string[]; short_name: string }[];
};

/** Reads a record from the backend. What should be a text and isn't one counts as missing. */
export function readUser(sent: UserPreferences): UserPreferences {
	const address = fieldsOf(sent.address);
	return {
		...sent,
		user_id: textOf(sent.user_id),
		email: textOf(sent.email),
		first_name: textOf(sent.first_name),
		last_name: textOf(sent.last_name),
		phone: textOf(sent.phone),
		address: { ...address, formatted_address: textOf(address.formatted_address) },
		airport: textOf(sent.airport),
		airport_inferred: textOf(sent.airport_inferred),
		currency_code: textOf(sent.currency_code),
		source: textOf(sent.source),
		dl_country_code: textOf(sent.dl_country_code),
		username: textOf(sent.username),
	};
}

/** The address to show and to fill into forms; undefined if its owner keeps it private. */
export const publicEmail = (
	user: Pick<UserPreferences, 'email' | 'is_private_email'> | null | undefined,
) => (!user?.is_private_email && user?.email) || undefined;

export function formatRealname({
	first_name,
	last_name,
}: Pick<UserPreferences, 'first_name' | 'last_name'>): string {
	return `${first_name ?? ''} ${last_name ?? ''}`.trim();
}

export type UserCurrency = {
	/** ISO 4217. */
	currency_code: string;
	/** Units of the currency for one US dollar. */
	currency_rate: number;
};

/** Reads a rate from a number or text. Undefined if prices can't be converted with it. */
export function readRate(value: unknown): number | undefined {
	const rate = typeof value === 'string' ? Number(value) : value;
	return typeof rate === 'number' && rate > 0 && rate < Infinity ? rate : undefined;
}
