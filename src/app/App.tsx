import { createStaticNavigation } from '@react-navigation/native';
import { MainNavigator } from './navigators/MainNavigator';

const Navigation = createStaticNavigation(MainNavigator);

export function App() {
	return <Navigation />;
}
