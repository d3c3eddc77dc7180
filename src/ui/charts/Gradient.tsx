import { LinearGradient, Stop } from 'react-native-svg';

/** Fills what names "url(#gradient)", fading towards the lower edge. */
export const Gradient = () => (
	<LinearGradient id="gradient" x1="0" x2="0" y1="0" y2="1">
		<Stop offset="0%" stopColor="rgb(0, 155, 237)" stopOpacity={0.37} />
		<Stop offset="100%" stopColor="rgb(0, 156, 241)" stopOpacity={0.09} />
	</LinearGradient>
);
