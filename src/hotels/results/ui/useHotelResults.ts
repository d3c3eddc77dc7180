/*
 * Keeps one HotelResults object for as long as the screen is mounted and returns it to the caller.
 * The route only creates it; after that, new routes, renewed dates and repeated searches all act
 * on the same object. Effects run in the order they are written, so on mount the object is opened
 * before it is told to follow the route.
 */
import { useEffect, useState } from 'react';
import { useDateRenewal } from '@/navigation/useDateRenewal';
import { useSearchAgainOnline } from '@/queries/useSearchAgainOnline';
import { HotelResults } from '../data/HotelResults';
import type { HotelsListParams } from '../routes';

/** Runs the route's search while the screen is open. */
export function useHotelResults(route: HotelsListParams | undefined): HotelResults {
	// The function form runs the constructor on the first render only. A later route doesn't
	// create a new object but reaches this one through follow() below.
	const [results] = useState(() => new HotelResults(route));

	// results never changes, so this opens on mount and closes on unmount. React's Strict Mode
	// runs effects twice in development, so open() has to work again after close().
	useEffect(() => {
		results.open();
		return () => results.close();
	}, [results]);

	// Also runs on mount, so follow() first gets the same route that the constructor got.
	useEffect(() => {
		// Without a route, the current search stays as it is.
		if (route) results.follow(route);
	}, [route, results]);

	// Reads the search when the callback runs, not when the screen renders, so it takes the search
	// that is current then, even if it has moved on from the route.
	useDateRenewal(() => results.follow(results.state.search));
	useSearchAgainOnline(results);

	return results;
}
