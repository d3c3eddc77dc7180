/*
 * Checks that the popup follows the change from no server failure to some failure, not each single
 * error, by feeding new error lists to a hook on a mounted screen.
 */
import { renderScreen } from '@test/renderScreen';
import { act } from '@testing-library/react';
import { useState } from 'react';
import { serverFailure } from '@/core/backend/serverFailure.fixture';
import { AlertHelper } from '../popups/AlertHelper';
import { useServerErrorPopup } from './useServerErrorPopup';

type Errors = Parameters<typeof useServerErrorPopup>;
/**
 * Assigned when `Tab` renders, so `renderScreen` has to come before the first use.
 */
let setErrors: (errors: Errors) => void;

function Tab() {
	const [errors, setState] = useState<Errors>([]);
	setErrors = setState;
	useServerErrorPopup(...errors);
	return null;
}

test('a failing backend gets one popup, and another if it fails again later', () => {
	const showInfo = jest.spyOn(AlertHelper, 'showInfo').mockReturnValue();
	renderScreen({ Tab });
	// Returns the total so far, so an unchanged number means no new popup.
	const popupsAfter = (...errors: Errors) => {
		act(() => setErrors(errors));
		return showInfo.mock.calls.length;
	};
	expect(popupsAfter(new Error('Timeout'))).toBe(0);
	expect(popupsAfter(undefined, serverFailure())).toBe(1);
	expect(popupsAfter(serverFailure(), serverFailure())).toBe(1);
	// An empty list ends the failure, which lets the next one show a popup.
	expect(popupsAfter()).toBe(1);
	expect(popupsAfter(serverFailure())).toBe(2);
});
