import { QueryClientProvider, useQuery } from '@tanstack/react-query';
import { render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { emptyRequestCache, requestCache } from './requestCache';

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
	render(
		<QueryClientProvider client={requestCache}>
			<Bookings />
		</QueryClientProvider>,
	);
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
