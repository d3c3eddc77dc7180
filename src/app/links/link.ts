import type { NavigatorScreenParams } from '@react-navigation/native';
import type {
	AccountStackRoutes,
	HomeStackRoutes,
	MainRoutes,
	SearchStackRoutes,
	TripsStackRoutes,
} from '@/navigation/RootRoutes';

/** A route of the main stack, with all that is to be open inside it. */
export type LinkTarget = {
	[Name in keyof MainRoutes]: undefined extends MainRoutes[Name]
		? { name: Name; params?: MainRoutes[Name] }
		: { name: Name; params: MainRoutes[Name] };
}[keyof MainRoutes];

/** What came with the path; a screen gets of it only what its link names. */
export type LinkExtras = { query: URLSearchParams; fragment: string };

/** The values of the path's ":name" and ":name?" segments. */
type PathValues<Path extends string> = Path extends `${infer First}/${infer Rest}`
	? PathValues<First> & PathValues<Rest>
	: Path extends `:${infer Name}?`
		? { [Key in Name]?: string }
		: Path extends `:${infer Name}`
			? { [Key in Name]: string }
			: unknown;

/** Gives the target of every path of that form, and nothing for any other. */
export const link =
	<Path extends string>(
		path: Path,
		open: (values: PathValues<Path>, extras: LinkExtras) => LinkTarget,
	) =>
	(segments: readonly string[], extras: LinkExtras): LinkTarget | undefined => {
		const values = match(path.split('/'), segments);
		// The pattern's own names, each of them filled unless it is optional.
		return values && open(values as PathValues<Path>, extras);
	};

function match(pattern: readonly string[], segments: readonly string[]) {
	if (segments.length > pattern.length) return undefined;
	const values: Record<string, string> = {};
	for (const [place, part] of pattern.entries()) {
		const segment = segments[place];
		const [, name, optional] = /^:(\w+)(\?)?$/.exec(part) ?? [];
		if (name && segment !== undefined) values[name] = segment;
		else if (!optional && segment !== part) return undefined;
	}
	return values;
}

type ScreenOf<Routes extends object> = Extract<NavigatorScreenParams<Routes>, { screen: string }>;

/** The tab's first screen lies beneath; one that is open already shows what the link asks for. */
const inStack = { initial: false, pop: true } as const;

export const inHomeTab = (place: ScreenOf<HomeStackRoutes>): LinkTarget => ({
	name: 'Tab',
	params: { screen: 'FlightsTab', params: { ...place, ...inStack } },
});

export const inSearchTab = (place: ScreenOf<SearchStackRoutes>): LinkTarget => ({
	name: 'Tab',
	params: { screen: 'SearchTab', params: { ...place, ...inStack } },
});

export const inTripsTab = (place: ScreenOf<TripsStackRoutes>): LinkTarget => ({
	name: 'Tab',
	params: { screen: 'TripsTab', params: { ...place, ...inStack } },
});

export const inAccountTab = (place: ScreenOf<AccountStackRoutes>): LinkTarget => ({
	name: 'Tab',
	params: { screen: 'AccountTab', params: { ...place, ...inStack } },
});
