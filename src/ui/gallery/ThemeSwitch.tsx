import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { appearance } from '@/platform/appearance';
import { Button } from '../buttons/Button';
import { useTheme } from '../theme/theme';

/** Shows the whole page in the other theme, whatever the device and the remote switch say. */
export function ThemeSwitch() {
	const other = useTheme() === 'dark' ? 'light' : 'dark';
	return (
		<Button
			text={`Show ${other}`}
			onPress={() => {
				LocalDataStorage.setConfigOverrides({
					...LocalDataStorage.getConfigOverrides(),
					isDarkModeEnabled: true,
				});
				appearance.force(other);
			}}
			isPrimary={false}
			style={{ borderRadius: 4, height: 36 }}
			_testID="Gallery.theme"
		/>
	);
}
