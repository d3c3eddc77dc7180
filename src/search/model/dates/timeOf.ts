import { type FlexChartPoint, keyDate } from './FlexChartPoint';

/** Dates without a time are read in UTC: no day is longer than another. */
export const timeOf = (point: FlexChartPoint, useReturns: boolean) =>
	Date.parse(keyDate(point, useReturns) ?? '');
