import {
	createContext,
	type ReactNode,
	use,
	useEffect,
	useEffectEvent,
	useRef,
	useState,
} from 'react';
import { LayoutAnimation, StyleSheet, Text, View } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { KeyboardDismissWithCallback } from '@/core/device/KeyboardDismissWithCallback';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { ButtonShape } from '@/ui/buttons/Button';
import { TextButton } from '@/ui/buttons/TextButton';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { StepState } from '../../model/steps';
import { FadingButton } from './BookButton';
import { DidOpenStepContext } from './CheckoutFrame';

type Props = {
	/** What tests find the step by. */
	name?: string;
	/** Its place among the steps that apply, from 0. */
	index: number;
	/** A text, or a title that is drawn as it is. */
	title: ReactNode;
	displayState: StepState;
	showsContinue: boolean;
	canContinue: boolean;
	onChange: (index: number) => void;
	onContinue: () => void;
	children: ReactNode;
};

const { addonsHeaderTitle, button } = LocalizedStrings.flights.booking;

/** Whether a form is on show. Those of steps that are closed go on working unseen. */
export const IsStepOpenContext = createContext(true);

/** A numbered step of a checkout. Its form keeps what was typed, also while nothing of it is seen. */
export function CollapseSection({
	name,
	index,
	title,
	displayState,
	showsContinue,
	canContinue,
	onChange,
	onContinue,
	children,
}: Props) {
	const styles = getStyles(useTheme());
	const change = useAfterKeyboard(() => onChange(index));
	const goOn = useAfterKeyboard(() => {
		if (canContinue) onContinue();
	});
	const isActive = displayState === 'active';
	const isSummary = displayState === 'summary';
	const isIncomplete = displayState === 'incomplete';
	const isHidden = displayState === 'hidden';
	const didOpen = use(DidOpenStepContext);
	const wasActive = useRef(isActive);
	return (
		<View
			aria-hidden={isHidden}
			// The step before it has closed by then, and may have been long.
			onLayout={({ nativeEvent }) => {
				if (isActive && !wasActive.current) didOpen(nativeEvent.layout.y);
				wasActive.current = isActive;
			}}
			style={[
				isHidden ? styles.unseen : styles.step,
				displayState === 'inactive' && styles.inactive,
			]}
			testID={name}
		>
			<View style={styles.box}>
				<View style={styles.header}>
					<View
						style={[
							styles.badge,
							!isSummary && styles.numberBadge,
							isIncomplete && styles.incompleteBadge,
						]}
					>
						{isSummary ? (
							<Picture size={BADGE} source={Images.flightsBook.checkmarkOk} />
						) : (
							<Text style={styles.number}>{index + 1}</Text>
						)}
					</View>
					<View style={styles.title}>
						{typeof title === 'string' ? <StepTitle>{title}</StepTitle> : title}
					</View>
					{(isSummary || isIncomplete) && <TextButton onPress={change} title={button.change} />}
				</View>
				<View
					aria-hidden={!isActive && !isSummary}
					style={isActive ? styles.form : isSummary ? styles.summary : styles.unseen}
				>
					<IsStepOpenContext value={isActive}>{children}</IsStepOpenContext>
				</View>
			</View>
			{isActive && showsContinue && (
				<FadingButton
					disabled={!canContinue}
					onPress={goOn}
					style={[ButtonShape.normal, styles.continue]}
					text={button.continue}
				/>
			)}
		</View>
	);
}

const StepTitle = ({ children }: { children: string }) => (
	<Text accessibilityRole="header" style={getStyles(useTheme()).titleText}>
		{children}
	</Text>
);

/** The title of the step that offers trip protection. */
export const TripProtectionHeader = () => <StepTitle>{addonsHeaderTitle}</StepTitle>;

/**
 * A field may take over what was typed only when it loses the focus. So the keyboard goes first, and what
 * the forms report then is known when the action runs.
 */
function useAfterKeyboard(action: () => void) {
	const [isDue, setDue] = useState(false);
	const run = useEffectEvent(() => {
		setDue(false);
		if (DeviceProfile.isIOS) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
		action();
	});
	useEffect(() => {
		if (isDue) run();
	}, [isDue]);
	return () => KeyboardDismissWithCallback(() => setDue(true));
}

const BADGE = 24;

/** Without height phones show and read nothing. Browsers would still let the Tab key in. */
const outOfReach = { visibility: 'hidden' };

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		step: { marginBottom: Space.m },
		inactive: { opacity: 0.6 },
		unseen: { height: 0, opacity: 0, overflow: 'hidden', ...outOfReach },
		box: { backgroundColor: colors.surface, borderRadius: Radius.large, padding: Space.m },
		header: { alignItems: 'center', flexDirection: 'row', gap: Space.s, minHeight: BADGE },
		badge: { alignItems: 'center', height: BADGE, justifyContent: 'center', width: BADGE },
		numberBadge: { backgroundColor: colors.action, borderRadius: BADGE / 2 },
		incompleteBadge: { backgroundColor: colors.danger },
		number: { ...Typography.caption, color: colors.textOnColor },
		title: { flex: 1 },
		titleText: { ...Typography.body, color: colors.text, fontFamily: Fonts.bold },
		form: { marginTop: Space.m },
		summary: { marginLeft: BADGE + Space.s, marginTop: Space.xs, minHeight: 15 },
		continue: { marginTop: Space.m },
	}),
);
