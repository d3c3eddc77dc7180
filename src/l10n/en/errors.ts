/**
 * General messages for failed requests. The line breaks are part of the texts and separate the
 * problem from the advice.
 */
export const errors = {
	errors_no_internet_connection:
		'The connection appears to be offline.\nCheck your network and try again.',
	errors_something_went_wrong: 'Something went wrong.\nPlease try again later.',
	errors_retry: 'Retry',
} as const;
