import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { keyboard } from '@/platform/screen/keyboard';
import { AdjustedKeyboardAvoidingView } from '@/ui/keyboard/AdjustedKeyboardAvoidingView';
import { useBottomInset } from '@/ui/screen/useBottomInset';
import { useSidePadding } from '@/ui/screen/useSidePadding';
import { StyleHelper } from '@/ui/theme/Style';
import { Roles, Space, useTheme } from '@/ui/theme/theme';

interface Props {
	children: ReactNode;
	/** The button that saves the form. */
	button: ReactNode;
	/** Content below the form that the button doesn't affect. */
	more?: ReactNode;
}

/**
 * A scrolling screen with a form, which sets its own horizontal padding. The button stays visible
 * on phones and follows the form on tablets.
 */
export function FormFrame({ children, button, more }: Props) {
	const { plainPage } = Roles[useTheme()];
	const column = { paddingHorizontal: useSidePadding() };
	return (
		<View
			style={[StyleHelper.flex1, { backgroundColor: plainPage, paddingBottom: useBottomInset() }]}
		>
			<AdjustedKeyboardAvoidingView style={StyleHelper.flex1}>
				<ScrollView
					contentContainerStyle={column}
					keyboardDismissMode={keyboard.dismissMode}
					keyboardShouldPersistTaps="handled"
				>
					{children}
					{DeviceProfile.isPad && <View style={styles.button}>{button}</View>}
					{more}
				</ScrollView>
				{!DeviceProfile.isPad && <View style={styles.button}>{button}</View>}
			</AdjustedKeyboardAvoidingView>
		</View>
	);
}

interface ShortFormProps {
	/**
	 * The form fills the height of the screen: a child that grows pushes the button to the bottom.
	 */
	children: ReactNode;
	/** Covers the form, for example while it is being sent. */
	cover?: ReactNode;
}

/** A screen with a form that fits without scrolling. */
export function ShortForm({ children, cover }: ShortFormProps) {
	const { plainPage } = Roles[useTheme()];
	return (
		<View
			style={[StyleHelper.flex1, { backgroundColor: plainPage, paddingBottom: useBottomInset() }]}
		>
			<AdjustedKeyboardAvoidingView style={StyleHelper.flex1}>
				<View style={styles.short}>{children}</View>
			</AdjustedKeyboardAvoidingView>
			{cover}
		</View>
	);
}

const styles = StyleSheet.create({
	short: { alignSelf: 'center', flex: 1, maxWidth: 600, padding: Space.l, width: '100%' },
	button: { paddingHorizontal: Space.l, paddingVertical: Space.m },
});
