/*
 * Runs demo/main.ts and Expo's development server side by side, on neighbouring ports that each is
 * told of, until one of them exits.
 */
import { spawn } from 'node:child_process';
import { prepare } from './prepare.mjs';
import { usablePort } from './usablePort.mjs';

await prepare();

const port = await usablePort('npm run dev', 2);
const demoPort = port + 1;

const run = (args, env) =>
	spawn(process.execPath, args, { stdio: 'inherit', env: { ...process.env, ...env } });

const commands = [
	run(['--watch', '--import', 'tsx', 'demo/main.ts'], {
		PORT: demoPort,
		TARVOLIN_ADDRESS: `http://localhost:${port}`,
	}),
	run(['node_modules/expo/bin/cli', 'start', '--port', port], {
		TARVOLIN_DEMO_PORT: demoPort,
		// Its QR code is for a ready-made Expo app, which can't run this one.
		EXPO_NO_QR_CODE: '1',
	}),
];
for (const command of commands) {
	command.on('exit', () => {
		// This also reaches the command that has just ended, for which kill does nothing.
		for (const other of commands) other.kill();
	});
}
