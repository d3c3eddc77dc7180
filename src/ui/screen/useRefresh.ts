import { useState } from 'react';

/** The state of a pull-to-refresh list: its spinner disappears when `refetch` settles. */
export function useRefresh(refetch: () => Promise<unknown>) {
	const [isRefreshing, setIsRefreshing] = useState(false);
	const refresh = () => {
		setIsRefreshing(true);
		const end = () => setIsRefreshing(false);
		refetch().then(end, end);
	};
	return { isRefreshing, refresh };
}
