import { use } from 'react';
import { UserAuthStateContext } from './UserAuthStateContext';

export function useUserAuth() {
	return use(UserAuthStateContext);
}
