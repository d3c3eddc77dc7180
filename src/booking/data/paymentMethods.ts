import { createStore } from 'zustand/vanilla';
import type { PaymentMethod } from '../model/PaymentData';

export type PaymentMethodsReply =
	{ success: true; items?: PaymentMethod[] } | { success: false; message: string };

/** Where saved cards are kept. A cancelled call fails with "Aborted". */
export type PaymentMethodsAPI = {
	fetchAllPaymentMethods(signal?: AbortSignal): Promise<PaymentMethodsReply>;
	createPaymentMethod(card: PaymentMethod): Promise<PaymentMethodsReply>;
	updatePaymentMethod(card: PaymentMethod): Promise<PaymentMethodsReply>;
	deletePaymentMethod(card: PaymentMethod): Promise<PaymentMethodsReply>;
};

type State = {
	data: readonly PaymentMethod[];
	isLoading: boolean;
	/** Cards that the traveller has deleted. The list may still hold them until it is read again. */
	deletedCardsIds: ReadonlySet<string>;
};

export type PaymentMethods = ReturnType<typeof createPaymentMethods>;

/** What identifies a card in lists; empty for one that isn't saved yet. */
export const getCardId = ({ id = '' }: PaymentMethod) => id;

/** The traveller's saved cards. What fails says in its message what to show. */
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

	/** Asks for the list only when the card isn't in it, and without `refetch` only for the first one. */
	async function getPaymentMethod(id: string, refetch = true, signal?: AbortSignal) {
		const find = (cards: readonly PaymentMethod[]) => cards.find((card) => card.id === id);
		const { data } = store.getState();
		const card =
			find(data) ??
			(refetch || data.length === 0 ? find(await getAllPaymentMethods(signal)) : undefined);
		if (!card) throw new Error(`PaymentMethod id=${id} not found`);
		return card;
	}

	/** The card counts as deleted at once, and no longer when that fails. */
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

	/** Saves a card, a new one when it has no id. Its code is never kept. */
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
