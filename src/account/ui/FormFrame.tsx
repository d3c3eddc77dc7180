import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { AdjustedKeyboardAvoidingView } from '@/ui/keyboard/AdjustedKeyboardAvoidingView';
import { defaultContainerHorizontalPadding, StyleHelper } from '@/ui/theme/Style';
import { Roles, Space, useTheme } from '@/ui/theme/theme';

interface Props {
	children: ReactNode;
	/** Saves the form. */
	button: ReactNode;
	/** Follows the form, and has nothing to do with the button. */
	more?: ReactNode;
}

/** A screen with a form, which keeps its own distance from the sides. On phones its button is always in reach, on tablets it ends the form. */
export function FormFrame({ children, button, more }: Props) {
	const { plainPage } = Roles[useTheme()];
	const window = useWindowDimensions();
	const column = { paddingHorizontal: defaultContainerHorizontalPadding(0, 0, window) };
	return (
		<SafeAreaView edges={['bottom']} style={[StyleHelper.flex1, { backgroundColor: plainPage }]}>
			<AdjustedKeyboardAvoidingView style={StyleHelper.flex1}>
				<ScrollView
					contentContainerStyle={column}
					keyboardDismissMode="on-drag"
					keyboardShouldPersistTaps="handled"
				>
					{children}
					{DeviceProfile.isPad && <View style={styles.button}>{button}</View>}
					{more}
				</ScrollView>
				{!DeviceProfile.isPad && <View style={styles.button}>{button}</View>}
			</AdjustedKeyboardAvoidingView>
		</SafeAreaView>
	);
}

interface ShortFormProps {
	/** They share the screen's height: one that grows moves the button to its end. */
	children: ReactNode;
	/** Lies over the form while something happens. */
	cover?: ReactNode;
}

/** A screen with a form that needs no scrolling. */
export function ShortForm({ children, cover }: ShortFormProps) {
	const { plainPage } = Roles[useTheme()];
	return (
		<SafeAreaView edges={['bottom']} style={[StyleHelper.flex1, { backgroundColor: plainPage }]}>
			<AdjustedKeyboardAvoidingView style={styles.short}>{children}</AdjustedKeyboardAvoidingView>
			{cover}
		</SafeAreaView>
	);
}

const styles = StyleSheet.create({
	short: { alignSelf: 'center', flex: 1, maxWidth: 600, padding: Space.l, width: '100%' },
	button: { paddingHorizontal: Space.l, paddingVertical: Space.m },
});
