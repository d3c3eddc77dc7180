import type { NewsletterItem } from './model/newsletter/NewsletterItem';
import type { StoryGroup } from './model/stories/StoryGroup';

export type HomeRoutes = {
	Dashboard: undefined;
};

/** A flow of its own over the tabs. */
export type NewsletterRoutes = {
	NewsletterList: undefined;
	NewsletterArticle: NewsletterArticleParams;
};

/** The list has the article, a link only knows its id. */
type NewsletterArticleParams = { object: NewsletterItem } | { articleId: string };

export type HomeModalRoutes = {
	GuaranteeLanding: GuaranteeLandingParams | undefined;
};

type GuaranteeLandingParams = {
	/** Links may ask for a layout that there is none of. Default "full". */
	mode?: string;
	/** "coverage-long" and "faq" scroll there. */
	location?: string;
};

export type HomeOverlayRoutes = {
	Stories: StoriesParams;
};

/** The dashboard has the stories, a link only knows their city. */
type StoriesParams =
	| {
			data: readonly StoryGroup[];
			/** The group to begin with. */
			initialUserIndex: number;
			/** Milliseconds that each story is shown; 3000 unless given. */
			duration?: number;
	  }
	| {
			/** An airport's code. */
			city: string;
			/** The slug of an activity to show first. */
			tour?: string;
	  };
