module.exports = (api) => {
	api.cache(true);
	return {
		presets: ['babel-preset-expo'],
		// Metro loads import() by itself, Node under Jest does not.
		env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
		overrides: [
			{
				// Metro turns the React Compiler on by itself. Tests run what it makes of the app, mistakes included.
				test: './src',
				exclude: /\.test\.tsx?$/,
				env: { test: { plugins: ['babel-plugin-react-compiler'] } },
			},
		],
	};
};
