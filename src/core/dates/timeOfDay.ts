/** Time pickers hold a time of day as a moment of the epoch's first day in UTC; everything else writes "HH:mm". */
export const pickerMoment = (time: string) => Date.parse(`1970-01-01T${time}Z`);

export const timeOfDay = (moment: number) => new Date(moment).toISOString().slice(11, 16);
