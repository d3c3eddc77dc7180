/*
 * Joins both names; trimming removes the space a missing one leaves.
 */
import type { UserPreferences } from './UserPreferences';

export function formatRealname({
	first_name,
	last_name,
}: Pick<UserPreferences, 'first_name' | 'last_name'>): string {
	return `${first_name ?? ''} ${last_name ?? ''}`.trim();
}
