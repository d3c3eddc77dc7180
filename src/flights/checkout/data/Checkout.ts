import isEqual from 'fast-deep-equal';
import { createStore } from 'zustand/vanilla';
import { transactionIdOf } from '@/booking/data/bookingFacts';
import type { PaymentReport } from '@/booking/model/payment';
import type { TravelerInformationData } from '@/booking/model/travelerInformation';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Config } from '@/core/config/Config';
import type { FareClass } from '@/core/passengers/FareClass';
import type { FlightSearchRequest } from '@/core/trip/FlightSearchResponse';
import type { UserPreferences } from '@/core/user/UserPreferences';
import { insuredPartsOf, quoteRequestOf } from '../model/BookingRequest';
import type { AskedPrice } from '../model/bookingEnding';
import type { ChargeSummaryInfo } from '../model/ChargeSummaryInfo';
import {
	type CheckoutState,
	seatsOf,
	selectedFare,
	startCheckout,
	takePrices,
	welcomeUser,
	withSeats,
} from '../model/CheckoutState';
import { chargeSummaryOf, currencyOf, expectedSubtotal, withReportedPrice } from '../model/charges';
import type { ProtectionState } from '../model/protection';
import type { SeatTable } from '../model/seatMap';
import { availableSections, lacksAnswers, settleOpenSection } from '../model/steps';
import type { FlightsBookRouteParams } from '../routes';
import { requestBaggageProduct, requestPrices, requestQuote } from './requests';

const report = (event: string, value?: boolean) =>
	AnalyticsHelper.addEvent(
		event,
		'FlightsBook',
		value === undefined ? undefined : { value: String(value) },
	);

/** The state of one checkout and everything that changes it, except the booking itself. */
export class Checkout {
	readonly store;
	/** Read once: nothing that the traveller has seen or agreed to may change later. */
	readonly offers = {
		savedMethods: Config.getBooleanValue('isPaymentMethodsEnabled'),
		guarantee: Config.getBooleanValue('isGuaranteeBannerEnabled'),
	};
	#closing = new AbortController();
	#quoting = new AbortController();
	#refreshing = new AbortController();
	/** What the latest quote was requested for. Undefined after a failure. */
	#insuredParts?: unknown[];
	/** The `affiliateMode` of the payment that was reported last. */
	#reportedMode?: boolean;

	constructor(
		readonly route: FlightsBookRouteParams,
		user?: UserPreferences | null,
	) {
		this.store = createStore<CheckoutState>(() => startCheckout(route.details, user));
	}

	get state() {
		return this.store.getState();
	}

	/** The prices for the charge summary and analytics. */
	get charges() {
		return this.chargesOf(this.state);
	}

	/** The prices that the traveller has agreed to, even if newer ones have arrived since. */
	chargesOf(order: CheckoutState) {
		return chargeSummaryOf(order, this.route);
	}

	/** Returns false if the trip can't be sold. */
	open(): boolean {
		AnalyticsHelper.updateFlightBookAttributes(this.route.tiny);
		if (expectedSubtotal(this.state) === 0) return false;
		this.#closing = new AbortController();
		this.#loadBaggageProduct();
		this.#reportSale(AnalyticsHelper.addBeginFlightCheckoutEvent);
		return true;
	}

	/** Cancels all requests. */
	close() {
		for (const requests of [this.#closing, this.#quoting, this.#refreshing]) requests.abort();
	}

	openSection(index: number) {
		const openSection = availableSections(this.state)[index];
		if (openSection) this.#set({ openSection });
	}

	openPayment() {
		this.#set({ openSection: 'payment_information' });
	}

	continue() {
		const { openSection } = this.state;
		AnalyticsHelper.addTapButtonEvent('continue', 'FlightsBook', { value: openSection });
		this.openSection(availableSections(this.state).indexOf(openSection) + 1);
	}

	chooseFare(fareClass: FareClass) {
		this.#set({ fareClass });
		this.#updateQuote();
	}

	togglePriceProtection() {
		const hasPriceProtection = !this.state.hasPriceProtection;
		report('toggle_ruvev_ivedoz', hasPriceProtection);
		this.#set({ hasPriceProtection });
	}

	changeTravelers(travelers?: TravelerInformationData) {
		this.#set({ travelers });
		this.#updateQuote();
	}

	changeSeats(seats: SeatTable) {
		if (!isEqual(seats, seatsOf(this.state))) this.#set(withSeats(this.state, seats));
	}

	offerSeats(hasSeats: boolean) {
		if (hasSeats !== this.state.hasSeats) this.#set({ hasSeats });
	}

	changePayment(payment: PaymentReport) {
		const wasValid = this.state.payment.isValid;
		this.#set({ payment });
		this.#updateQuote();
		const { affiliateMode } = this.state;
		// The form reports each key, which isn't another way to pay.
		if (!payment.isValid || (wasValid && affiliateMode === this.#reportedMode)) return;
		this.#reportedMode = affiliateMode;
		const upsell = selectedFare(this.state)?.upsell_per_person;
		this.#reportSale((...sale) => AnalyticsHelper.addPaymentInfoEvent(...sale, upsell));
	}

	toggleAffiliateMode(affiliateMode: boolean) {
		const value = String(affiliateMode);
		AnalyticsHelper.addTapButtonEvent('toggle_affiliate', 'FlightsBook', { value });
		this.#changeProtection({ wantsInsurance: undefined, wantsBaggageService: undefined });
		this.#set({ affiliateMode });
	}

	/** Fills in what is known about a user who has signed in. */
	welcomeUser(user: UserPreferences) {
		this.#set(welcomeUser(this.state, user));
	}

	answerInsurance(wantsInsurance: boolean) {
		const { protection } = this.state;
		if (wantsInsurance !== protection.wantsInsurance)
			report('change_ins_all_selec', wantsInsurance);
		const hasRefusedInsurance = protection.hasRefusedInsurance || !wantsInsurance;
		this.#changeProtection({ wantsInsurance, hasRefusedInsurance });
	}

	answerBaggage(wantsBaggageService: boolean) {
		const { protection } = this.state;
		if (wantsBaggageService !== protection.wantsBaggageService) {
			report('change_ins_blue_selec', wantsBaggageService);
		}
		this.#changeProtection({ wantsBaggageService });
	}

	/** Hides the insurer's offer, because its page doesn't work. */
	giveUpInsurer() {
		report('webview_js_failed');
		this.#changeProtection({ failedQuote: this.state.protection.quote });
	}

	/** Returns false if the questions about add-ons have to be answered first. */
	toggleTerms(): boolean {
		const hasAgreedToTerms = !this.state.hasAgreedToTerms;
		report('toggle_terms', hasAgreedToTerms);
		if (hasAgreedToTerms && this.state.payment.isValid && lacksAnswers(this.state)) return false;
		this.#set({ hasAgreedToTerms });
		return true;
	}

	toggleMarketing() {
		const wantsMarketing = !this.state.wantsMarketing;
		report('toggle_marketing', wantsMarketing);
		this.#set({ wantsMarketing });
	}

	/** Requests a quote for the current booking, once all data for it is filled in. */
	async renewQuote() {
		const request = quoteRequestOf(this.state, this.route.tiny);
		if (!request) return;
		this.#quoting.abort();
		this.#quoting = new AbortController();
		this.#insuredParts = insuredPartsOf(this.state);
		const { signal } = this.#quoting;
		try {
			const quote = await requestQuote(request, signal);
			if (signal.aborted) return;
			report(quote?.status?.code === 'Success' ? 'allianz_available' : 'allianz_not_available');
			this.#changeProtection({ quote });
		} catch (error) {
			if (signal.aborted) return;
			AnalyticsHelper.handleError('RequestType.FLIGHT_BOOK_INSURANCE', error);
			this.#insuredParts = undefined;
			this.#changeProtection({ quote: undefined });
		}
	}

	/** Shows the higher price that the airline asks for. */
	reportPrice(price: AskedPrice) {
		this.#set(withReportedPrice(this.state, price));
	}

	/** Throws if the reply has no price. */
	async refreshPrice() {
		this.#refreshing.abort();
		this.#refreshing = new AbortController();
		const { signal } = this.#refreshing;
		this.#set({ isReloadingPrice: true });
		try {
			const latest = await requestPrices(this.route.tiny, signal);
			if (signal.aborted) return;
			report('fetch_upd_price');
			const currency = currencyOf(this.state);
			this.#set(takePrices(this.state, latest));
			if (currency !== currencyOf(this.state)) this.#loadBaggageProduct();
			this.#updateQuote();
		} catch (error) {
			if (signal.aborted) return;
			AnalyticsHelper.handleError('RequestType.FLIGHT_BOOK_WITH_TARVOLIN_DETAILS', error);
			throw error;
		} finally {
			// A newer refresh is still running.
			if (!signal.aborted) this.#set({ isReloadingPrice: false });
		}
	}

	reportPurchase(order: CheckoutState, recordLocator = '') {
		const upsell = selectedFare(order)?.upsell_per_person;
		const transaction = transactionIdOf(this.route.tiny, recordLocator);
		this.#reportSale(
			(...sale) => AnalyticsHelper.addFlightsPurchaseEvent(...sale, transaction, upsell),
			order,
		);
	}

	/**
	 * After a change that the insurer doesn't need to know, such as another card, the quote stays: if
	 * a new one failed, an insurance that the traveller has accepted would disappear.
	 */
	#updateQuote() {
		if (!isEqual(this.#insuredParts, insuredPartsOf(this.state))) this.renewQuote();
	}

	#set(change: Partial<CheckoutState>) {
		this.store.setState((state) => settleOpenSection({ ...state, ...change }));
	}

	#changeProtection(change: Partial<ProtectionState>) {
		this.#set({ protection: { ...this.state.protection, ...change } });
	}

	async #loadBaggageProduct() {
		// Travellers to a hidden city have agreed to bring only a backpack.
		if (this.state.details.misc.isHiddenCity) return;
		const { signal } = this.#closing;
		const currency = currencyOf(this.state);
		try {
			const baggageProduct = await requestBaggageProduct(currency, signal);
			// After a change of currency another request is running.
			if (signal.aborted || currency !== currencyOf(this.state)) return;
			report(baggageProduct ? 'blue_rib_available' : 'blue_rib_not_available');
			this.#changeProtection({ baggageProduct });
		} catch (error) {
			if (signal.aborted) return;
			AnalyticsHelper.handleError('RequestType.FLIGHT_BOOK_INSURANCE_BLUE_RIBBON', error);
		}
	}

	/** Sends an e-commerce event with the facts that they all start with. */
	#reportSale(
		send: (
			charges: ChargeSummaryInfo,
			search: FlightSearchRequest,
			fareClass: FareClass | undefined,
			seller: string,
		) => void,
		order = this.state,
	) {
		const { searchRequest, airline } = order.details.misc;
		if (!searchRequest) return;
		send(this.chargesOf(order), searchRequest, selectedFare(order)?.fare_class, airline.name);
	}
}
