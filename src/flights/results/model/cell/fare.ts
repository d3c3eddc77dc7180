import { Config } from '@/core/config/Config';
import type { Trip } from '@/core/trip/Trip';

export type FareKind = 'hiddenCity' | 'separateTickets' | 'selfTransfer';

/** What makes a fare cheaper than the airlines' own; undefined for a plain one. */
export function fareKind(trip: Trip): FareKind | undefined {
	if (trip.isHiddenCity()) return 'hiddenCity';
	if (Config.getBooleanValue('isSeparateTicketsSavingsEnabled') && trip.hasSeparateTickets()) {
		return 'separateTickets';
	}
	if (Config.getBooleanValue('isSelfTransferLayoverUiEnabled') && trip.isVirtualInterline()) {
		return 'selfTransfer';
	}
	return undefined;
}

interface CellPrice {
	/** Whole US dollars, as all here; absent where another row shows the total. */
	price?: number;
	/** What the same journey costs without the trick. */
	struckPrice?: number;
	hiddenCitySaving?: number;
	separateTicketsSaving?: number;
}

/** `separateTicketsSavings` in US cents. The chosen departure shows no price: the returns show totals. */
export function cellPrice(
	trip: Trip,
	isChosenDeparture: boolean,
	separateTicketsSavings = 0,
): CellPrice {
	const hiddenCitySaving = isChosenDeparture ? undefined : trip.calculateSavings();
	const hasTwoTickets =
		separateTicketsSavings > 0 && Config.getBooleanValue('isSeparateTicketsSavingsEnabled');
	return {
		price: isChosenDeparture ? undefined : trip.getCostInDollars(),
		struckPrice: hasTwoTickets
			? Math.floor((trip.getCost() + separateTicketsSavings) / 100)
			: hiddenCitySaving && trip.getCost() / 100 + hiddenCitySaving,
		hiddenCitySaving,
		separateTicketsSaving: hasTwoTickets ? Math.floor(separateTicketsSavings / 100) : undefined,
	};
}
