const { request } = require('node:http');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const { keepStartSmall } = require('./scripts/startScript');

const config = getDefaultConfig(__dirname);
keepStartSmall(config);
config.resolver.assetExts.push('woff2');

const { extra } = getConfig(__dirname).exp;

// Xcode and Android Studio don't know the terminal's settings when they are opened with a click. The
// release would then belong to the demo, and find no backend on a phone.
const isForPhones = /^(export:embed|run:\w+)$/.test(process.argv[2]);
if (isForPhones && process.env.NODE_ENV === 'production' && !extra.settings.webSiteOrigin) {
	throw new Error(
		'A release needs TARVOLIN_WEB_SITE_ORIGIN. Build it in a terminal that has your settings: see docs/RELEASE.md.',
	);
}

// Scripts contain the build's settings, so a build with other settings needs its own cache.
config.cacheVersion = JSON.stringify(extra);

/** Without a key for payments, the app doesn't contain their package: see `react-native.config.js`. */
const { stripeLiveKey, stripeTestKey } = extra.settings;
if (!stripeLiveKey && !stripeTestKey) {
	config.resolver.resolveRequest = (context, name, platform) =>
		name === '@stripe/stripe-react-native'
			? { type: 'empty' }
			: context.resolveRequest(context, name, platform);
}

/**
 * Set by `npm run dev`, which runs the demo backend beside Metro. Both must have the same origin,
 * because of the session cookie. So Metro forwards the backend's paths.
 */
const demoPort = process.env.TARVOLIN_DEMO_PORT;
const demoPaths = /^\/(api|demo|panel|partner|img|cities(_\d+)?|s|terms|insights|guarantee)\b/;

function forwardToDemo(incoming, outgoing) {
	const { method, url, headers } = incoming;
	// Where the demo listens. On some machines "localhost" is only "::1".
	const demo = { host: '127.0.0.1', port: demoPort };
	const forwarded = request({ ...demo, method, path: url, headers }, (answer) => {
		outgoing.writeHead(answer.statusCode, answer.headers);
		answer.pipe(outgoing);
	});
	forwarded.on('error', () => outgoing.writeHead(502).end('The demo backend is starting.'));
	incoming.pipe(forwarded);
}

if (demoPort) {
	config.server.enhanceMiddleware = (metro) => (incoming, outgoing, next) =>
		demoPaths.test(incoming.url)
			? forwardToDemo(incoming, outgoing)
			: metro(incoming, outgoing, next);
}

module.exports = config;
