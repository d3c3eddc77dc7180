import { useSponsoredAPI } from '@/queries/creatorProgram';
import { CreditBadge } from '../CreditBadge';

/** The creator's credit, in the user's own currency. It goes while the figures are being read. */
export function TikTokViewsNavigationHeader() {
	const { data, isFetching } = useSponsoredAPI();
	const credits = data?.summary.credits;
	return !isFetching && credits !== undefined && <CreditBadge price={credits} />;
}
