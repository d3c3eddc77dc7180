import isEqual from 'fast-deep-equal';
import { useState } from 'react';
import { Passengers } from '@/core/passengers/Passengers';
import { DEFAULT_NUMBER_OF_ROOMS, renewPastStay, stayRequestOf } from '@/core/searches/HotelSearch';
import { useAppNavigation } from '@/navigation/navigation';
import { useDateRenewal } from '@/navigation/useDateRenewal';
import type { HotelDetailsStay } from '../../routes';

export type StayForm = ReturnType<typeof useStayForm>;

/** The form's stay. The screen keeps showing the searched one until `search`. */
export function useStayForm(searched: HotelDetailsStay) {
	const navigation = useAppNavigation();
	const [form, setForm] = useState({ searched, stay: searched });
	// A link to the same hotel replaces the searched stay, and with it what was chosen here.
	const stay = isEqual(form.searched, searched) ? form.stay : searched;
	const isChanged = !isEqual(shownOf(stay), shownOf(searched));

	const show = (next: typeof form) => {
		setForm(next);
		navigation.setParams(next.searched);
	};
	useDateRenewal(() => {
		const renewed = { searched: renewPastStay(searched), stay: renewPastStay(stay) };
		if (!isEqual(renewed, { searched, stay })) show(renewed);
	});

	return {
		stay,
		isChanged,
		change: (changes: Partial<HotelDetailsStay>) =>
			setForm({ searched, stay: { ...stay, ...changes } }),
		search() {
			if (isChanged) show({ searched: stay, stay });
		},
	};
}

/** Links may name neither rooms nor guests; the form shows the usual ones then. */
const shownOf = ({
	rooms = DEFAULT_NUMBER_OF_ROOMS,
	passengers = new Passengers(),
	...dates
}: HotelDetailsStay) => stayRequestOf({ ...dates, rooms, passengers });
