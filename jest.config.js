const { getConfig } = require('expo/config');

// Set before any worker starts, so that dates don't depend on the machine that runs the tests.
process.env.TZ = 'America/New_York';
process.env.TEST_APP_CONFIG = JSON.stringify({ extra: getConfig(__dirname).exp.extra });

// Babel writes these settings into the compiled sources. Listed here, a change renews Jest's cache.
const globals = { appConfig: process.env.TEST_APP_CONFIG };

const moduleNameMapper = {
	'^@/(.*)$': '<rootDir>/src/$1',
	'^@test/(.*)$': '<rootDir>/test/$1',
	// Jest can't load ES modules, so use the bundled versions.
	'^(d3-path|d3-shape|supercluster)$': '<rootDir>/node_modules/$1/dist/$1.js',
	// Tests don't read the fonts: any JSON file can replace them.
	'\\.woff2$': '<rootDir>/package.json',
};

const browser = {
	preset: 'jest-expo/web',
	roots: ['<rootDir>/src', '<rootDir>/demo'],
	testPathIgnorePatterns: ['/node_modules/', '\\.phone\\.test\\.tsx?$'],
	setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
	globals,
	moduleNameMapper,
};

/** Uses the `.native` files and React Native itself. */
const phone = (system) => ({
	preset: `jest-expo/${system}`,
	roots: ['<rootDir>/src'],
	testMatch: ['**/*.phone.test.ts?(x)'],
	setupFiles: ['<rootDir>/test/phone.ts'],
	setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
	globals,
	moduleNameMapper,
	transformIgnorePatterns: [
		'/node_modules/(?!(@?react-native|@?expo|@react-navigation|@shopify|htmlparser2|dom|entities|supercluster|kdbush))',
		'/node_modules/(react-native-reanimated/plugin|@react-native/babel-preset)/',
	],
});

module.exports = {
	projects: [browser, phone('ios'), phone('android')],
	// On a busy machine the first test of a file may take long, since it compiles what it imports.
	testTimeout: 60_000,
};
