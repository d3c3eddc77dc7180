/** Metro turns the React Compiler on by itself. Tests run what it makes of the app, mistakes included. */
const compiled = {
	test: './src',
	exclude: /\.test\.tsx?$/,
	// In the product it silently leaves out what it can't compile.
	plugins: [['babel-plugin-react-compiler', { panicThreshold: 'all_errors' }]],
};

module.exports = (api) => {
	const isTest = api.env('test');
	return {
		presets: ['babel-preset-expo'],
		// Metro loads import() by itself, Node under Jest does not.
		plugins: isTest ? ['@babel/plugin-transform-dynamic-import'] : [],
		// Metro also reads these settings for no file in particular, and fails on patterns then.
		overrides: isTest ? [compiled] : [],
	};
};
