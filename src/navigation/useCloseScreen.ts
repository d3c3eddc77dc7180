import { useRoute } from '@react-navigation/native';
import { closeScreen } from './closeScreen';

/** "Go back" of a screen: takes away its own route and nothing else, also when something lies above it. */
export function useCloseScreen(): () => void {
	const { key } = useRoute();
	return () => closeScreen(key);
}
