import { Style } from '../theme/Style';
import { Radius } from '../theme/theme';

/** The shapes of the app's buttons: `<Button style={ButtonShape.big} …>`. */
export const ButtonShape = {
	normal: { borderRadius: Radius.medium, height: Style.normalButtonHeight },
	/** For the one step that a screen leads to. */
	big: { borderRadius: Radius.medium, height: Style.compatibleBigButtonHeight },
};
