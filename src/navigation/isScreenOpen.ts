import { findRoute } from './findRoute';
import { navigationRef } from './navigationRef';

/** Whether the route is still there, on show or covered by others. */
export function isScreenOpen(routeKey: string): boolean {
	return navigationRef.isReady() && findRoute(navigationRef.getRootState(), routeKey).length > 0;
}
