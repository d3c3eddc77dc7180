const feature = '(search|booking|cars|account|home|rewards|game|flights/[^/]+|hotels/[^/]+)';
const anyFeature = `^src/${feature}/`;

const forbid = (name, comment, from, to) => ({ name, comment, severity: 'error', from, to });

/** Who may import whom: ARCHITECTURE.md draws the same picture. */
module.exports = {
	forbidden: [
		forbid('no-cycles', 'Two files that need each other are one thing.', {}, { circular: true }),
		forbid(
			'platform-knows-nothing',
			'An outside facility serves any app.',
			{ path: '^src/platform/' },
			{ path: '^src/', pathNot: '^src/platform/' },
		),
		forbid(
			'l10n-over-platform',
			'Texts are looked up before anything else is loaded.',
			{ path: '^src/l10n/' },
			{ path: '^src/', pathNot: '^src/(l10n|platform)/' },
		),
		forbid(
			'core-has-no-views',
			'Services run without a screen.',
			{ path: '^src/core/' },
			{ path: '^src/', pathNot: '^src/(core|l10n|platform)/' },
		),
		forbid(
			'shared-below-features',
			'What several features use may not know any of them.',
			{ path: '^src/(contexts|queries|navigation|ui)/' },
			{ path: anyFeature, pathNot: '/routes\\.ts$' },
		),
		forbid(
			'ui-below-app',
			'Only the entry point imports the shell.',
			{ path: '^src/', pathNot: '^src/app/' },
			{ path: '^src/app/', pathNot: '^src/app/routes\\.ts$' },
		),
		forbid(
			'features-meet-in-routes-and-models',
			'A feature offers its route names and its pure rules; an itinerary also stands beside the results.',
			{ path: anyFeature, pathNot: '^src/(flights/checkout|hotels/details|cars|account)/' },
			{
				path: anyFeature,
				pathNot: ['^src/$1/', '/routes\\.ts$', '/model/', '/itinerary/FlightDetails\\.tsx$'],
			},
		),
		forbid(
			'checkouts-share-booking',
			'The checkouts and the account area also use the booking forms.',
			{ path: '^src/(flights/checkout|hotels/details|cars|account)/' },
			{ path: anyFeature, pathNot: ['^src/$1/', '/routes\\.ts$', '/model/', '^src/booking/'] },
		),
		forbid(
			'models-are-pure',
			'Rules know no React and no requests.',
			{ path: '/model/', pathNot: '\\.test\\.tsx?$' },
			{ path: ['^node_modules/react', '/(data|ui)/', '^src/ui/', '^src/platform/'] },
		),
		forbid(
			'data-has-no-views',
			'Backend calls and stores are used by screens, not the other way round.',
			{ path: '/data/' },
			{ path: '/ui/' },
		),
		forbid(
			'app-without-demo',
			'The demo backend is no part of the app.',
			{ path: '^src/' },
			{ path: '^(demo|e2e|panel|scripts)/' },
		),
		forbid('no-unresolvable', 'A path that leads nowhere.', {}, { couldNotResolve: true }),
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
