import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Config } from '@/core/config/Config';
import type { SwitchName } from '@/core/config/configOptionNames';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { appearance } from '@/platform/screen/appearance';
import { Checkbox } from '@/ui/filters/Checkbox';
import { useSidePadding } from '@/ui/screen/useSidePadding';
import { StyleHelper } from '@/ui/theme/Style';
import { Roles, useTheme } from '@/ui/theme/theme';
import { switchLabel } from '../../model/developer/switchLabel';
import { SettingHeader } from './SettingHeader';

/** The server, the language and all switches of the app, for developers. */
export function DevSettings() {
	const { page, surface } = Roles[useTheme()];
	const paddingHorizontal = useSidePadding();
	const [config, setConfig] = useState(() => Config.getCurrentConfig());

	const toggle = (name: SwitchName, isOn: boolean) => {
		LocalDataStorage.setConfigOverrides({
			...LocalDataStorage.getConfigOverrides(),
			[name]: isOn,
		});
		setConfig((now) => new Map(now).set(name, isOn));
		// iPhones apply it after a restart.
		if (name === 'isDarkModeEnabled' && DeviceProfile.isAndroid) {
			appearance.force(isOn ? null : 'light');
		}
	};
	const resetConfig = () => {
		LocalDataStorage.setConfigOverrides();
		setConfig(Config.getCurrentConfig(false));
	};
	return (
		<FlatList
			contentContainerStyle={{ paddingHorizontal }}
			data={[...config]}
			initialNumToRender={20}
			keyboardShouldPersistTaps="handled"
			keyExtractor={([name]) => name}
			ListHeaderComponent={
				<SettingHeader clearStorage={LocalDataStorage.clearAllData} resetConfig={resetConfig} />
			}
			renderItem={({ item: [name, isOn], index }) => (
				<Checkbox
					checked={isOn}
					label={switchLabel(name)}
					name={name}
					onChange={() => toggle(name, !isOn)}
					style={[styles.row, index % 2 === 0 && { backgroundColor: page }]}
				/>
			)}
			style={[StyleHelper.flex1, { backgroundColor: surface }]}
		/>
	);
}

const styles = StyleSheet.create({ row: { marginHorizontal: 0, paddingHorizontal: 20 } });
