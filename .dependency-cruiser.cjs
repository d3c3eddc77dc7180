const feature = '(search|booking|cars|account|home|rewards|game|flights/[^/]+|hotels/[^/]+)';
const anyFeature = `^src/${feature}/`;

const forbid = (name, comment, from, to) => ({ name, comment, severity: 'error', from, to });

/** Who may import whom: ARCHITECTURE.md draws the same picture. */
module.exports = {
	forbidden: [
		forbid(
			'no-cycles',
			'Two files import each other: join them, or move the shared part to a third one.',
			{},
			{ circular: true },
		),
		forbid(
			'platform-knows-nothing',
			'Platform modules know nothing about this app, so they import only each other.',
			{ path: '^src/platform/' },
			{ path: '^src/', pathNot: '^src/platform/' },
		),
		forbid(
			'l10n-over-platform',
			'Texts load before the rest of the app, so they import only platform modules.',
			{ path: '^src/l10n/' },
			{ path: '^src/', pathNot: '^src/(l10n|platform)/' },
		),
		forbid(
			'core-has-no-views',
			'Services also run without a screen, so they import neither views nor features.',
			{ path: '^src/core/' },
			{ path: '^src/', pathNot: '^src/(core|l10n|platform)/' },
		),
		forbid(
			'shared-below-features',
			'Several features use these folders, so they import only route types from features.',
			{ path: '^src/(contexts|queries|navigation|ui)/' },
			{ path: anyFeature, pathNot: '/routes\\.ts$' },
		),
		forbid(
			'ui-below-app',
			'Features and shared folders never import the app around them.',
			{ path: '^src/', pathNot: '^src/app/' },
			{ path: '^src/app/', pathNot: '^src/app/routes\\.ts$' },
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
