import type { Operation } from '../Operation';

export const GET: Operation = ({ session }) =>
	session
		? { success: true, code_length: 6, user: session.user }
		: { success: false, message: "sessionId is required but it doesn't exist." };

/** Device facts, push tokens, the currency and more come here one by one: whatever is sent is kept. */
export const POST: Operation = ({ fields, session }) => {
	if (!session) return { success: false, message: 'Unknown session' };
	Object.assign(session.user, fields);
	return { success: true };
};
