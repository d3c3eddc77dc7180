import type { RouteProp } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { useSwitch } from '@/contexts/useSwitch';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { ProgressBar } from '@/ui/screen/ProgressBar';
import { useSidePadding } from '@/ui/screen/useSidePadding';
import { StyleHelper } from '@/ui/theme/Style';
import { Roles, Space, Typography, useTheme } from '@/ui/theme/theme';
import { getProductionKey, getStagingKey } from '../../model/developer/deploymentKeys';
import type { AccountRoutes } from '../../routes';
import { CodeText, DeveloperSection, PlainField } from './DeveloperSection';
import { useDeployment } from './useDeployment';

/** Lets testers choose where the app's scripts come from. */
export function DevDeploymentConfig({
	route: { params },
}: {
	route: RouteProp<AccountRoutes, 'DevDeploymentConfig'>;
}) {
	const { surface, text } = Roles[useTheme()];
	const paddingHorizontal = useSidePadding(Space.l, Space.l);
	const hasStaging = useSwitch('isStagingUpdatesEnabled');
	const isAllowed = params?.bypassFeatureFlagCheck === true || hasStaging;
	return (
		<ScrollView
			contentContainerStyle={{ padding: Space.l, paddingHorizontal }}
			keyboardShouldPersistTaps="handled"
			style={[StyleHelper.flex1, { backgroundColor: surface }]}
		>
			{isAllowed ? (
				<DeploymentSwitch offeredKey={params?.id} />
			) : (
				<Text style={[styles.text, { color: text }]}>Please enable staging updates first</Text>
			)}
		</ScrollView>
	);
}

function DeploymentSwitch({ offeredKey }: { offeredKey?: string }) {
	const { line } = Roles[useTheme()];
	const { key, setKey, progress, running, follow } = useDeployment(offeredKey);
	const mark = (deployment: string) => (running?.deploymentKey === deployment ? '✓ ' : '');
	return (
		<>
			<DeveloperSection caption="Script updates deployment id">
				<PlainField onChangeText={setKey} value={key} />
				<Button
					onPress={() => key && follow(key)}
					style={ButtonShape.normal}
					text="Switch & Reset"
				/>
				<Button
					isPrimary={false}
					onPress={() => follow()}
					style={ButtonShape.normal}
					text={`${mark(getProductionKey())}Switch to Production`}
				/>
				<Button
					isPrimary={false}
					onPress={() => follow(getStagingKey())}
					style={ButtonShape.normal}
					text={`${mark(getStagingKey())}Switch to Staging`}
				/>
			</DeveloperSection>
			{progress !== undefined && (
				<DeveloperSection caption={`Update progress: ${Math.round(progress * 100)}%`}>
					<ProgressBar progress={progress} trackStyle={{ backgroundColor: line }} />
				</DeveloperSection>
			)}
			{running && (
				<DeveloperSection caption="Running version">
					<CodeText code={`${running.deploymentKey}\n\n${running.label}: ${running.description}`} />
				</DeveloperSection>
			)}
		</>
	);
}

const styles = StyleSheet.create({ text: Typography.body });
