/*
 * Checks the shared request cache through real hooks: what emptying it does to screens, how
 * queries and mutations behave offline, and which errors are reported. The tests use the app's own
 * requestCache rather than a fresh one, so unrelated tests need different query keys.
 */
import { onlineManager, QueryClientProvider, useMutation, useQuery } from '@tanstack/react-query';
import { act, render, renderHook, screen, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Text } from 'react-native';
import { setErrorReporter } from '@/core/errors';
import { emptyRequestCache, requestCache } from './requestCache';

const wrapper = ({ children }: PropsWithChildren) => (
	<QueryClientProvider client={requestCache}>{children}</QueryClientProvider>
);

/**
 * Each load adds its resolver, so the index tells which load gets a reply.
 */
const answers: ((text: string) => void)[] = [];

function Bookings({ isOnShow = true }) {
	const { data } = useQuery({
		enabled: isOnShow,
		queryKey: ['bookings'],
		queryFn: () => new Promise<string>((resolve) => answers.push(resolve)),
		gcTime: 0,
	});
	return <Text>{data ?? 'loading'}</Text>;
}

const shows = (text: string) => waitFor(() => expect(screen.getByText(text)).toBeTruthy());

test('an open screen drops the data of the last user and loads it again', async () => {
	render(<Bookings />, { wrapper });
	answers[0]?.("Ann's");
	await shows("Ann's");

	// This starts the second load, and the next call replaces it with a third. The late reply to
	// the second must not appear, although it arrives first.
	emptyRequestCache();
	await shows('loading');
	// A reply for the last user may still arrive.
	emptyRequestCache();
	answers[1]?.("Ann's, late");
	answers[2]?.("Bob's");
	await shows("Bob's");
});

test('a hidden screen drops the data of the last user, too', async () => {
	const { rerender } = render(<Bookings />, { wrapper });
	answers.at(-1)?.("Ann's");
	await shows("Ann's");
	// A disabled query keeps its observer, so it is reset instead of removed, and isn't loaded
	// again.
	rerender(<Bookings isOnShow={false} />);
	emptyRequestCache();
	await shows('loading');
});

test('a query fails at once when offline, and runs again when the connection returns', async () => {
	const reconnect = () => {
		act(() => onlineManager.setOnline(false));
		act(() => onlineManager.setOnline(true));
	};
	const read = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue('read');
	const { result } = renderHook(() => useQuery({ queryKey: ['a'], queryFn: read }), { wrapper });
	await waitFor(() => expect(result.current.isError).toBe(true));
	reconnect();
	await waitFor(() => expect(result.current.data).toBe('read'));
	// The query has succeeded by now, so this reconnection must not run it a third time.
	reconnect();
	expect(read).toHaveBeenCalledTimes(2);
});

test('a cancellation tapped offline fails at once, and isn’t sent later', async () => {
	const send = jest.fn().mockRejectedValue(new Error('offline'));
	const { result } = renderHook(() => useMutation({ mutationFn: send }), { wrapper });
	act(() => onlineManager.setOnline(false));
	// By default TanStack Query would pause the mutation while offline and send it on
	// reconnection.
	act(() => result.current.mutate());
	await waitFor(() => expect(result.current.isError).toBe(true));
	act(() => onlineManager.setOnline(true));
	expect(send).toHaveBeenCalledTimes(1);
});

test('a failed query is reported once, regardless of retries, and a cancelled one never', async () => {
	const report = jest.fn();
	setErrorReporter(report);
	const failure = new Error('refused');
	// These retries override the cache's default of none: the function runs three times, but the
	// error handler of the cache only once.
	const options = { meta: { reportAs: 'RequestType.BOOKINGS' }, retry: 2, retryDelay: 0 };
	const failed = { ...options, queryKey: ['b'], queryFn: () => Promise.reject(failure) };
	await expect(requestCache.fetchQuery(failed)).rejects.toBe(failure);

	// Reading signal matters: TanStack Query aborts a query that loses its last observer only if
	// its function has used the signal.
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
