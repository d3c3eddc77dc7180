/*
 * Draws a LiveText and updates it step by step, then compares all announcements with what the
 * platform should get.
 */
import { act } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { create } from 'react-test-renderer';
import { LiveText } from './LiveText';

test('iPhones, which ignore live regions, read out a text only when it changes', async () => {
	const drawn = await act(() => create(<LiveText>{1}</LiveText>));
	// The first 1 and the second 2 change nothing, and a blank text isn't announced, which leaves
	// a single '2'.
	for (const count of [1, 2, 2, ' ']) await act(() => drawn.update(<LiveText>{count}</LiveText>));
	expect(jest.mocked(AccessibilityInfo.announceForAccessibility).mock.calls).toEqual(
		Platform.OS === 'ios' ? [['2']] : [],
	);
});
