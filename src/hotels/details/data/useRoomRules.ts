import { useQuery } from '@tanstack/react-query';
import { retryUnlessSilent } from '@/queries/retries';
import { type RoomRate, rulesOf } from '../model/RoomRate';
import { requestBookDetails } from './hotelBook';

/** The booking rules from the backend; until they are loaded, those that came with the rate. */
export function useRoomRules(rate: RoomRate) {
	const { ppn_bundle } = rate;
	const { data = [], isPending } = useQuery({
		queryKey: ['HOTEL_BOOK', ppn_bundle],
		queryFn: async ({ signal }) =>
			(await requestBookDetails(ppn_bundle, signal)).important_information,
		meta: { reportAs: 'RequestType.HOTEL_BOOK' },
		retry: retryUnlessSilent,
	});
	const rules = data.length > 0 ? data : rulesOf(rate);
	return { rules, isLoading: isPending && rules.length === 0 };
}
