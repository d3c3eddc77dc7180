const { getConfig } = require('expo/config');

// The zone is fixed before any worker starts: dates must not depend on the machine that runs the tests.
process.env.TZ = 'America/New_York';
process.env.TEST_APP_CONFIG = JSON.stringify({ extra: getConfig(__dirname).exp.extra });

// Babel writes the settings into the sources: named here, they make Jest read its kept sources anew when they change.
const globals = { appConfig: process.env.TEST_APP_CONFIG };

const moduleNameMapper = {
	'^@/(.*)$': '<rootDir>/src/$1',
	'^@test/(.*)$': '<rootDir>/test/$1',
	// Jest takes no ES modules.
	'^(d3-path|d3-shape|supercluster)$': '<rootDir>/node_modules/$1/dist/$1.js',
	// Nor fonts: any file that can be read stands in for them.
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

/** Runs the phone's forms of all files, over React Native itself. */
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
	// A busy machine takes its time, most of all for what it reads for the first time.
	testTimeout: 60_000,
};
