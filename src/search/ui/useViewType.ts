import { useState } from 'react';
import { Config } from '@/core/config/Config';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';

const { FLIGHTS, HOTELS } = SuggestionsViewType;

const firstType = () => (Config.getBooleanValue('isHotelSearchTabDefault') ? HOTELS : FLIGHTS);

/** What is searched for: the user's choice, until the route brings another than before. */
export function useViewType(wanted?: SuggestionsViewType) {
	const [viewType, setViewType] = useState(() => wanted ?? firstType());
	const [lastWanted, setLastWanted] = useState(wanted);
	if (wanted !== lastWanted) {
		setLastWanted(wanted);
		if (wanted !== undefined) setViewType(wanted);
	}
	return [viewType, setViewType] as const;
}
