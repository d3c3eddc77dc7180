import { useEffect, useEffectEvent, useState } from 'react';
import { reportError } from '@/core/errors';
import { parseAddress } from '../../data/parseAddress';
import { stateFieldOf } from '../../model/addressFields';
import {
	type AddressComponents,
	type BillingAddress,
	formatAddress,
} from '../../model/BillingAddress';
import { useChangeReport, useFormRecord } from '../useFormRecord';

type BillingAddressOwner = {
	address?: BillingAddress | null;
	addressComponents?: AddressComponents | null;
	/** Called without parts while the backend is splitting the address. */
	onUpdate: (address: BillingAddress, addressComponents?: AddressComponents) => void;
};

/** Keeps an address and its parts in step. */
export function useBillingAddress({ address, addressComponents, onUpdate }: BillingAddressOwner) {
	const { fields, changes, change } = useFormRecord({
		address: address ?? { formatted_address: '' },
		parts: addressComponents ?? undefined,
	});
	useChangeReport(changes, () => onUpdate(fields.address, fields.parts));
	const parts = partsOf(fields.address, fields.parts);
	// The list of states only applies to countries found or chosen here. Other addresses may have any
	// state.
	const [listedCountry, setListedCountry] = useState<string | null>();
	const [picked, setPicked] = useState<BillingAddress>();

	const { address: whole } = fields;
	const isUnsplit = whole.formatted_address.trim() !== '' && !fields.parts;
	const didParse = useEffectEvent((found: AddressComponents = {}) => {
		// The address from an account stays as it is written.
		const isRewritten = whole === picked && Object.values(found).some(Boolean);
		change({
			parts: found,
			...(isRewritten && { address: { ...whole, formatted_address: formatAddress(found) } }),
		});
		if (isRewritten) setListedCountry(found.country);
	});
	useEffect(() => {
		if (!isUnsplit) return;
		const parsing = new AbortController();
		parseAddress(whole, parsing.signal)
			.catch((error) => {
				if (!parsing.signal.aborted)
					reportError('[Address] RequestType.GENERAL_PARSE_ADDRESS', error);
			})
			.then((found) => {
				if (!parsing.signal.aborted) didParse(found ?? undefined);
			});
		return () => parsing.abort();
	}, [whole, isUnsplit]);

	return {
		address: fields.address,
		parts,
		stateField: parts.country === listedCountry ? stateFieldOf(listedCountry) : undefined,
		isParsing: isUnsplit && whole === picked,

		/** Keeps the address as picked until the backend has split it, or if it can't. */
		pick(place: BillingAddress) {
			change({ address: place, parts: undefined });
			setPicked(place);
		},

		changePart(name: keyof AddressComponents, value: string) {
			const changed = { ...parts, [name]: value };
			if (name === 'country' && value !== parts.country) {
				changed.state = null;
				setListedCountry(value);
			}
			change({ address: { formatted_address: formatAddress(changed) }, parts: changed });
		},
	};
}

/** An address that couldn't be split becomes the first line, so that edits don't replace it. */
const partsOf = ({ formatted_address }: BillingAddress, parts: AddressComponents = {}) =>
	Object.values(parts).some(Boolean) ? parts : { line_1: formatted_address };
