import { createStore } from 'zustand/vanilla';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { UserPreferences } from '@/core/user/UserPreferences';
import type { CarBookInfo } from '../../model/booking/CarBookInfo';
import { type CarBookState, startCarBook, welcomeUser } from '../../model/booking/CarBookState';
import { getTravelerData } from '../getTravelerData';

/** One booking, from the first look at its contract until it is made. */
export class CarBooking {
	readonly store;
	#asking = new AbortController();

	constructor(user?: UserPreferences | null) {
		this.store = createStore<CarBookState>(() => startCarBook(user));
	}

	get state() {
		return this.store.getState();
	}

	/** A later contract takes the place of the first one and changes nothing that was typed. */
	takeContract(bookInfo: CarBookInfo) {
		AnalyticsHelper.updateCarsBookAttributes(bookInfo.book_token);
		this.store.setState({ bookInfo });
	}

	/** Fills in what the account tells. The birthday is that of its saved traveller. */
	welcomeUser(user: UserPreferences) {
		this.store.setState((state) => welcomeUser(state, user));
		this.stopAsking();
		this.#asking = new AbortController();
		this.#findBirthday(user, this.#asking.signal);
	}

	stopAsking() {
		this.#asking.abort();
	}

	changeInfo(change: Partial<CarBookState['bookPostInfo']>) {
		this.store.setState(({ bookPostInfo }) => ({ bookPostInfo: { ...bookPostInfo, ...change } }));
	}

	changeDriver(change: Partial<CarBookState['bookPostInfo']['driver']>) {
		this.changeInfo({ driver: { ...this.state.bookPostInfo.driver, ...change } });
	}

	openSection(index: number) {
		const openSection = this.state.sections[index];
		if (!openSection) return;
		this.store.setState(({ hasSeenSpecialRequests }) => ({
			openSection,
			hasSeenSpecialRequests: hasSeenSpecialRequests || openSection === 'special_requests',
		}));
	}

	openPayment() {
		this.openSection(this.state.sections.indexOf('payment_information'));
	}

	continue() {
		const { openSection, sections } = this.state;
		AnalyticsHelper.addTapButtonEvent('continue', 'CarsBook', { value: openSection });
		this.openSection(sections.indexOf(openSection) + 1);
	}

	/** The saved traveller of the account's name, as long as nobody else is to drive. */
	async #findBirthday({ first_name, last_name }: UserPreferences, signal: AbortSignal) {
		const isWanted = () => {
			const { driver } = this.state.bookPostInfo;
			const isSameName = driver.first_name === first_name && driver.last_name === last_name;
			return isSameName && !driver.birthday;
		};
		if (!first_name || !last_name || !isWanted()) return;
		const traveler = await getTravelerData(first_name, last_name, signal);
		const birthday = traveler?.birthday;
		if (signal.aborted || !birthday || Number.isNaN(Date.parse(birthday)) || !isWanted()) return;
		this.changeDriver({ birthday });
	}
}
