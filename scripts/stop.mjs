/** Ends the command with a message that says what is missing and what to do. */
export function stop(message) {
	console.error(`\n${message}\n`);
	process.exit(1);
}
