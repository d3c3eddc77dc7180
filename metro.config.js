const { request } = require('node:http');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const { keepStartSmall } = require('./scripts/startScript');

const config = getDefaultConfig(__dirname);
keepStartSmall(config);
config.resolver.assetExts.push('woff2');

// The build's settings stand inside the scripts: kept scripts of a build with other settings must not be used.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp.extra ?? {});

/**
 * `npm run dev` runs the demo backend beside Metro. The session travels in a cookie, so both must be one origin:
 * whatever Metro serves no file for goes on to the backend.
 */
const demoPort = process.env.TARVOLIN_DEMO_PORT;
const demoPaths = /^\/(api|demo|panel|partner|img|cities(_\d+)?|s|terms|insights|guarantee)\b/;

function forwardToDemo(incoming, outgoing) {
	const { method, url, headers } = incoming;
	const forwarded = request({ port: demoPort, method, path: url, headers }, (answer) => {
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
