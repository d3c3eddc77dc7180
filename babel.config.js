module.exports = (api) => {
	api.cache(true);
	return {
		presets: ['babel-preset-expo'],
		// Metro loads import() by itself, Node under Jest does not.
		env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
	};
};
