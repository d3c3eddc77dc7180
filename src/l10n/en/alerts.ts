/**
 * General titles, answers and messages for alerts, worded without reference to a feature so that
 * different screens can share them. None takes a value.
 */
export const alerts = {
	alerts_error_title: 'Error',
	alerts_ok_button_title: 'OK',
	alerts_show_me_button_title: 'Show Me',
	alerts_cancel_button_title: 'Cancel',
	alerts_warning_title: 'Warning',
	alerts_success_title: 'Success',
	alerts_server_error: 'Server error occurred. Please try again later.',
	alerts_try_again_message: 'Please try again later.',
	alerts_not_available_message: 'This is not available right now.',
	alerts_yes: 'Yes',
	alerts_no: 'No',
} as const;
