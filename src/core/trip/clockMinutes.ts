/** Minutes after midnight on the airport's own clock, from a time as the backend writes it. */
export const clockMinutes = (time: string) =>
	Number(time.slice(11, 13)) * 60 + Number(time.slice(14, 16));
