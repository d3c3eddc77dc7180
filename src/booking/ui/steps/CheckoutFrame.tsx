import {
	createContext,
	type ReactNode,
	type Ref,
	useEffect,
	useImperativeHandle,
	useRef,
	useState,
} from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { AdjustedKeyboardAvoidingView } from '@/ui/keyboard/AdjustedKeyboardAvoidingView';
import { useBottomInset } from '@/ui/screen/useBottomInset';
import { useHasTabletWidth } from '@/ui/screen/useHasTabletWidth';
import { useSidePadding } from '@/ui/screen/useSidePadding';
import { Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';

export interface CheckoutFrameHandle {
	/** Scrolls back to the top of the open step. */
	showOpenStep: () => void;
}

interface Props {
	ref?: Ref<CheckoutFrameHandle>;
	children: ReactNode;
	/** The booked trip, for the second column if `useHasTripBeside` is true. */
	trip?: ReactNode;
	/** Covers the steps during the booking. They stay mounted and keep what was typed. */
	cover?: ReactNode;
}

/** Each step calls this when it opens, with its position in the column. */
export const DidOpenStepContext = createContext((_top: number) => {});

/** Milliseconds. Taps right after a step has opened were meant for what was there before. */
const TAP_TIME = 500;

/** Points. In a narrower column the trip's words would break. */
const MIN_TRIP_WIDTH = 260;

/** Whether checkouts have a second column. */
export const useHasTripBeside = () => useHasTabletWidth() && DeviceProfile.isAndroid;

/** The layout of a checkout: the steps in a column above the keyboard. */
export function CheckoutFrame({ ref, children, trip, cover }: Props) {
	const styles = getStyles(useTheme());
	const window = useWindowDimensions();
	const paddingHorizontal = useSidePadding(Space.m);
	const paddingBottom = Space.m + useBottomInset();
	const hasTwoColumns = useHasTripBeside() && trip !== undefined;
	const tripShare = window.height < window.width ? 0.33 : 0.5;
	const column = useRef<ScrollView>(null);
	const openStep = useRef(0);
	const [isSettling, setSettling] = useState(false);

	const showOpenStep = () =>
		column.current?.scrollTo({ y: Math.max(0, openStep.current - Space.m), animated: true });
	useImperativeHandle(ref, () => ({ showOpenStep }));
	const didOpenStep = (top: number) => {
		openStep.current = top;
		showOpenStep();
		setSettling(true);
	};
	useEffect(() => {
		if (!isSettling) return;
		const timer = setTimeout(() => setSettling(false), TAP_TIME);
		return () => clearTimeout(timer);
	}, [isSettling]);
	return (
		<AdjustedKeyboardAvoidingView style={styles.screen}>
			<View aria-hidden={Boolean(cover)} style={[styles.columns, !!cover && styles.covered]}>
				<ScrollView
					contentContainerStyle={[
						styles.content,
						{ paddingBottom },
						isSettling && styles.settling,
						!hasTwoColumns && { paddingHorizontal },
					]}
					keyboardShouldPersistTaps="handled"
					ref={column}
					style={styles.steps}
				>
					<DidOpenStepContext value={didOpenStep}>{children}</DidOpenStepContext>
				</ScrollView>
				{hasTwoColumns && (
					<ScrollView
						contentContainerStyle={[styles.content, { paddingBottom }]}
						style={[styles.trip, { flexBasis: Math.max(MIN_TRIP_WIDTH, window.width * tripShare) }]}
					>
						{trip}
					</ScrollView>
				)}
			</View>
			{cover}
		</AdjustedKeyboardAvoidingView>
	);
}

/** Keeps the Tab key of browsers out of hidden content. React Native's types don't know it. */
export const outOfReach = { visibility: 'hidden' };

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.page, flex: 1 },
		columns: { flex: 1, flexDirection: 'row' },
		covered: { ...outOfReach },
		content: { padding: Space.m },
		settling: { pointerEvents: 'none' },
		steps: { flex: 1 },
		// The trip's width is fixed: if it had a `minWidth` instead, phones would squeeze the steps.
		trip: { flexGrow: 0, flexShrink: 0 },
	}),
);
