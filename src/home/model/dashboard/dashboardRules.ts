import type { DashboardSection } from '@/core/config/dashboardSections';

/** What decides on the sections, besides the list itself. */
interface Facts {
	isLoggedIn: boolean;
	hasGame: boolean;
	/** Whether one of the cards in `banner_news` is due. */
	hasNews: boolean;
}

/** The configured list as this user sees it. */
export function updateConfig(
	sections: readonly DashboardSection[],
	{ isLoggedIn, hasGame, hasNews }: Facts,
): readonly DashboardSection[] {
	const kept = without(sections, [
		...(isLoggedIn ? ['banner_medium'] : []),
		...(hasGame ? [] : ['tarvguesser']),
	]);
	if (!hasNews || kept.some(({ name }) => name === 'banner_news')) return kept;
	// The news have these cards too.
	const others = without(kept, ['tiktok', 'banner_guarantee']);
	return [...others.slice(0, 1), { name: 'banner_news' }, ...others.slice(1)];
}

const without = (sections: readonly DashboardSection[], names: readonly string[]) =>
	sections.filter(({ name }) => !names.includes(name));

/** Its name, with a number from its second appearance on: a new section above it must not change it. */
export function keyOfSection(sections: readonly DashboardSection[], index: number): string {
	const name = sections[index]?.name ?? '';
	const earlier = sections.slice(0, index).filter((section) => section.name === name).length;
	return earlier > 0 ? `${name} ${earlier}` : name;
}
