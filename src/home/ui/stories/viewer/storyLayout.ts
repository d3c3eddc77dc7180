import { normalizeFontSize } from '@/ui/theme/Style';

/** The height of the row with the place's name. */
export const storiesUserViewHeight = normalizeFontSize(60);
/** The height of the row with the progress bars. */
export const storiesProgressbarHeight = 12;
/** The space at the sides of the cards. */
export const storySide = 20;
/** The space for the link below the cards. */
export const storyFoot = 100;
