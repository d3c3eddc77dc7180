/*
 * Asks the backend for the saved travellers of the user and picks the first one whose name
 * matches.
 */
import { readSavedTravelers } from '@/booking/model/savedTravelers';
import { Traveler } from '@/booking/model/Traveler';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';

/** The saved traveller with this name; undefined if there is none or the request fails. */
export async function getTravelerData(
	firstName: string,
	lastName: string,
	signal: AbortSignal,
): Promise<Traveler | undefined> {
	try {
		const { travelers } = readSavedTravelers(
			await Router.requestJSON('USER_PROFILE_TRAVELERS', undefined, signal),
		);
		const user = { name_first: firstName, name_last: lastName };
		return travelers?.find((one) => Traveler.haveSameName(one, user));
	} catch (error) {
		// Errors end here after being reported, so callers need no catch but can't tell a failure
		// from an unknown name.
		AnalyticsHelper.handleError('RequestType.USER_PROFILE_TRAVELERS', error);
		return undefined;
	}
}
