import { createStore } from 'zustand/vanilla';
import { parseAddress } from '@/booking/data/parseAddress';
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

	/** Fills in what the account tells, and asks for the rest. */
	welcomeUser(user: UserPreferences) {
		this.store.setState((state) => welcomeUser(state, user));
		this.stopAsking();
		this.#asking = new AbortController();
		this.#findBirthday(user, this.#asking.signal);
		this.#readAddress(this.#asking.signal);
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

	continue() {
		const { openSection, sections } = this.state;
		AnalyticsHelper.addTapButtonEvent('continue', 'CarsBook', { value: openSection });
		this.openSection(sections.indexOf(openSection) + 1);
	}

	/** The card has done its work. */
	didBook() {
		this.store.setState(({ payment }) => ({
			isBooked: true,
			payment: { ...payment, paymentInformation: {} },
		}));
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

	/** A card is charged with the parts of its address, and an account has them on one line. */
	async #readAddress(signal: AbortSignal) {
		const line = this.state.payment.billingAddress?.formatted_address;
		const isWanted = () => {
			const { billingAddress, billingAddressComponents: parts } = this.state.payment;
			return (
				billingAddress?.formatted_address === line && !Object.values(parts ?? {}).some(Boolean)
			);
		};
		if (!line || !isWanted()) return;
		try {
			const billingAddressComponents = await parseAddress({ formatted_address: line }, signal);
			if (signal.aborted || !billingAddressComponents || !isWanted()) return;
			this.store.setState(({ payment }) => ({ payment: { ...payment, billingAddressComponents } }));
		} catch (error) {
			if (!signal.aborted) AnalyticsHelper.handleError('RequestType.GENERAL_PARSE_ADDRESS', error);
		}
	}
}
