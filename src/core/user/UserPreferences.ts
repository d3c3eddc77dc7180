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
