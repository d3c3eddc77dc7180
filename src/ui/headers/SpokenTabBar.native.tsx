import {
	MaterialTopTabBar,
	type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import { View } from 'react-native';
import { TabBarItem, type TabBarProps } from 'react-native-tab-view';
import { asTab } from '../buttons/spokenRoles';

type Tabs = Required<TabBarProps<MaterialTopTabBarProps['state']['routes'][number]>>;

/** `MaterialTopTabBar` hands this on, though its types don't say so. */
const tabs: Pick<Tabs, 'renderTabBarItem'> = {
	renderTabBarItem: ({ key, ...tab }) => (
		<View
			accessible
			aria-label={tab.labelText}
			aria-selected={tab.navigationState.routes[tab.navigationState.index] === tab.route}
			key={key}
			{...asTab}
		>
			<TabBarItem {...tab} />
		</View>
	),
};

/** The tabs at the top for iPhones, where VoiceOver would read the package's own like texts. */
export const SpokenTabBar = (bar: MaterialTopTabBarProps) => (
	<MaterialTopTabBar {...bar} {...tabs} />
);
