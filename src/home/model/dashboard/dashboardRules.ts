import type { DashboardSection } from '@/core/config/dashboardSections';

/** The conditions for some of the sections. */
interface Facts {
	isLoggedIn: boolean;
	hasGame: boolean;
	/** Whether `banner_news` has a card to show. */
	hasNews: boolean;
}

/** Adapts the configured list to the user. */
export function updateConfig(
	sections: readonly DashboardSection[],
	{ isLoggedIn, hasGame, hasNews }: Facts,
): readonly DashboardSection[] {
	const kept = without(sections, [
		...(isLoggedIn ? ['banner_medium'] : []),
		...(hasGame ? [] : ['tarvguesser']),
	]);
	if (!hasNews || kept.some(({ name }) => name === 'banner_news')) return kept;
	// `banner_news` already contains these cards.
	const others = without(kept, ['tiktok', 'banner_guarantee']);
	return [...others.slice(0, 1), { name: 'banner_news' }, ...others.slice(1)];
}

const without = (sections: readonly DashboardSection[], names: readonly string[]) =>
	sections.filter(({ name }) => !names.includes(name));

/** The section's name, numbered if it repeats. Inserting a section above doesn't change it. */
export function keyOfSection(sections: readonly DashboardSection[], index: number): string {
	const name = sections[index]?.name ?? '';
	const earlier = sections.slice(0, index).filter((section) => section.name === name).length;
	return earlier > 0 ? `${name} ${earlier}` : name;
}
