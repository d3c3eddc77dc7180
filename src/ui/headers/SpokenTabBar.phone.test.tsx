/*
 * Renders a real tab navigator with two empty screens and checks the role and selected state that
 * its second tab announces.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { createStaticNavigation } from '@react-navigation/native';
import { act } from 'react';
import { Platform } from 'react-native';
import { create } from 'react-test-renderer';
import { topTabs } from '../theme/navigationOptions';

test('VoiceOver reads the tabs at the top as buttons', async () => {
	jest.useFakeTimers();
	const screens = { Favorites: () => null, Bookings: () => null };
	const Trips = createStaticNavigation(createMaterialTopTabNavigator({ ...topTabs, screens }));
	const trips = await act(() => create(<Trips />));
	const role = Platform.OS === 'ios' ? 'button' : 'tab';
	// The label alone could also match elements without a role. The first screen is open at the
	// start, so "Bookings" is not selected.
	const [tab] = trips.root.findAll(({ props }) => props['aria-label'] === 'Bookings' && props.role);
	expect(tab?.props).toMatchObject({ role, 'aria-selected': false });
});
