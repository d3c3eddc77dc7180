import { WithScreen } from '@test/renderScreen';
import { act, render, screen } from '@testing-library/react';
import { UserAuthStateContext } from '@/contexts/session';
import { Router } from '@/core/backend/Router';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { Account } from './Account';

test('greets the user by a changed name, even if it arrives while the screen is open', () => {
	jest.spyOn(Router, 'requestJSON').mockReturnValue(new Promise(() => {}));
	LocalDataStorage.setUserPreferences({ first_name: 'Robin' });
	render(
		<UserAuthStateContext value={{ isLoggedIn: true, isTikTokLinked: false }}>
			<Account />
		</UserAuthStateContext>,
		{ wrapper: WithScreen },
	);
	screen.getByText('Hi Robin');
	act(() => LocalDataStorage.setUserPreferences({ first_name: 'Zelda' }));
	screen.getByText('Hi Zelda');
});
