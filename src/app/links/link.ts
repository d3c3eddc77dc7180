import type { NavigatorScreenParams } from '@react-navigation/native';
import type {
	AccountStackRoutes,
	HomeStackRoutes,
	MainRoutes,
	SearchStackRoutes,
	TripsStackRoutes,
} from '@/navigation/RootRoutes';

/** A route of the main stack, with the screens to open inside it. */
export type LinkTarget = {
	[Name in keyof MainRoutes]: undefined extends MainRoutes[Name]
		? { name: Name; params?: MainRoutes[Name] }
		: { name: Name; params: MainRoutes[Name] };
}[keyof MainRoutes];

/** A link's query and fragment. Screens only get the values that the link's definition reads. */
export type LinkExtras = { query: URLSearchParams; fragment: string };

/** The values of the path's ":name" and ":name?" segments. */
type PathValues<Path extends string> = Path extends `${infer First}/${infer Rest}`
	? PathValues<First> & PathValues<Rest>
	: Path extends `:${infer Name}?`
		? { [Key in Name]?: string }
		: Path extends `:${infer Name}`
			? { [Key in Name]: string }
			: unknown;

/** Defines a link: returns the target of each path that matches, and undefined for others. */
export const link =
	<Path extends string>(
		path: Path,
		open: (values: PathValues<Path>, extras: LinkExtras) => LinkTarget,
	) =>
	(segments: readonly string[], extras: LinkExtras): LinkTarget | undefined => {
		const values = match(path.split('/'), segments);
		// `match` fills all names of the pattern except optional ones.
		return values && open(values as PathValues<Path>, extras);
	};

function match(pattern: readonly string[], segments: readonly string[]) {
	if (segments.length > pattern.length) return undefined;
	const values: Record<string, string> = {};
	for (const [place, part] of pattern.entries()) {
		const segment = segments[place];
		const [, name, optional] = /^:(\w+)(\?)?$/.exec(part) ?? [];
		if (name && segment !== undefined) values[name] = segment;
		else if (!optional && segment?.toLowerCase() !== part) return undefined;
	}
	return values;
}

type ScreenOf<Routes extends object> = Extract<NavigatorScreenParams<Routes>, { screen: string }>;

/** Opens the screen above the tab's first one, or passes the parameters to it if it is open. */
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
