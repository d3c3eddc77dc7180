import { useEffect, useState } from 'react';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { warnInDevelopment } from '@/core/errors';
import { isAnywhere } from '@/core/places/FlightSuggestion';
import { keyboard } from '@/platform/keyboard';
import { FlexPrices } from '../../data/dates/FlexPrices';
import { useDatePickerSelectionStore } from '../../data/dates/useDatePickerSelectionStore';
import type { DatePickerParams } from '../../routes';

/** Milliseconds in which the screen slides in before it gets its many days. */
const ENTRANCE = 200;

/** The prices of flights to one place; there is no such thing as the price of flying anywhere. */
const canShowFlex = ({ viewType, toAirportCode: code = '' }: DatePickerParams) =>
	viewType === SuggestionsViewType.FLIGHTS && !isAnywhere({ code, _slug: code });

/** Keeps the choice and its prices for as long as the picker is open. */
export function useDatePicker(params: DatePickerParams) {
	const [prices] = useState(() => new FlexPrices());
	const [isReady, setIsReady] = useState(false);

	useEffect(() => {
		const { initialize, reset } = useDatePickerSelectionStore.getState();
		initialize(params.fromDate ?? '', params.toDate ?? undefined, params.type);
		keyboard.dismiss();
		const entrance = setTimeout(() => {
			setIsReady(true);
			if (canShowFlex(params)) openPrices(prices, params);
		}, ENTRANCE);
		return () => {
			clearTimeout(entrance);
			prices.close();
			reset();
		};
	}, [params, prices]);

	return { isReady, prices, showsPrices: canShowFlex(params) };
}

function openPrices(prices: FlexPrices, params: DatePickerParams) {
	const { fromAirportCode: from, toAirportCode: to, passengers } = params;
	if (from && to) prices.open({ from, to, passengers });
	else {
		const missing = 'DatePicker/Flex: missing fromAirportCode / toAirportCode';
		warnInDevelopment(`${missing} (${from} / ${to})`);
	}
}
