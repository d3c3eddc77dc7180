import { normalizeFontSize } from '@/ui/theme/Style';

/** Of the row that names the place. */
export const storiesUserViewHeight = normalizeFontSize(60);
/** Of the row that shows how far the stories are. */
export const storiesProgressbarHeight = 12;
/** What the cards leave free at the sides. */
export const storySide = 20;
/** What they leave free below them, for the link. */
export const storyFoot = 100;
