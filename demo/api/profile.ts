/*
 * Copies the sent fields onto the session's user, without `action`, which only selects saving.
 */
import type { Operation } from '../Operation';

export const POST: Operation = ({ fields: { action, ...changes }, session }) => {
	if (!session || action !== 'save') return { success: false, message: 'Nothing was saved.' };
	Object.assign(session.user, changes);
	return { success: true };
};
