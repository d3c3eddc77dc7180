import isEqual from 'fast-deep-equal';
import { useState } from 'react';
import { Passengers } from '@/core/passengers/Passengers';
import { renewPastStay } from '@/core/searches/HotelSearch';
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
	const isChanged = !isEqual(choiceOf(stay), choiceOf(searched));
	// Links may name no guests. The form shows one then, and its next search asks for one.
	const shown = { ...stay, passengers: stay.passengers ?? new Passengers() };

	const show = (next: typeof form) => {
		setForm(next);
		navigation.setParams(next.searched);
	};
	useDateRenewal(() => {
		const renewed = { searched: renewPastStay(searched), stay: renewPastStay(stay) };
		if (!isEqual(renewed, { searched, stay })) show(renewed);
	});

	return {
		stay: shown,
		isChanged,
		change: (changes: Partial<HotelDetailsStay>) =>
			setForm({ searched, stay: { ...stay, ...changes } }),
		search() {
			if (isChanged) show({ searched: shown, stay: shown });
		},
	};
}

const choiceOf = ({ checkin, checkout, rooms, passengers }: HotelDetailsStay) => [
	checkin,
	checkout,
	rooms,
	passengers?.adults,
	passengers?.children,
];
