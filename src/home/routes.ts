import type { NewsletterItem } from './model/newsletter/NewsletterItem';
import type { StoryGroup } from './model/stories/StoryGroup';

export type HomeRoutes = {
	Dashboard: undefined;
};

/** A separate flow above the tabs. */
export type NewsletterRoutes = {
	NewsletterList: undefined;
	NewsletterArticle: NewsletterArticleParams;
};

/** The list passes the article, a link only its id. */
type NewsletterArticleParams = { object: NewsletterItem } | { articleId: string };

export type HomeModalRoutes = {
	GuaranteeLanding: GuaranteeLandingParams | undefined;
};

type GuaranteeLandingParams = {
	/** Unknown layouts from links show the default, "full". */
	mode?: string;
	/** "coverage-long" and "faq" scroll to their section. */
	location?: string;
};

export type HomeOverlayRoutes = {
	Stories: StoriesParams;
};

/** The dashboard passes the stories, a link only their city. */
type StoriesParams =
	| {
			data: readonly StoryGroup[];
			/** The first group to show. */
			initialUserIndex: number;
			/** Milliseconds for each story; 3000 by default. */
			duration?: number;
	  }
	| {
			/** Airport code. */
			city: string;
			/** The slug of the activity to show first. */
			tour?: string;
	  };
