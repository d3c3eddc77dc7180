/*
 * Writes a signed update for one deployment to dist/update. Arguments, settings and the
 * certificate are checked first, so that mistakes show before the build starts and before the
 * previous update is removed. The exported files are then stored under hashes of their contents,
 * and a signed manifest for each system refers to them by address. Last comes a list of given and
 * empty settings, because the manifest carries the app's settings too.
 */
import { createHash, createPrivateKey, randomUUID, sign, X509Certificate } from 'node:crypto';
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, dirname } from 'node:path';
import { build } from './build.mjs';
import { prepare } from './prepare.mjs';
import { stop } from './stop.mjs';

/** For the web server: `docs/RELEASE.md` says how it answers with these files. */
const target = 'dist/update';

function setting(name, meaning) {
	const value = process.env[name];
	if (!value) stop(`${name} is missing: ${meaning}.\ndocs/RELEASE.md tells more.`);
	return value;
}

function readSetting(name, meaning, parse) {
	// The variable holds the path of a file, not its contents. A missing file and one that parse
	// rejects both end the command.
	const path = setting(name, meaning);
	try {
		return parse(readFileSync(path));
	} catch (error) {
		return stop(`${name} should be ${meaning}, but ${path} can't be read:\n${error.message}`);
	}
}

function write(path, contents) {
	mkdirSync(dirname(`${target}/${path}`), { recursive: true });
	writeFileSync(`${target}/${path}`, contents);
}

/** The form in which phones take a manifest: with the signature of exactly these bytes. */
function signed(manifest, key) {
	// This one string is both signed and sent, since formatting the manifest again could change
	// its bytes.
	const body = JSON.stringify(manifest);
	const signature = sign('sha256', Buffer.from(body), key).toString('base64');
	// Multipart needs CRLF between lines, a blank line after the headers and the closing
	// --update--. The web server has to name the same boundary, update, in its answer.
	return [
		'--update',
		'content-disposition: form-data; name="manifest"',
		'content-type: application/json',
		`expo-signature: sig="${signature}", keyid="main", alg="rsa-v1_5-sha256"`,
		'',
		body,
		'--update--',
		'',
	].join('\r\n');
}

await prepare();
/**
 * A static import would be resolved before prepare has installed the package.
 */
const { getConfig } = await import('expo/config/index.js');
const { exp } = getConfig('.', { isPublicConfig: true });

const [deployment, description] = process.argv.slice(2);
const deployments = exp.extra.settings.updateKeys;
// Inherited names such as toString don't pass as deployments with hasOwn.
if (!Object.hasOwn(deployments, deployment ?? '') || !description) {
	stop(
		`Name the deployment (${Object.keys(deployments).join(' or ')}) and the news, as in:\nnpm run update -- production "What is new"`,
	);
}
const deploymentKey = deployments[deployment];

// The value isn't used here; the call only ends the command if it is missing.
setting('TARVOLIN_WEB_SITE_ORIGIN', 'the web site with the backend');
const url = setting('TARVOLIN_UPDATES_URL', 'the address where phones ask for updates');
const certificate = readSetting(
	'TARVOLIN_UPDATES_CERTIFICATE',
	'the certificate that the app in the stores was built with',
	(file) => new X509Certificate(file),
);
const key = readSetting('TARVOLIN_UPDATES_KEY', "the certificate's private key", createPrivateKey);
if (!certificate.checkPrivateKey(key)) {
	stop('Phones would refuse this update: TARVOLIN_UPDATES_KEY belongs to another certificate.');
}
if (new Date(certificate.validTo) < new Date()) {
	stop(`Phones refuse all updates: the certificate was valid until ${certificate.validTo}.`);
}

if (!(await build('phones'))) stop('The scripts could not be built: see the message above.');
const exported = JSON.parse(readFileSync('dist/phones/metadata.json', 'utf8')).fileMetadata;
// Otherwise files of the previous update would stay among the new ones.
rmSync(target, { recursive: true, force: true });
const createdAt = new Date().toISOString();

/** Copies a file under the name of its contents, so that no update replaces one of another. */
function publish(path) {
	const contents = readFileSync(`dist/phones/${path}`);
	// The form base64url has no slashes, so the hash fits into a path and an address. A picture
	// that both systems use gets the same name twice, and the second write repeats the first.
	const hash = createHash('sha256').update(contents).digest('base64url');
	write(`files/${hash}`, contents);
	return { hash, url: `${url}/files/${hash}` };
}

for (const [system, { bundle, assets }] of Object.entries(exported)) {
	const scripts = publish(bundle);
	const manifest = {
		id: randomUUID(),
		createdAt,
		runtimeVersion: exp.runtimeVersion,
		launchAsset: { ...scripts, key: scripts.hash, contentType: 'application/javascript' },
		assets: assets.map(({ path, ext }) => ({
			...publish(path),
			// The scripts look for their pictures and fonts by this name.
			key: basename(path),
			contentType: 'application/octet-stream',
			fileExtension: `.${ext}`,
		})),
		metadata: { deploymentKey, label: createdAt, description },
		// In place of the settings that the app was built with.
		extra: { expoClient: exp },
	};
	// With the runtime version 1.2.0, the manifest for iOS goes to ios/1.2.0/, in a file named
	// after the deployment's key.
	write(`${system}/${exp.runtimeVersion}/${deploymentKey}.update`, signed(manifest, key));
}

const given = Object.keys(process.env).filter((name) => /^(TARVOLIN|EXPO_PUBLIC)_/.test(name));
const { settings } = exp.extra;
/**
 * Turns names of settings into names of variables: stripeLiveKey would become
 * TARVOLIN_STRIPE_LIVE_KEY.
 */
const empty = Object.keys(settings)
	.filter((name) => settings[name] === '')
	.map((name) => `TARVOLIN_${name.replace(/[A-Z]/g, '_$&').toUpperCase()}`);
console.log(`
${target} is ready for the web server: an update of version ${exp.runtimeVersion} for ${deployment}.

It replaces the settings of the app in the stores.
Set: ${given.sort().join(', ')}
Empty: ${empty.join(', ')}
`);
