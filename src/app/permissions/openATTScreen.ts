import type { OpenATTScreen } from '@/core/tracking/AppTrackingTransparencyHelper';
import { LiveParam } from '@/navigation/LiveParam';
import { openInnerModal } from '../navigators/openInnerModal';

/** For `AppTrackingTransparencyHelper`. */
export const openATTScreen: OpenATTScreen = (screen, { onClose }) =>
	openInnerModal(screen, { onClose: new LiveParam(onClose) });
