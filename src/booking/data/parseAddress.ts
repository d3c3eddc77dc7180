import { Router } from '@/core/backend/Router';
import { textOf } from '@/core/backend/sentValues';
import type { AddressComponents, BillingAddress } from '../model/BillingAddress';

/** Asks the backend to split an address into its parts; undefined if it can't. */
export async function parseAddress(
	address: BillingAddress,
	signal?: AbortSignal,
): Promise<AddressComponents | undefined> {
	// The address search may find a place with an empty list.
	const isPlace = Boolean(address.address_components?.length);
	const reply = await Router.requestJSON<{ address: AddressComponents | null }>(
		'GENERAL_PARSE_ADDRESS',
		{ address: isPlace ? JSON.stringify(address) : address.formatted_address },
		signal,
	);
	if (!reply.success || !reply.address) return undefined;
	const parts = Object.entries(reply.address);
	// Zip codes may be sent as numbers, and empty parts as empty lists.
	return Object.fromEntries(parts.map(([name, part]) => [name, part && (textOf(part) ?? '')]));
}
