import { Colors } from '../../theme/Colors';

/** Of texts that say what a trip asks of its traveller. */
export const noticeColors = {
	light: { warning: Colors.deepChestnut, selfTransfer: Colors.ultramarineBlue },
	dark: { warning: Colors.salmonTwo, selfTransfer: Colors.skyBlue },
};
