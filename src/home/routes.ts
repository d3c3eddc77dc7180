export type HomeRoutes = {
	Dashboard: undefined;
};

export type NewsletterRoutes = {
	NewsletterList: undefined;
	NewsletterArticle: { articleId: string };
};

export type HomeModalRoutes = {
	GuaranteeLanding: { location?: string; mode?: 'full' | 'compact' | 'push' } | undefined;
};

export type HomeOverlayRoutes = {
	Stories: { city: string; tour?: string };
};
