import { useWindowDimensions } from 'react-native';

/** Of a card whose texts have their usual size; also the width of its picture. */
export const imageSize = 120;

/** Cards grow with the user's font size: a city's name may take two lines. */
export const useCardHeight = () => imageSize * Math.max(1, useWindowDimensions().fontScale);
