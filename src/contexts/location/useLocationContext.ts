import { use } from 'react';
import { LocationContext } from './LocationContext';

/** The nearest airport, or nothing until it is known. */
export function useLocationContext() {
	return use(LocationContext);
}
