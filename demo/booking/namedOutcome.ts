/** The outcome that the last name on the card asks for, if it is one of those listed. */
export function namedOutcome<Name extends string>(
	outcomes: Readonly<Record<Name, string>>,
	cardHolder: string,
): Name | undefined {
	const lastName = cardHolder.trim().split(' ').at(-1)?.toLowerCase();
	const names = Object.keys(outcomes) as Name[];
	return names.find((name) => name.toLowerCase() === lastName);
}
