/*
 * Holds the building blocks for showing warnings step by step: one warning on its own, a list of
 * notes with one shared consent, and a wrapper that slides its content in. None of them keeps the
 * current step or the consent, which come in as props, while presses go back through `onToggle`.
 */
import type { ReactNode } from 'react';
import { Animated, Easing, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { RadioButton } from '@/ui/forms/RadioButton';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { useAnimatedNumber } from '@/ui/motion/useAnimatedNumber';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { HiddenCityNote } from '../../model/hiddenCity';
import { Disclaimer, NoteRow } from './NoteRow';

/** A single warning that fills the screen. */
export function Content({ warning }: { warning: HiddenCityNote }) {
	const styles = getStyles(useTheme());
	// Dividing by the font scale measures how much text fits: 800 points at a scale of 1.25 count
	// as 640, which is below 740, so the disc is 70 wide and its picture 35. At a scale of 1 they
	// are 140 and 70.
	const { height, fontScale } = useWindowDimensions();
	// On low screens or with large text, the picture is smaller to leave room for the text.
	const disc = height / fontScale < 740 ? 70 : 140;
	return (
		<View style={styles.content}>
			<Text accessibilityRole="header" style={styles.title}>
				{warning.title}
			</Text>
			<View style={[styles.disc, { height: disc, width: disc }]}>
				<Picture
					size={disc / 2}
					source={Images.flightsBook.hiddenCityNew[warning.picture]}
					tint={usePictureTint()}
				/>
			</View>
			<Text style={styles.description}>{warning.description}</Text>
		</View>
	);
}

interface NotesProps {
	notes: readonly HiddenCityNote[];
	isAccepted: boolean;
	onToggle: () => void;
}

/** The notes, which are accepted together. */
export function ContentList({ notes, isAccepted, onToggle }: NotesProps) {
	const styles = getStyles(useTheme());
	// Read once, outside `map`: a hook called for each note would run a varying number of times,
	// which React forbids.
	const tint = usePictureTint();
	return (
		<View style={styles.list}>
			{notes.map((note) => (
				<View key={note.picture} style={[styles.box, styles.note]}>
					<NoteRow note={note} pictures={Images.flightsBook.hiddenCityNew} tint={tint} />
				</View>
			))}
			<Disclaimer />
			<RadioButton
				boldLabel
				isSelected={isAccepted}
				label={LocalizedStrings.flights.booking.hiddenCityCheckboxes.masterCheckbox}
				name="notes"
				onPress={onToggle}
				style={[styles.box, isAccepted && styles.accepted]}
			/>
		</View>
	);
}

/** The drawings are made for light backgrounds. */
const usePictureTint = () => (useTheme() === 'dark' ? Colors.skyBlue : undefined);

interface SlideProps {
	/** 1: from the right; -1: from the left; 0: no animation. */
	from: number;
	children: ReactNode;
}

/** Slides its content in from the edge of the screen when it is first rendered. */
export function SlideIn({ from, children }: SlideProps) {
	const { width } = useWindowDimensions();
	// The start is a full screen width away: on a screen 390 wide, 1 gives 390, -1 gives -390, and
	// 0 gives 0, which leaves no distance to travel.
	const translateX = useAnimatedNumber(0, {
		from: from * width,
		duration: 300,
		easing: Easing.out(Easing.cubic),
	});
	return <Animated.View style={{ transform: [{ translateX }] }}>{children}</Animated.View>;
}

/**
 * The radius of 70 is half the larger disc and more than half the smaller one, so both come out as
 * circles. `accepted` holds just a border colour and must follow `box` in the style array to
 * replace the colour there.
 */
const getStyles = themedStyle(Roles, ({ text, mutedText, note, line, action }) =>
	StyleSheet.create({
		content: { alignItems: 'center', gap: Space.l },
		title: { ...Typography.title, color: text, textAlign: 'center' },
		disc: {
			alignItems: 'center',
			backgroundColor: note,
			borderRadius: 70,
			justifyContent: 'center',
		},
		description: {
			...Typography.heading,
			color: mutedText,
			fontFamily: Fonts.light,
			lineHeight: 24,
			textAlign: 'center',
		},
		list: { gap: Space.m },
		box: { borderColor: line, borderRadius: Radius.large, borderWidth: 1 },
		note: { padding: Space.m },
		accepted: { borderColor: action },
	}),
);
