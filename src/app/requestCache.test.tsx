import { QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { emptyRequestCache, requestCache } from './requestCache';

const answers: ((text: string) => void)[] = [];

function Bookings() {
	const { data } = useQuery({
		queryKey: ['bookings'],
		queryFn: () => new Promise<string>((resolve) => answers.push(resolve)),
		gcTime: 0,
	});
	return <Text testID="bookings">{data ?? 'loading'}</Text>;
}

test('an open screen forgets what it read for the last user and reads again', async () => {
	render(
		<QueryClientProvider client={requestCache}>
			<Bookings />
		</QueryClientProvider>,
	);
	const shown = () => screen.getByTestId('bookings').textContent;
	// The cache tells its readers a turn later.
	const after = (step: () => void) =>
		act(async () => {
			step();
			await new Promise((resolve) => setTimeout(resolve));
		});
	const answer = (request: number, text: string) => after(() => answers[request]?.(text));
	await answer(0, "Ann's");
	expect(shown()).toBe("Ann's");

	await after(emptyRequestCache);
	expect(shown()).toBe('loading');
	await after(emptyRequestCache);
	await answer(1, "Ann's, late");
	expect(shown()).toBe('loading');
	await answer(2, "Bob's");
	expect(shown()).toBe("Bob's");
});
