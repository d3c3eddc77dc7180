/** "incomplete": the step was complete before, but now something is missing. */
export type StepState = 'hidden' | 'inactive' | 'active' | 'summary' | 'incomplete';

/** The data that `CollapseSection` shows for a step. */
export function stepAt<Name extends string>(
	steps: readonly Name[],
	name: Name,
	openStep: number,
	isValid: boolean,
) {
	const index = steps.indexOf(name);
	return {
		name,
		index,
		displayState: stateOf(index, openStep, isValid),
		// The last step has the book button.
		showsContinue: index < steps.length - 1,
		canContinue: isValid,
	};
}

function stateOf(index: number, openStep: number, isValid: boolean): StepState {
	if (index < 0) return 'hidden';
	if (index === openStep) return 'active';
	if (isValid) return 'summary';
	return index < openStep ? 'incomplete' : 'inactive';
}
