type Nullable<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

/** What the backend knows of the user; it sends what it has. */
export type UserPreferences = Nullable<{
	user_id: number | string;
	email: string;
	/** The address is a stand-in that its owner keeps private. */
	is_private_email: boolean;
	first_name: string;
	last_name: string;
	phone: number | string;
	address: UserAddress;
	/** Code of the home airport. */
	airport: string;
	/** The backend's guess where the user chose none. */
	airport_inferred: string;
	currency_code: string;
	activated: boolean;
	/** An anonymous session. */
	pseudo: boolean;
	/** Where the account was made; "tarvolin" signs in by e-mail. */
	source: string;
	dl_country_code: string;
	is_tiktok_linked: boolean;
	/** Part of the referral link; the text "null" means none. */
	username: string;
}>;

type UserAddress = {
	formatted_address?: string;
	address_components?: { types: string[]; short_name: string }[];
};

/** The address that may be shown and filled in: none where its owner keeps it private. */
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

/** A rate, or its text, if prices can be shown at it. */
export function readRate(value: unknown): number | undefined {
	const rate = typeof value === 'string' ? Number(value) : value;
	return typeof rate === 'number' && rate > 0 && rate < Infinity ? rate : undefined;
}
