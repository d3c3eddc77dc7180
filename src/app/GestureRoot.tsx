import { View } from 'react-native';

/** Phones need a root view for gestures. Browsers don't, and load the gesture package later. */
export const GestureRoot = View;
