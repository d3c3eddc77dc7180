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

export type BillingAddressOwner = {
	address?: BillingAddress | null;
	addressComponents?: AddressComponents | null;
	onUpdate: (address: BillingAddress, addressComponents: AddressComponents) => void;
};

/** An address and its parts, which follow each other. */
export function useBillingAddress({ address, addressComponents, onUpdate }: BillingAddressOwner) {
	const { fields, changes, change } = useFormRecord({
		address: address ?? { formatted_address: '' },
		parts: addressComponents ?? {},
	});
	useChangeReport(changes, () => onUpdate(fields.address, fields.parts));
	const parts = partsOf(fields.address, fields.parts);
	// A state that the owner brings may be any text. The list is for a country that was found or chosen here.
	const [listedCountry, setListedCountry] = useState<string | null>();
	const [picked, setPicked] = useState<BillingAddress>();

	const didParse = useEffectEvent((place: BillingAddress, found: AddressComponents) => {
		change({ address: { ...place, formatted_address: formatAddress(found) }, parts: found });
		setListedCountry(found.country);
	});
	useEffect(() => {
		if (!picked) return;
		const parsing = new AbortController();
		parseAddress(picked, parsing.signal)
			.catch((error) => reportError('[Address] RequestType.GENERAL_PARSE_ADDRESS', error))
			.then((found) => {
				if (parsing.signal.aborted) return;
				setPicked(undefined);
				if (found) didParse(picked, found);
			});
		return () => parsing.abort();
	}, [picked]);

	return {
		address: fields.address,
		parts,
		stateField: parts.country === listedCountry ? stateFieldOf(listedCountry) : undefined,
		isParsing: picked !== undefined,

		/** The address counts as it was picked until its parts are known, and also when they never are. */
		pick(place: BillingAddress) {
			change({ address: place, parts: {} });
			setPicked(place);
		},

		changePart(name: keyof AddressComponents, value: string) {
			const changed = { ...parts, [name]: value };
			if (name === 'country' && value !== parts.country) {
				changed.state = null;
				setListedCountry(value);
			}
			change({ address: { formatted_address: formatAddress(changed) }, parts: changed });
			// A late reply must not replace what is typed now.
			setPicked(undefined);
		},
	};
}

/** Where nobody could tell the parts, the whole text is the first one: the others join it and don't take its place. */
const partsOf = ({ formatted_address }: BillingAddress, parts: AddressComponents) =>
	Object.values(parts).some(Boolean) ? parts : { line_1: formatted_address };
