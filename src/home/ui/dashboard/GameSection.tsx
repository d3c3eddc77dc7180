import { type ComponentType, createContext, use } from 'react';

/** The game's banner, provided by the app: features don't import each other's views. */
export const GameBannerContext = createContext<ComponentType | undefined>(undefined);

export function GameSection() {
	const Banner = use(GameBannerContext);
	return Banner && <Banner />;
}
