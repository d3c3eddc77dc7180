import { Config } from '@/core/config/Config';
import type { Trip } from '@/core/trip/Trip';

export type FareKind = 'hiddenCity' | 'separateTickets' | 'selfTransfer';

/** Why a fare is cheaper than the airline's own; undefined for an ordinary fare. */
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
	/** Whole US dollars, like all prices here; absent when another row shows the total. */
	price?: number;
	hiddenCitySaving?: number;
	separateTicketsSaving?: number;
}

/**
 * `separateTicketsSavings` is in US cents. The chosen departure has no price, because its returns
 * show totals.
 */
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
		hiddenCitySaving,
		separateTicketsSaving: hasTwoTickets ? Math.floor(separateTicketsSavings / 100) : undefined,
	};
}
