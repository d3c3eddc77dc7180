/** Stands between the city, the state and the country below an airport's name. */
export const suggestionSubtitleSeparator = ',';
