import { createContext, type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { AdjustedKeyboardAvoidingView } from '@/ui/keyboard/AdjustedKeyboardAvoidingView';
import { defaultContainerHorizontalPadding } from '@/ui/theme/Style';
import { Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	children: ReactNode;
	/** What is booked, where `hasTripBeside` says that there is room for it. */
	trip?: ReactNode;
	/** Takes the place of everything while the checkout books. What was typed below stays. */
	cover?: ReactNode;
}

/** Brings a step into view that begins at this height of the column, unless it is there already. */
export const ShowStepContext = createContext((_top: number) => {});

/** Whether checkouts have a second column. */
export const hasTripBeside = () => DeviceProfile.isPad && DeviceProfile.isAndroid;

/** The screen of a checkout: its steps in a column that keeps clear of the keyboard. */
export function CheckoutFrame({ children, trip, cover }: Props) {
	const styles = getStyles(useTheme());
	const window = useWindowDimensions();
	const hasTwoColumns = trip !== undefined && hasTripBeside();
	const column = useRef<ScrollView>(null);
	const position = useRef(0);
	const showStep = (top: number) => {
		const y = Math.max(0, top - Space.m);
		if (y < position.current) column.current?.scrollTo({ y, animated: true });
	};
	return (
		<AdjustedKeyboardAvoidingView style={styles.screen}>
			<View aria-hidden={Boolean(cover)} style={[styles.columns, !!cover && styles.outOfReach]}>
				<ScrollView
					contentContainerStyle={[
						styles.content,
						!hasTwoColumns && {
							paddingHorizontal: defaultContainerHorizontalPadding(Space.m, 0, window),
						},
					]}
					keyboardShouldPersistTaps="handled"
					onScroll={({ nativeEvent }) => {
						position.current = nativeEvent.contentOffset.y;
					}}
					ref={column}
					scrollEventThrottle={16}
					style={{ flex: window.width > window.height ? 2 : 1 }}
				>
					<ShowStepContext value={showStep}>{children}</ShowStepContext>
				</ScrollView>
				{hasTwoColumns && (
					<ScrollView contentContainerStyle={styles.content} style={styles.trip}>
						{trip}
					</ScrollView>
				)}
			</View>
			{cover}
		</AdjustedKeyboardAvoidingView>
	);
}

const unseen = { visibility: 'hidden' };

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.page, flex: 1 },
		columns: { flex: 1, flexDirection: 'row' },
		/** The Tab key of browsers finds what lies beneath. */
		outOfReach: { ...unseen },
		content: { padding: Space.m },
		trip: { flex: 1 },
	}),
);
