// The zone is fixed before any worker starts: dates must not depend on the machine that runs the tests.
process.env.TZ = 'America/New_York';

module.exports = {
	preset: 'jest-expo/web',
	roots: ['<rootDir>/src', '<rootDir>/demo', '<rootDir>/scripts'],
	setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
	moduleNameMapper: {
		'^@/(.*)$': '<rootDir>/src/$1',
		// Jest takes no ES modules.
		'^(d3-(path|shape))$': '<rootDir>/node_modules/$1/dist/$1.js',
	},
};
