import { useNavigationState, useRoute } from '@react-navigation/native';
import { NavigationBarBackButton } from './NavigationBarBackButton';
import { NavigationBarCloseButton } from './NavigationBarCloseButton';

/** A back arrow, or a cross on the first screen of a stack: closing that one closes the stack. */
export function NavigationBarLeftButton({ _testID }: { _testID?: string }) {
	const { key } = useRoute();
	const isFirst = useNavigationState(({ routes }) => routes[0]?.key === key);
	const Button = isFirst ? NavigationBarCloseButton : NavigationBarBackButton;
	return <Button _testID={_testID} />;
}
