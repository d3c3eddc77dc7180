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
	// A state that the owner brings may be any text. The list is for a country that was found or chosen here.
	const [listedCountry, setListedCountry] = useState<string | null>();
	const [picked, setPicked] = useState<BillingAddress>();

	const didParse = useEffectEvent((place: BillingAddress, parts?: AddressComponents) => {
		setPicked(undefined);
		if (!parts) return;
		change({ address: { ...place, formatted_address: formatAddress(parts) }, parts });
		setListedCountry(parts.country);
	});
	useEffect(() => {
		if (!picked) return;
		const parsing = new AbortController();
		parseAddress(picked, parsing.signal)
			.catch((error) => reportError('[Address] RequestType.GENERAL_PARSE_ADDRESS', error))
			.then((parts) => {
				if (!parsing.signal.aborted) didParse(picked, parts ?? undefined);
			});
		return () => parsing.abort();
	}, [picked]);

	return {
		address: fields.address,
		parts: fields.parts,
		stateField: fields.parts.country === listedCountry ? stateFieldOf(listedCountry) : undefined,
		isParsing: picked !== undefined,

		/** The address counts as it was picked until its parts are known, and also when they never are. */
		pick(place: BillingAddress) {
			change({ address: place, parts: {} });
			setPicked(place);
		},

		changePart(name: keyof AddressComponents, value: string) {
			const parts = { ...fields.parts, [name]: value };
			if (name === 'country' && value !== fields.parts.country) {
				parts.state = null;
				setListedCountry(value);
			}
			change({ address: { formatted_address: formatAddress(parts) }, parts });
			// What is typed now is not to be replaced by a late reply.
			setPicked(undefined);
		},
	};
}
