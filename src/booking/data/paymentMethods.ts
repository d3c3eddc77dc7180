import { createStore } from 'zustand/vanilla';
import type { PaymentMethod } from '../model/PaymentData';

export type PaymentMethodsReply =
	{ success: true; items?: PaymentMethod[] } | { success: false; message: string };

/** The backend's saved cards. A cancelled call fails with "Aborted". */
export type PaymentMethodsAPI = {
	fetchAllPaymentMethods(signal?: AbortSignal): Promise<PaymentMethodsReply>;
	createPaymentMethod(card: PaymentMethod): Promise<PaymentMethodsReply>;
	updatePaymentMethod(card: PaymentMethod): Promise<PaymentMethodsReply>;
	deletePaymentMethod(card: PaymentMethod): Promise<PaymentMethodsReply>;
};

type State = {
	data: readonly PaymentMethod[];
	isLoading: boolean;
	/** Cards that the traveller has deleted. `data` may contain them until it is loaded again. */
	deletedCardsIds: ReadonlySet<string>;
};

export type PaymentMethods = ReturnType<typeof createPaymentMethods>;

/** The id of a card in lists; empty if it isn't saved yet. */
export const getCardId = ({ id = '' }: PaymentMethod) => id;

/** The traveller's saved cards. Errors have messages for the traveller. */
export function createPaymentMethods(api: PaymentMethodsAPI) {
	const store = createStore<State>(() => ({
		data: [],
		isLoading: false,
		deletedCardsIds: new Set(),
	}));

	async function whileLoading(call: () => Promise<PaymentMethodsReply>) {
		store.setState({ isLoading: true });
		try {
			return readItems(await call());
		} finally {
			store.setState({ isLoading: false });
		}
	}

	async function getAllPaymentMethods(signal?: AbortSignal) {
		const data = await whileLoading(() => api.fetchAllPaymentMethods(signal));
		store.setState({ data });
		return data;
	}

	/** Loads the list if the card isn't in it. Without `refetch`, only if the list is empty. */
	async function getPaymentMethod(id: string, refetch = true, signal?: AbortSignal) {
		const find = (cards: readonly PaymentMethod[]) => cards.find((card) => card.id === id);
		const { data } = store.getState();
		const card =
			find(data) ??
			(refetch || data.length === 0 ? find(await getAllPaymentMethods(signal)) : undefined);
		if (!card) throw new Error(`PaymentMethod id=${id} not found`);
		return card;
	}

	/** Hides the card at once, and shows it again if the request fails. */
	async function deletePaymentMethod(card: PaymentMethod) {
		const mark = (isDeleted: boolean) =>
			store.setState(({ deletedCardsIds }) => {
				const others = [...deletedCardsIds].filter((id) => id !== getCardId(card));
				return { deletedCardsIds: new Set(isDeleted ? [...others, getCardId(card)] : others) };
			});
		mark(true);
		try {
			readItems(await api.deletePaymentMethod(card));
		} catch (error) {
			mark(false);
			throw error;
		}
	}

	/** Saves a card, or creates it if it has no id. The security code is never saved. */
	async function updatePaymentMethod({
		securityCode,
		...card
	}: PaymentMethod & { securityCode?: string }) {
		await whileLoading(() =>
			card.id ? api.updatePaymentMethod(card) : api.createPaymentMethod(card),
		);
	}

	return {
		store,
		getAllPaymentMethods,
		getPaymentMethod,
		deletePaymentMethod,
		updatePaymentMethod,
	};
}

function readItems(reply: PaymentMethodsReply): PaymentMethod[] {
	if (!reply.success) throw new Error(reply.message);
	return reply.items ?? [];
}
