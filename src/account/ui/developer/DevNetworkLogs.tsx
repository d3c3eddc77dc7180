import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { type LoggedRequest, requestLog } from '@/platform/network/requestLog';
import { Images } from '@/ui/images/Images';
import { NoResultsScreen } from '@/ui/screen/NoResultsScreen';
import { StyleHelper } from '@/ui/theme/Style';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { CodeText } from './DeveloperSection';

/** The requests since logging was enabled, latest first. */
export function DevNetworkLogs() {
	const styles = getStyles(useTheme());
	const requests = useStore(requestLog, (log) => log.requests);
	return (
		<FlatList
			contentContainerStyle={styles.list}
			data={requests}
			keyExtractor={({ id }) => String(id)}
			ListEmptyComponent={
				<NoResultsScreen
					image={Images.shared.noResults}
					message="Nothing has been recorded."
					style={styles.empty}
				/>
			}
			renderItem={({ item }) => <RequestRow request={item} />}
			style={[StyleHelper.flex1, styles.screen]}
		/>
	);
}

function RequestRow({ request }: { request: LoggedRequest }) {
	const styles = getStyles(useTheme());
	const [isOpen, setOpen] = useState(false);
	const { method, address, status, error, time, duration } = request;
	const hasFailed = error !== undefined || (status !== undefined && status >= 400);
	return (
		<View style={styles.row}>
			<Pressable
				accessibilityRole="button"
				aria-expanded={isOpen}
				onPress={() => setOpen(!isOpen)}
				style={({ pressed }) => [styles.summary, pressed && styles.pressed]}
			>
				<Text style={[styles.status, hasFailed && styles.failed]}>
					{status ?? (error ? '✕' : '…')}
				</Text>
				<View style={StyleHelper.flex1}>
					<Text numberOfLines={1} style={styles.address}>
						{`${method} ${address.replace(/^\w+:\/\/[^/]+/, '')}`}
					</Text>
					<Text style={styles.facts}>
						{[new Date(time).toLocaleTimeString(), duration !== undefined && `${duration} ms`]
							.filter(Boolean)
							.join(' · ')}
					</Text>
				</View>
			</Pressable>
			{isOpen && <CodeText code={detailsOf(request)} style={styles.details} />}
		</View>
	);
}

const detailsOf = ({ address, query, fields, headers, error, reply }: LoggedRequest) =>
	[
		address,
		...Object.entries({ query, fields, headers })
			.filter(([, facts]) => Object.keys(facts).length > 0)
			.map(([name, facts]) => `${name}: ${JSON.stringify(facts, null, 2)}`),
		error,
		reply,
	]
		.filter(Boolean)
		.join('\n\n');

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.surface },
		list: { flexGrow: 1 },
		empty: { flex: 1, minHeight: 0 },
		row: { borderBottomColor: colors.line, borderBottomWidth: 1 },
		summary: {
			alignItems: 'center',
			flexDirection: 'row',
			gap: Space.m,
			minHeight: 52,
			paddingHorizontal: Space.l,
			paddingVertical: Space.s,
		},
		pressed: { backgroundColor: colors.pressed },
		status: { ...Typography.body, color: colors.success, width: 32 },
		failed: { color: colors.danger },
		address: { ...Typography.body, color: colors.text },
		facts: { ...Typography.label, color: colors.mutedText },
		details: { backgroundColor: colors.page, padding: Space.l },
	}),
);
