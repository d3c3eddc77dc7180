import {
	type NavigationAction,
	type RouteProp,
	usePreventRemove,
	useRoute,
} from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
	closeScreen,
	navigationRef,
	useAppNavigation,
	useCloseScreen,
} from '@/navigation/navigation';
import type { MainRoutes } from '@/navigation/RootRoutes';
import { FullScreenModal } from './FullScreenModal';
import { getExitingTiming, PubSubModalWrapper } from './PubSubModalWrapper';

/** The transparent route for all popups of `AlertHelper` and `ModalHelper`. */
export function PubSubModal({ route }: { route: RouteProp<MainRoutes, 'PubSubModal'> }) {
	const { popup, isLeaving = false } = route.params;
	const request = popup.value;
	const mode = request.type === 'alert' ? request.mode : 'fullScreen';
	const close = useCloseScreen();
	useHeldRemoval(isLeaving, getExitingTiming(mode));
	const didLeave = useEffectEvent(() => {
		if (request.type === 'alert') request.onLeave?.();
	});
	useEffect(() => {
		if (isLeaving) didLeave();
	}, [isLeaving]);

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

/** A "POP" with a target closes the screen with the key `source`. */
const onlyClosesThePopup = ({ type, source, target }: NavigationAction, popup: string) =>
	type === 'GO_BACK' || (type === 'POP' && (!target || source === popup));

/**
 * Keeps the popup's route until its content has slid out. Then it removes the route by its key: an
 * answer may have opened a screen above it, and a second tap must not close the screen below.
 */
function useHeldRemoval(isLeaving: boolean, exitTime: number): void {
	const navigation = useAppNavigation();
	const { key } = useRoute();
	const [hasLeft, setHasLeft] = useState(false);
	/**
	 * Navigation actions that also removed the popup, such as opening a link. They run after it has
	 * closed.
	 */
	const heldActions = useRef<NavigationAction[]>([]);

	usePreventRemove(!hasLeft, ({ data: { action } }) => {
		if (!onlyClosesThePopup(action, key)) heldActions.current.push(action);
		navigation.setParams({ isLeaving: true });
	});

	useEffect(() => {
		if (!isLeaving) return;
		const timer = setTimeout(() => setHasLeft(true), exitTime);
		return () => clearTimeout(timer);
	}, [isLeaving, exitTime]);

	useEffect(() => {
		if (!hasLeft) return;
		closeScreen(key);
		for (const action of heldActions.current) navigationRef.dispatch(action);
	}, [hasLeft, key]);
}
