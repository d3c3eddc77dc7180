import type { Operations } from '../Operation';

export const tripOperations: Operations = {
	'GET bookings.php': ({ session }) => ({
		success: true,
		bookings: session?.account.bookings ?? [],
	}),
};
