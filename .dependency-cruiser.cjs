/**
 * Forbids imports by matching the importing file's path and the imported one against regular
 * expressions, which dependency-cruiser checks. Shared folders get their rules from their order in
 * one list, while features, models and data have rules of their own. The group here captures the
 * importing feature, and `$1` in a rule's `pathNot` inserts it, so that a feature may import its
 * own files. Each subfolder of flights and hotels counts as a feature: src/flights/checkout/
 * captures "flights/checkout". Another group before this one would shift `$1`.
 */
const feature = '(search|booking|cars|account|home|rewards|game|flights/[^/]+|hotels/[^/]+)';
const anyFeature = `^src/${feature}/`;

/**
 * With severity "error", a single violation makes the check fail instead of just being reported.
 */
const forbid = (name, comment, from, to) => ({ name, comment, severity: 'error', from, to });

/** In the order of the list in ARCHITECTURE.md: each folder imports only those before it. */
const sharedFolders = ['platform', 'l10n', 'core', 'contexts', 'queries', 'navigation', 'ui'];

/**
 * Forbids everything in src except the folder itself and those before it, hence `index + 1`. For
 * "core", at index 2, the allowed pattern is `^src/(platform|l10n|core)/`, so features and the app
 * are out of reach, too. Navigation may also import any routes.ts, wherever it lies.
 */
const onlyImportsAbove = (folder, index) =>
	forbid(
		`imports-of-${folder}`,
		`Files in src/${folder} import only from folders above it in the list in ARCHITECTURE.md.`,
		{ path: `^src/${folder}/` },
		{
			path: '^src/',
			pathNot: [
				`^src/(${sharedFolders.slice(0, index + 1).join('|')})/`,
				...(folder === 'navigation' ? ['/routes\\.ts$'] : []),
			],
		},
	);

/** The rules for imports that ARCHITECTURE.md describes. */
module.exports = {
	forbidden: [
		forbid(
			'no-cycles',
			'Two files import each other: join them, or move the shared part to a third one.',
			{},
			{ circular: true },
		),
		...sharedFolders.map(onlyImportsAbove),
		forbid(
			'features-below-app',
			'Features never import the app around them.',
			{ path: anyFeature },
			{ path: '^src/app/' },
		),
		forbid(
			'features-meet-in-routes-and-models',
			'Of another feature, import only routes and models. One exception: the itinerary beside the flight results.',
			{ path: anyFeature, pathNot: '^src/(flights/checkout|hotels/details|cars|account)/' },
			{
				path: anyFeature,
				pathNot: ['^src/$1/', '/routes\\.ts$', '/model/', '/itinerary/FlightDetails\\.tsx$'],
			},
		),
		forbid(
			'checkouts-share-booking',
			'Of another feature, import only routes and models, and also the booking forms.',
			{ path: '^src/(flights/checkout|hotels/details|cars|account)/' },
			{ path: anyFeature, pathNot: ['^src/$1/', '/routes\\.ts$', '/model/', '^src/booking/'] },
		),
		forbid(
			'models-are-pure',
			'Models contain pure rules: no React, no requests, no views.',
			{ path: '/model/', pathNot: '\\.test\\.tsx?$' },
			{ path: ['^node_modules/react', '/(data|ui)/', '^src/ui/', '^src/platform/'] },
		),
		forbid(
			'data-has-no-views',
			'Screens use backend calls and stores, not the other way round.',
			{ path: '/data/' },
			{ path: '/ui/' },
		),
		forbid(
			'app-without-demo',
			'The app never imports the demo backend, the panel, tests or scripts.',
			{ path: '^src/' },
			{ path: '^(demo|e2e|panel|scripts)/' },
		),
		forbid(
			'no-unresolvable',
			'The imported file or package does not exist.',
			{},
			{ couldNotResolve: true },
		),
	],
	options: {
		doNotFollow: { path: 'node_modules' },
		exclude: { path: 'node_modules/.*/node_modules' },
		tsPreCompilationDeps: true,
		webpackConfig: { fileName: './.dependency-cruiser.resolve.cjs' },
		enhancedResolveOptions: {
			exportsFields: ['exports'],
			conditionNames: ['import', 'require', 'node', 'default', 'types'],
			extensions: ['.ts', '.tsx', '.d.ts', '.js', '.jsx', '.json', '.mjs', '.cjs'],
		},
	},
};
