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
import { focusPart } from '@/platform/screen/screenFocus';
import { ButtonShape } from '@/ui/buttons/Button';
import { TextButton } from '@/ui/buttons/TextButton';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { keptForScreenReaders } from '@/ui/text/keptForScreenReaders';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { StepState } from '../../model/steps';
import { FadingButton } from './BookButton';
import { DidOpenStepContext, outOfReach } from './CheckoutFrame';

type Props = {
	/** The step's test id. */
	name?: string;
	/** The index among the steps that apply. */
	index: number;
	/** A text, or a rendered title. */
	title: ReactNode;
	displayState: StepState;
	showsContinue: boolean;
	canContinue: boolean;
	onChange: (index: number) => void;
	onContinue: () => void;
	children: ReactNode;
};

const { addonsHeaderTitle, button } = LocalizedStrings.flights.booking;

/** Whether the step is open. The forms of closed steps stay mounted. */
export const IsStepOpenContext = createContext(true);

/** A numbered step of a checkout. Its form keeps its state while the step is closed. */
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
	const step = useRef<View>(null);
	return (
		<View
			aria-hidden={isHidden}
			// Only now the previous step has closed, which changes this one's position.
			onLayout={({ nativeEvent }) => {
				if (isActive && !wasActive.current) {
					didOpen(nativeEvent.layout.y);
					focusPart(step.current);
				}
				wasActive.current = isActive;
			}}
			ref={step}
			style={[
				isHidden ? styles.unseen : styles.step,
				displayState === 'inactive' && styles.inactive,
			]}
			testID={name}
		>
			<View style={styles.box}>
				<View style={styles.header}>
					<View
						{...keptForScreenReaders}
						style={[
							styles.badge,
							!isSummary && styles.numberBadge,
							isIncomplete && styles.incompleteBadge,
						]}
					>
						{isSummary ? (
							<Picture size={BADGE} source={Images.flightsBook.checkmarkOk} />
						) : (
							<Text maxFontSizeMultiplier={1.5} style={styles.number}>
								{index + 1}
							</Text>
						)}
					</View>
					<View {...keptForScreenReaders} style={styles.title}>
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

export const TripProtectionHeader = () => <StepTitle>{addonsHeaderTitle}</StepTitle>;

/**
 * Some fields report their text only when they lose the focus. So this closes the keyboard first,
 * and the action runs after those reports.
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

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		step: { marginBottom: Space.m },
		inactive: { opacity: 0.6 },
		// Without height, phones neither show nor read the form.
		unseen: { height: 0, opacity: 0, overflow: 'hidden', ...outOfReach },
		box: { backgroundColor: colors.surface, borderRadius: Radius.large, padding: Space.m },
		header: { alignItems: 'center', flexDirection: 'row', gap: Space.s, minHeight: BADGE },
		badge: { alignItems: 'center', height: BADGE, justifyContent: 'center', width: BADGE },
		numberBadge: { backgroundColor: colors.action, borderRadius: BADGE / 2 },
		incompleteBadge: { backgroundColor: colors.danger },
		number: { ...Typography.caption, color: colors.textOnColor },
		// As high as the row: VoiceOver would read a button that begins above the title first.
		title: { alignSelf: 'stretch', flex: 1, justifyContent: 'center' },
		titleText: { ...Typography.body, color: colors.text, fontFamily: Fonts.bold },
		form: { marginTop: Space.m },
		summary: { marginLeft: BADGE + Space.s, marginTop: Space.xs, minHeight: 15 },
		continue: { marginTop: Space.m },
	}),
);
