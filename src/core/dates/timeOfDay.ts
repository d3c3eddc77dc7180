/**
 * Time pickers hold a time of day as a UTC timestamp on 1 January 1970; all other code uses
 * "HH:mm".
 */
export const pickerMoment = (time: string) => Date.parse(`1970-01-01T${time}Z`);

export const timeOfDay = (moment: number) => new Date(moment).toISOString().slice(11, 16);
