/** Metro enables the React Compiler by itself. With this, tests run the compiled app, too. */
const compiled = {
	test: './src',
	exclude: /\.test\.tsx?$/,
	// Makes tests fail on code that can't be compiled. Metro's builds silently skip it.
	plugins: [['babel-plugin-react-compiler', { panicThreshold: 'all_errors' }]],
};

module.exports = (api) => {
	const isTest = api.env('test');
	return {
		presets: ['babel-preset-expo'],
		// Metro supports `import()` by itself, Jest doesn't.
		plugins: isTest ? ['@babel/plugin-transform-dynamic-import'] : [],
		// Metro also reads this file without a source file's name, and file patterns fail then.
		overrides: isTest ? [compiled] : [],
	};
};
