import { useSponsoredAPI } from '@/queries/creatorProgram';
import { CreditBadge } from '../CreditBadge';

/** The creator's credit in the user's currency; hidden while loading. */
export function TikTokViewsNavigationHeader() {
	const { data, isFetching } = useSponsoredAPI();
	const credits = data?.summary.credits;
	return !isFetching && credits !== undefined && <CreditBadge price={credits} />;
}
