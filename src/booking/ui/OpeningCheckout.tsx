import { outageText } from '@/core/backend/backendErrors';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { NoResultsScreen } from '@/ui/screen/NoResultsScreen';

interface Props {
	failure?: Error | null;
	retry: () => void;
}

/**
 * Shown until a checkout knows what it sells. Only a lost connection and a failing server can be
 * tried again: after other failures the checkout closes.
 */
export function OpeningCheckout({ failure, retry }: Props) {
	const outage = outageText(failure);
	if (!outage) return <LoadingScreen />;
	return (
		<NoResultsScreen
			buttonAction={retry}
			buttonTitle={LocalizedStrings.errors.retry}
			fetchError={failure}
			image={Images.shared.noResults}
			message={outage}
			showButton
		/>
	);
}
