import { pause } from '@/core/delay';
import type { ResultsState } from '../model/results/ResultsState';
import { isPlaceholder, readFlights, type SearchReply } from '../model/results/SearchReply';

export interface SearchCallbacks {
	request: (isPoll: boolean, signal: AbortSignal) => Promise<SearchReply>;
	onReply: (reply: SearchReply, isPoll: boolean) => void;
	onError: (error: unknown, isPoll: boolean) => void;
	/** After the last poll the backend is still collecting fares. */
	onUnfinished: () => void;
}

const MAX_POLLS = 5;
const POLL_DELAY = 5000;

/**
 * Runs one search at a time and polls while the backend is still collecting fares. A cancelled
 * search sends no more requests, and its pending replies are ignored.
 */
export class SearchRounds {
	#cancellation = new AbortController();
	#pollsLeft = MAX_POLLS;
	#isRunning = false;

	constructor(
		private readonly show: (
			progress: Partial<Pick<ResultsState, 'activity' | 'isSearching' | 'error'>>,
		) => void,
	) {}

	cancel() {
		this.#cancellation.abort();
		this.#cancellation = new AbortController();
		this.#end();
		this.renewPolls();
	}

	/** After the user has changed the filters, a finished search may poll again. */
	renewPolls() {
		if (!this.#isRunning) this.#pollsLeft = MAX_POLLS;
	}

	async start(search: SearchCallbacks) {
		this.cancel();
		this.show({ activity: 'loading', isSearching: true });
		await this.#run(search);
	}

	/** Resumes a paused search from its last reply, without waiting. */
	async resume(search: SearchCallbacks, reply: SearchReply) {
		this.cancel();
		await this.#run(search, reply, 0);
	}

	/** Polls after another request has found that more fares are coming, within the same limit. */
	async pollOn(search: SearchCallbacks, reply: SearchReply) {
		if (!this.#isRunning) {
			await this.#run(search, reply, isPlaceholder(reply) ? 0 : POLL_DELAY);
		}
	}

	async #run(search: SearchCallbacks, known?: SearchReply, delay = POLL_DELAY) {
		const { signal } = this.#cancellation;
		let isPoll = known !== undefined;
		let wait = delay;
		const hasMore = (reply: SearchReply) => reply.incomplete === true && this.#pollsLeft > 0;
		const request = async () => {
			const reply = await search.request(isPoll, signal);
			if (!signal.aborted) {
				// Known before the last reply is taken in, since it ends choices that hide all trips.
				if (!hasMore(reply)) this.show({ isSearching: false });
				search.onReply(reply, isPoll);
			}
			// Whoever follows the results may choose a departure at once, which ends this search.
			if (signal.aborted) throw new Error('Aborted');
			return reply;
		};
		this.#isRunning = true;
		try {
			let reply = known ?? (await request());
			if (!isPoll && isPlaceholder(reply) && !readFlights(reply)) wait = 0;
			isPoll = true;
			let isShown = false;
			while (hasMore(reply)) {
				isShown ||= reply.show_loading === true;
				this.show({
					activity: isShown ? 'polling' : undefined,
					isSearching: true,
					error: undefined,
				});
				await pause(wait, signal);
				this.#pollsLeft--;
				reply = await request();
				wait = POLL_DELAY;
			}
			if (reply.incomplete) search.onUnfinished();
		} catch (error) {
			if (!signal.aborted) search.onError(error, isPoll);
		}
		if (!signal.aborted) this.#end();
	}

	#end() {
		this.#isRunning = false;
		this.show({ activity: undefined, isSearching: false });
	}
}
