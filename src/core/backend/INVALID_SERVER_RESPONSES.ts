/** Messages of errors that mean: no usable connection. */
export const INVALID_SERVER_RESPONSES = ['Network request failed', 'Timeout'];
