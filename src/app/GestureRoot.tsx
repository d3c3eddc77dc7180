import { View } from 'react-native';

/** Phones watch for gestures from a view around everything. Browsers don't, and so load that package late. */
export const GestureRoot = View;
