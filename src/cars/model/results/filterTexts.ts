/*
 * Turns the keys of filters, their options and the sorting orders into localized labels.
 * `filterChips` combines these labels with the current filters into the data for a row of chips,
 * with sorting first and the option filters after it.
 */
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import {
	type CarFilters,
	type CarSort,
	type FixedOption,
	modifiedFilters,
	optionFilters,
} from './CarFilters';

const texts = LocalizedStrings.filters;

export type CarFilterKey = keyof CarFilters;

/**
 * The `Record` type makes a new key in `CarFilters` a compile error until it gets a title.
 */
export const filterTitles: Record<CarFilterKey, string> = {
	sort: texts.headerSorting,
	carType: texts.carType,
	carCompany: texts.carCompany,
	cancellation: texts.cancellation,
	paymentType: texts.paymentType,
	miles: texts.miles,
	transmission: texts.transmission,
};

const sortTitles: Record<CarSort, string> = {
	carType: texts.sortCarType,
	price: texts.sortPrice,
};

/** The sorting options. */
export const sorts = (['carType', 'price'] as const).map((key) => ({
	key,
	value: sortTitles[key],
}));

/**
 * `satisfies` demands a title for each fixed option, while the declared type allows a lookup with
 * any string. An option outside this table gives undefined.
 */
const optionTitles: Readonly<Partial<Record<string, string>>> = {
	available: texts.cancellationAvailable,
	free: texts.cancellationFree,
	payNow: texts.paymentPayNow,
	payLater: texts.paymentPayLater,
	unlimited: texts.milesUnlimited,
	limited: texts.milesLimited,
	manual: texts.transmissionManual,
	automatic: texts.transmissionAutomatic,
} satisfies Record<FixedOption, string>;

export const optionTitle = (option: string) => optionTitles[option];

/** A chip for each filter. The one for sorting shows the current choice. */
export function filterChips(filters: CarFilters) {
	const modified: CarFilterKey[] = modifiedFilters(filters);
	return (['sort', ...optionFilters] as const).map((key) => ({
		key,
		text: key === 'sort' ? `${filterTitles.sort}: ${sortTitles[filters.sort]}` : filterTitles[key],
		isSelected: modified.includes(key),
	}));
}
