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
	/** Without parts as long as the backend splits the address. */
	onUpdate: (address: BillingAddress, addressComponents?: AddressComponents) => void;
};

/** An address and its parts, which follow each other. */
export function useBillingAddress({ address, addressComponents, onUpdate }: BillingAddressOwner) {
	const { fields, changes, change } = useFormRecord({
		address: address ?? { formatted_address: '' },
		parts: addressComponents ?? undefined,
	});
	useChangeReport(changes, () => onUpdate(fields.address, fields.parts));
	const parts = partsOf(fields.address, fields.parts);
	// A state that the owner brings may be any text. The list is for a country that was found or chosen here.
	const [listedCountry, setListedCountry] = useState<string | null>();
	const [picked, setPicked] = useState<BillingAddress>();

	const { address: whole } = fields;
	const isUnsplit = whole.formatted_address.trim() !== '' && !fields.parts;
	const didParse = useEffectEvent((found: AddressComponents = {}) => {
		// An account's address stays as its owner has written it.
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
				if (!parsing.signal.aborted) reportError('RequestType.GENERAL_PARSE_ADDRESS', error);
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

		/** The address counts as it was picked until its parts are known, and also when they never are. */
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

/** Where nobody could tell the parts, the whole text is the first one: the others join it and don't take its place. */
const partsOf = ({ formatted_address }: BillingAddress, parts: AddressComponents = {}) =>
	Object.values(parts).some(Boolean) ? parts : { line_1: formatted_address };
