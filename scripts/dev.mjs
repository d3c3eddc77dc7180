import { spawn } from 'node:child_process';
import { prepare } from './prepare.mjs';

prepare();

const port = Number(process.env.PORT ?? 4200);
const demoPort = port + 1;

const run = (args, env) =>
	spawn(process.execPath, args, { stdio: 'inherit', env: { ...process.env, ...env } });

const commands = [
	run(['--watch', '--import', 'tsx', 'demo/main.ts'], {
		PORT: demoPort,
		TARVOLIN_ADDRESS: `http://localhost:${port}`,
	}),
	run(['node_modules/expo/bin/cli', 'start', '--port', port], { TARVOLIN_DEMO_PORT: demoPort }),
];
for (const command of commands) {
	command.on('exit', () => {
		for (const other of commands) other.kill();
	});
}
