import { useState } from 'react';

/** The state of a pull-to-refresh list: its spinner goes when `refetch` ends, however it ends. */
export function useRefresh(refetch: () => Promise<unknown>) {
	const [isRefreshing, setIsRefreshing] = useState(false);
	const refresh = () => {
		setIsRefreshing(true);
		const end = () => setIsRefreshing(false);
		refetch().then(end, end);
	};
	return { isRefreshing, refresh };
}
