import { TestIDGenerator } from './TestIDGenerator';

const { STATE } = TestIDGenerator;

// A control without an identifier has none in any state.
const endingWhen = (ending: string) => (id: string | undefined, isOn: boolean | undefined) =>
	id && isOn ? id + ending : id;

export const selectedID = (id: string) => id + STATE.selected;
export const selectableID = endingWhen(STATE.selected);

export const disabledID = (id: string) => id + STATE.disabled;
export const disableableID = endingWhen(STATE.disabled);

export const focussedID = (id: string) => id + STATE.focussed;
export const focusableID = endingWhen(STATE.focussed);
