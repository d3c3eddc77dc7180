/**
 * For records that are requested again and again. Call the returned function before each request; its
 * result tells whether to store the reply. A late reply must not undo a change that a newer one
 * already contains.
 */
export function replyOrder() {
	let sent = 0;
	let stored = 0;
	return () => {
		const number = ++sent;
		return () => {
			if (number < stored) return false;
			stored = number;
			return true;
		};
	};
}
