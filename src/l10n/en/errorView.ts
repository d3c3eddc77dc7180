/**
 * Title and button for the screen that replaces the app's content after an error.
 */
export const errorView = {
	error_view_title: 'Oops, something went wrong',
	error_view_button: 'Restart App',
} as const;
