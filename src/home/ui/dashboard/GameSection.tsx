import { type ComponentType, createContext, use } from 'react';

/** The game's banner, which the app hands in: no feature may use another one's views. */
export const GameBannerContext = createContext<ComponentType | undefined>(undefined);

export function GameSection() {
	const Banner = use(GameBannerContext);
	return Banner && <Banner />;
}
