import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { available_translations } from '@/l10n/availableTranslations';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { updateLanguage } from '@/l10n/language';
import { useAppNavigation } from '@/navigation/navigation';
import { requestLog } from '@/platform/network/requestLog';
import { scriptUpdates } from '@/platform/services/scriptUpdates';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { StyleHelper } from '@/ui/theme/Style';
import { Roles, Space, Typography, useTheme } from '@/ui/theme/theme';
import { ButtonRow, DeveloperSection, PlainField } from './DeveloperSection';
import { ServerAddress } from './ServerAddress';

interface Props {
	resetConfig: () => void;
	clearStorage: () => void;
}

const half = [ButtonShape.normal, StyleHelper.flex1];

/** The settings above the list of switches. */
export function SettingHeader({ resetConfig, clearStorage }: Props) {
	const { mutedText } = Roles[useTheme()];
	const navigation = useAppNavigation();
	const isLogging = useStore(requestLog, ({ isOn }) => isOn);
	return (
		<View style={styles.header}>
			<ServerAddress />
			<Language />
			<DeveloperSection caption="Network logging">
				<ButtonRow>
					<Button
						disabled={isLogging}
						onPress={() => requestLog.setState({ isOn: true })}
						style={half}
						text="Enable logging"
					/>
					<Button
						isPrimary={false}
						onPress={() => navigation.navigate('DevNetworkLogs')}
						style={half}
						text="Show logs"
					/>
				</ButtonRow>
			</DeveloperSection>
			<DeveloperSection caption="Other">
				<Button
					isPrimary={false}
					onPress={() =>
						navigation.navigate('DevDeploymentConfig', { bypassFeatureFlagCheck: true })
					}
					style={ButtonShape.normal}
					text="Change the version of the script updates"
				/>
				<SendLogs />
			</DeveloperSection>
			<DeveloperSection caption="Override settings">
				<Text style={[styles.note, { color: mutedText }]}>
					Note that some settings might require app reset to take effect
				</Text>
				<Button
					isPrimary={false}
					onPress={resetConfig}
					style={ButtonShape.normal}
					text="Reset settings to defaults"
				/>
				<Button
					isPrimary={false}
					onPress={clearStorage}
					style={ButtonShape.normal}
					text="Clear all local storage"
				/>
			</DeveloperSection>
		</View>
	);
}

/** Texts are read once at start, so another language needs a restart. */
function Language() {
	const { text } = Roles[useTheme()];
	const [tag, setTag] = useState(() => LocalDataStorage.getLanguage() ?? '');
	const apply = (language: string | undefined) => {
		LocalDataStorage.setLanguage(language ?? null);
		updateLanguage(language);
		scriptUpdates.allowRestarts();
		scriptUpdates.restart('always');
	};
	return (
		<DeveloperSection caption="Change language">
			<Text style={[styles.note, { color: text }]}>
				{Object.keys(available_translations).join(', ')}
			</Text>
			<PlainField
				onChangeText={setTag}
				placeholder={LocalizedStrings.general.language}
				value={tag}
			/>
			<ButtonRow>
				<Button onPress={() => tag && apply(tag)} style={half} text="Save" />
				<Button
					isPrimary={false}
					onPress={() => {
						setTag('');
						apply(undefined);
					}}
					style={half}
					text="Reset"
				/>
			</ButtonRow>
		</DeveloperSection>
	);
}

function SendLogs() {
	const [count, setCount] = useState(() => AnalyticsHelper.logStashForCurrentSession.length);
	const send = async () => {
		await AnalyticsHelper.sendLogsToFirebase();
		setCount(AnalyticsHelper.logStashForCurrentSession.length);
	};
	return (
		<Button
			isPrimary={false}
			onPress={send}
			style={ButtonShape.normal}
			text={`Send logs (${count}) to server`}
		/>
	);
}

const styles = StyleSheet.create({
	header: { padding: Space.l, paddingBottom: 0 },
	note: { ...Typography.label },
});
