import { Colors, DarkColors } from '@/ui/theme/Colors';

/** Each kind of fare has its colour, in the badge and along the edge. */
export const fareColors = {
	light: {
		hiddenCity: Colors.clearBlueTwo,
		separateTickets: Colors.denimBlue,
		selfTransfer: Colors.ultramarineBlue,
	},
	dark: {
		hiddenCity: Colors.clearBlueTwo,
		separateTickets: DarkColors.denimBlue,
		selfTransfer: Colors.skyBlue,
	},
};
