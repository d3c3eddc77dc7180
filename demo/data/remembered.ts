/** The same function, asked only once for each key: everything here is the same whenever it is asked. */
export function remembered<Question extends unknown[], Answer>(
	keyOf: (...question: Question) => string,
	answer: (...question: Question) => Answer,
) {
	const answers = new Map<string, { answer: Answer }>();
	return (...question: Question): Answer => {
		const key = keyOf(...question);
		const known = answers.get(key) ?? { answer: answer(...question) };
		answers.set(key, known);
		return known.answer;
	};
}
