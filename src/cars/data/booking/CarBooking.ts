import { createStore } from 'zustand/vanilla';
import { keepOwnData } from '@/booking/model/keepOwnData';
import type { Traveler } from '@/booking/model/Traveler';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { UserPreferences } from '@/core/user/UserPreferences';
import type { CarBookInfo } from '../../model/booking/CarBookInfo';
import { type CarBookState, startCarBook, welcomeUser } from '../../model/booking/CarBookState';
import { getTravelerData } from '../getTravelerData';

/** The state of one car booking and everything that changes it. */
export class CarBooking {
	readonly store;
	#asking = new AbortController();
	/** The saved traveller whose birthday was filled in. */
	#saved?: Traveler;

	constructor(user?: UserPreferences | null) {
		this.store = createStore<CarBookState>(() => startCarBook(user));
	}

	get state() {
		return this.store.getState();
	}

	/** Stores the contract. A newer one replaces it and keeps what the traveller has typed. */
	takeContract(bookInfo: CarBookInfo) {
		AnalyticsHelper.updateCarsBookAttributes(bookInfo.book_token);
		this.store.setState({ bookInfo });
	}

	/** Fills in what is known about the user, with the birthday of the saved traveller. */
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

	changeDriver(change: Partial<Driver>) {
		const { driver } = this.state.bookPostInfo;
		const changed = { ...driver, ...change };
		const { birthday } = keepOwnData(travelerOf(driver), travelerOf(changed), this.#saved);
		this.changeInfo({ driver: { ...changed, birthday } });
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

	/**
	 * Fills in the birthday of the saved traveller with the user's name, while that is the driver.
	 */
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
		this.#saved = traveler;
		this.changeDriver({ birthday });
	}
}

type Driver = CarBookState['bookPostInfo']['driver'];

const travelerOf = ({ first_name, last_name, birthday }: Driver): Traveler => ({
	name_first: first_name,
	name_last: last_name,
	...(birthday && { birthday }),
});
