import { TestIDGenerator } from './TestIDGenerator';

const { STATE } = TestIDGenerator;

// A control without an identifier has none in any state.
const endingWhen = (ending: string) => (id: string | undefined, isOn: boolean | undefined) =>
	id && isOn ? id + ending : id;

export const selectableID = endingWhen(STATE.selected);
export const disableableID = endingWhen(STATE.disabled);
