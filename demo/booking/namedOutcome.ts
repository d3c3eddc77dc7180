/** How a booking is to end: the last name on the card may ask for one of the listed outcomes. */
export function namedOutcome<Name extends string>(
	outcomes: Readonly<Record<Name, string>>,
	cardHolder: string,
): Name | undefined {
	const lastName = cardHolder.trim().split(' ').at(-1)?.toLowerCase();
	const names = Object.keys(outcomes) as Name[];
	return names.find((name) => name.toLowerCase() === lastName);
}
