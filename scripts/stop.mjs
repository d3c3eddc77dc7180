/** Ends the command with what is missing and what to do about it. */
export function stop(message) {
	console.error(`\n${message}\n`);
	process.exit(1);
}
