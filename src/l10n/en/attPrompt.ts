/**
 * Explains why the app asks for permission to track, before a button to continue. Each numbered
 * header belongs to the description with the same number, so the two have to be reordered
 * together.
 */
export const attPrompt = {
	att_prompt_title: 'Improve your app experience',
	att_prompt_subtitle: 'Allowing App Tracking Enables',
	att_prompt_description_header1: 'Personalization',
	att_prompt_description1: 'Sharing data enables a more personalized experience.',
	att_prompt_description_header2: 'Better prices',
	att_prompt_description2:
		'It allows us to keep track of what deals you have and have not seen, so we can make sure you are always shown the best price possible.',
	att_prompt_description_header3: 'Security',
	att_prompt_description3: 'To be clear, we will never sell your data!',
	att_prompt_button: 'Continue',
} as const;
