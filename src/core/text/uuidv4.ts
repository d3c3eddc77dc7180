/** A throwaway identifier: unique enough, no secret. */
export const uuidv4 = () =>
	'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
		const digit = Math.floor(Math.random() * 16);
		return (place === 'x' ? digit : (digit % 4) + 8).toString(16);
	});
