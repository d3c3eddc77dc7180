/*
 * Puts a screen under an open popup, lets its content fail, and then closes the popup. The message
 * must wait for the popup and appear only if the content is still missing by then.
 */
import { renderScreen } from '@test/renderScreen';
import { act } from '@testing-library/react';
import { useState } from 'react';
import { navigationRef } from '@/navigation/navigation';
import { AlertHelper } from './AlertHelper';
import { useFailureMessage } from './useFailureMessage';

const showInfo = jest.spyOn(AlertHelper, 'showInfo').mockReturnValue();
/**
 * Assigned whenever `Tab` renders, so that a test can change the screen's state from outside.
 */
let setFailed: (hasFailed: boolean) => void;

function Tab() {
	const [hasFailed, setState] = useState(false);
	setFailed = setState;
	useFailureMessage(hasFailed, () => 'Offline');
	return null;
}

test.each([
	['is shown after an open popup', true, 1],
	['is dropped if the content loads meanwhile', false, 0],
])('a message about missing content %s', (_, staysMissing, count) => {
	// The spy is shared, so calls from the previous case would be counted too.
	showInfo.mockClear();
	renderScreen({ Tab, PubSubModal: () => null });
	act(() => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name: 'PubSubModal' } }));
	act(() => setFailed(true));
	expect(showInfo).not.toHaveBeenCalled();
	act(() => setFailed(staysMissing));
	act(() => navigationRef.goBack());
	expect(showInfo).toHaveBeenCalledTimes(count);
});
