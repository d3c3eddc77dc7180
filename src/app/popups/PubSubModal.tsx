import type { RouteProp } from '@react-navigation/native';
import type { MainRoutes } from '@/navigation/RootRoutes';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { FullScreenModal } from './FullScreenModal';
import { PubSubModalWrapper } from './PubSubModalWrapper';
import { getExitingTiming } from './popupPlacement';
import { useHeldRemoval } from './useHeldRemoval';

/** The transparent route of every popup that `AlertHelper` and `ModalHelper` ask for. */
export function PubSubModal({ route }: { route: RouteProp<MainRoutes, 'PubSubModal'> }) {
	const { popup, isLeaving = false } = route.params;
	const request = popup.value;
	const mode = request.type === 'alert' ? request.mode : 'fullScreen';
	const close = useCloseScreen();
	useHeldRemoval(isLeaving, getExitingTiming(mode));

	if (request.type === 'fullScreenModal') {
		return (
			<PubSubModalWrapper isLeaving={isLeaving} mode={mode}>
				<FullScreenModal {...request} />
			</PubSubModalWrapper>
		);
	}
	return (
		<PubSubModalWrapper
			isLeaving={isLeaving}
			mode={mode}
			onBackgroundPress={request.dismissible ? close : undefined}
		>
			{request.component}
		</PubSubModalWrapper>
	);
}
