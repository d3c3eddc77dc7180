import { onlineManager, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, render, renderHook, screen, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Text } from 'react-native';
import { setErrorReporter } from '@/core/errors';
import { emptyRequestCache, requestCache } from './requestCache';

const wrapper = ({ children }: PropsWithChildren) => (
	<QueryClientProvider client={requestCache}>{children}</QueryClientProvider>
);

const answers: ((text: string) => void)[] = [];

function Bookings() {
	const { data } = useQuery({
		queryKey: ['bookings'],
		queryFn: () => new Promise<string>((resolve) => answers.push(resolve)),
		gcTime: 0,
	});
	return <Text>{data ?? 'loading'}</Text>;
}

const shows = (text: string) => waitFor(() => expect(screen.getByText(text)).toBeTruthy());

test('an open screen forgets what it read for the last user and reads again', async () => {
	render(<Bookings />, { wrapper });
	answers[0]?.("Ann's");
	await shows("Ann's");

	emptyRequestCache();
	await shows('loading');
	// The answer to a request of the last user's is on its way.
	emptyRequestCache();
	answers[1]?.("Ann's, late");
	answers[2]?.("Bob's");
	await shows("Bob's");
});

test('a read fails at once, and runs again with the next connection if it has failed', async () => {
	const reconnect = () => {
		act(() => onlineManager.setOnline(false));
		act(() => onlineManager.setOnline(true));
	};
	const read = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue('read');
	const { result } = renderHook(() => useQuery({ queryKey: ['a'], queryFn: read }), { wrapper });
	await waitFor(() => expect(result.current.isError).toBe(true));
	reconnect();
	await waitFor(() => expect(result.current.data).toBe('read'));
	reconnect();
	expect(read).toHaveBeenCalledTimes(2);
});

test('a failed read is reported once, however often it was tried, and a cancelled one never', async () => {
	const report = jest.fn();
	setErrorReporter(report);
	const failure = new Error('refused');
	const options = { meta: { reportAs: 'RequestType.BOOKINGS' }, retry: 2, retryDelay: 0 };
	const failed = { ...options, queryKey: ['b'], queryFn: () => Promise.reject(failure) };
	await expect(requestCache.fetchQuery(failed)).rejects.toBe(failure);

	const endless = ({ signal }: { signal: AbortSignal }) =>
		new Promise<string>((_, reject) => signal.addEventListener('abort', () => reject(failure)));
	const { unmount } = renderHook(
		() => useQuery({ ...options, queryKey: ['c'], queryFn: endless }),
		{ wrapper },
	);
	unmount();
	await act(async () => {});
	expect(report.mock.calls).toEqual([['RequestType.BOOKINGS', failure]]);
});
