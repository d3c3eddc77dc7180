/*
 * Derives a request from the results store, sends it whenever one of its values changes, and keeps
 * the last advice together with its route. The route decides whether that advice may still be
 * shown while a newer request runs.
 */
import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { numberOf } from '@/core/backend/sentValues';
import { type PricePrediction, predictionRequest, readPricePoints } from '../model/PricePrediction';
import type { FlightResults } from './FlightResults';

/**
 * The price advice for the current search. A new lowest price requests new advice; the old one
 * stays until the reply.
 */
export function usePricePrediction({ store }: FlightResults): PricePrediction | undefined {
	// The selector builds a new object each time; the shallow comparison keeps the old one while
	// its values are equal, so the effect doesn't restart.
	const request = useStore(store, useShallow(predictionRequest));
	const [latest, setLatest] = useState<{ route: string; advice?: PricePrediction }>();

	useEffect(() => {
		if (!request) return;
		const cancellation = new AbortController();
		const { signal } = cancellation;
		Router.requestJSON<{ prediction: unknown; history: unknown }>(
			'FLIGHT_PRICE_PREDICTION',
			request,
			signal,
		).then(
			({ success, prediction, ...reply }) => {
				if (signal.aborted || success === false) return;
				const history = readPricePoints(reply.history);
				const advice =
					history.length > 0 ? { prediction: numberOf(prediction), history } : undefined;
				// An empty history also lands here, and clears the earlier advice for the route.
				setLatest({ route: routeOf(request), advice });
			},
			(error) => {
				if (signal.aborted) return;
				AnalyticsHelper.handleError('RequestType.FLIGHT_PRICE_PREDICTION', error);
			},
		);
		return () => cancellation.abort();
	}, [request]);

	return request && latest?.route === routeOf(request) ? latest.advice : undefined;
}

/**
 * Without the cost, a price falling from 300 to 280 keeps the route, and so the advice.
 */
const routeOf = ({ cost: _cost, ...route }: NonNullable<ReturnType<typeof predictionRequest>>) =>
	Object.values(route).join();
