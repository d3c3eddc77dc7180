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
