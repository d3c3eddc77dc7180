import { onlineManager } from '@tanstack/react-query';
import { createStore } from 'zustand/vanilla';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { DateAddingDays } from '@/core/dates/dayPredicates';
import { delay } from '@/core/delay';
import { type DateSelection, isChoosingReturn, priceKind } from '../../model/dates/DateSelection';
import {
	answeredDays,
	type DayPrices,
	type DaySpan,
	type FlexChartPoint,
	type FlexReply,
	type FlexSearch,
	flexParamsWithClampedRange,
	getPrices,
	includes,
	mergePoints,
	processData,
} from '../../model/dates/flexPrices';
import { cancelFlexDataFetch, FlexCache, fetchFlexData } from './fetchFlexData';
import { useDatePickerSelectionStore } from './useDatePickerSelectionStore';

/**
 * How many days beyond a day without a price the next request looks; its reply still includes that
 * day.
 */
const FLEX_FETCH_AHEAD_DAYS = 30;
/** Milliseconds to wait after a tap or a scroll before loading or drawing prices. */
const PAUSE = 200;

type FlexPricesState = {
	/** Sorted by date; all have the price kind of the chosen dates. */
	points: readonly FlexChartPoint[];
	/** The same prices by day, for the calendar. */
	prices: DayPrices;
	isLoading: boolean;
	/** Whether the last request failed; reset when prices arrive. */
	hasFailed: boolean;
};

const { dateNowApiFormat } = DateFormatter;
const chosen = useDatePickerSelectionStore.getState;

/** Loads the prices of neighbouring dates while the date picker is open. */
export class FlexPrices {
	readonly store = createStore<FlexPricesState>(() => ({
		points: [],
		prices: {},
		isLoading: true,
		hasFailed: false,
	}));
	/** Set while the picker is open. */
	#search?: FlexSearch;
	#stopFollowing: (() => void)[] = [];
	/** The request for newly chosen dates; requests that only add days must not cancel it. */
	#reload?: symbol;
	#visibleDays: readonly string[] = [];
	#lastRequestedDate?: string;
	/** The days covered by replies: those without a price have none. */
	#answered: DaySpan[] = [];
	#pause?: ReturnType<typeof setTimeout>;

	open(search: FlexSearch) {
		this.#search = search;
		this.#stopFollowing = [
			useDatePickerSelectionStore.subscribe((selection, previous) =>
				this.#follow(selection, previous),
			),
			onlineManager.subscribe((isOnline) => isOnline && this.#goOn()),
		];
		this.#startAnew();
	}

	close() {
		this.#search = undefined;
		for (const stop of this.#stopFollowing) stop();
		clearTimeout(this.#pause);
		cancelFlexDataFetch();
	}

	/** Loads missing prices for these days once the calendar stops scrolling. */
	showDays(days: readonly string[]) {
		this.#visibleDays = days;
		clearTimeout(this.#pause);
		this.#pause = setTimeout(() => this.#loadMissing(), PAUSE);
	}

	#follow(selection: DateSelection, previous: DateSelection) {
		const isSameKind = priceKind(selection) === priceKind(previous);
		if (isSameKind && selection.fromDate === previous.fromDate) return;
		if (!isSameKind || !this.store.getState().prices[selection.fromDate]) this.#startAnew();
	}

	/** Called when the connection returns. */
	#goOn() {
		if (this.store.getState().points.length === 0) this.#startAnew();
		else this.#loadMissing();
	}

	async #startAnew() {
		const reload = Symbol();
		this.#reload = reload;
		this.#lastRequestedDate = undefined;
		this.#answered = [];
		this.store.setState({ points: [], prices: {}, isLoading: true });
		const hasLoaded = await this.#load(chosen().fromDate);
		if (this.#reload !== reload) return;
		this.#reload = undefined;
		if (hasLoaded) this.#loadMissing();
	}

	/**
	 * A reply covers some three months. Far from the loaded days several requests are needed; stops
	 * when one brings nothing new.
	 */
	async #loadMissing() {
		if (this.#reload) return;
		const { prices } = this.store.getState();
		const earliest = isChoosingReturn(chosen()) ? chosen().fromDate : '';
		const missing = this.#visibleDays.find(
			(day) => day >= earliest && !prices[day] && !this.#answered.some(includes(day)),
		);
		const last = this.#lastRequestedDate;
		if (!missing || missing === last) return;
		this.#lastRequestedDate = missing;
		const isBackwards = last !== undefined && missing < last;
		const day = DateAddingDays(missing, FLEX_FETCH_AHEAD_DAYS * (isBackwards ? -1 : 1));
		const hasLoaded = await this.#load(day, missing);
		if (hasLoaded && this.store.getState().prices !== prices) this.#loadMissing();
	}

	/** Returns whether new prices arrived. */
	async #load(day: string, wanted = day): Promise<boolean> {
		const search = this.#search;
		if (!search) return false;
		const selection = chosen();
		const isWanted = () => this.#search === search && priceKind(chosen()) === priceKind(selection);
		const query = flexParamsWithClampedRange(day, selection, search);
		const stored = await FlexCache.get(query);
		if (!isWanted()) return false;
		try {
			const reply = stored ? await this.#afterPause(stored) : await fetchFlexData(query);
			if (!isWanted()) return false;
			const useReturns = isChoosingReturn(selection);
			const points = processData(reply, useReturns, dateNowApiFormat());
			if (!stored && points.length > 0) FlexCache.add(reply, query);
			this.#answered.push(answeredDays(points, useReturns, wanted));
			this.#add(points);
			return true;
		} catch (error) {
			if (isWanted()) this.#fail(error);
			return false;
		}
	}

	#afterPause(stored: FlexReply) {
		if (this.#reload) cancelFlexDataFetch();
		return delay(PAUSE)(stored);
	}

	#add(added: readonly FlexChartPoint[]) {
		const useReturns = isChoosingReturn(chosen());
		const { points: known } = this.store.getState();
		const points = mergePoints(known, added, useReturns);
		this.store.setState({
			...(points !== known && { points, prices: getPrices(points, useReturns) }),
			isLoading: false,
			hasFailed: false,
		});
	}

	#fail(error: unknown) {
		if (error instanceof Error && error.message === 'Aborted') return;
		AnalyticsHelper.handleError('RequestType.FLIGHT_FLEX', error);
		this.#lastRequestedDate = undefined;
		this.store.setState({ isLoading: false, hasFailed: true });
	}
}
