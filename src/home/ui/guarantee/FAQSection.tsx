/*
 * Turns pairs of localized strings into a list of questions whose answers unfold on a tap. The
 * section maps the pairs to items and passes each answer as children; an item keeps its own open
 * state, so opening one leaves the others as they are. Native platforms animate through
 * LayoutAnimation and browsers through a CSS transition on the same height.
 */
import { type ReactNode, useState } from 'react';
import { LayoutAnimation, Pressable, StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { TurningChevron } from '@/ui/motion/TurningChevron';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

const { faq } = LocalizedStrings.guarantee;

/**
 * The question text is also the React key below, so no two questions may share a wording.
 */
const questions = [
	[faq.question1, faq.answer1],
	[faq.question2, faq.answer2],
	[faq.question3, faq.answer3],
	[faq.question4, faq.answer4],
	[faq.question5, faq.answer5],
	[faq.question6, faq.answer6],
	[faq.question7, faq.answer7],
	[faq.question8, faq.answer8],
] as const;

/** Questions about the guarantee. A tap shows the answer. */
export function FAQSection() {
	const styles = getStyles(useTheme());
	return (
		<View>
			{questions.map(([question, answer], place) => (
				<View key={question} style={place > 0 && styles.next}>
					<FAQItem question={question}>
						<Text style={styles.answer}>{answer}</Text>
					</FAQItem>
				</View>
			))}
		</View>
	);
}

/**
 * Milliseconds, shared by the native animation and the browser transition, so both keep the same
 * pace.
 */
const duration = 300;

function FAQItem({ question, children }: { question: string; children: ReactNode }) {
	const styles = getStyles(useTheme());
	const [isExpanded, setExpanded] = useState(false);
	// Measured height of the answer. It is 0 until the first onLayout; if the item is opened
	// before that, the frame grows once the measurement arrives.
	const [height, setHeight] = useState(0);
	const toggle = () => {
		// Browsers animate the height with the CSS transition below.
		LayoutAnimation.configureNext(LayoutAnimation.create(duration, 'easeInEaseOut', 'opacity'));
		// configureNext has to come first, because it applies to the layout change that this
		// update causes.
		setExpanded(!isExpanded);
	};
	return (
		<>
			<Pressable
				accessibilityRole="button"
				aria-expanded={isExpanded}
				onPress={toggle}
				style={({ pressed }) => [styles.row, pressed && styles.pressed]}
			>
				<Text style={styles.question}>{question}</Text>
				<TurningChevron isTurned={isExpanded} />
			</Pressable>
			<View aria-hidden={!isExpanded} style={[styles.frame, { height: isExpanded ? height : 0 }]}>
				<View
					onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
					style={styles.content}
				>
					{children}
				</View>
			</View>
		</>
	);
}

/** The transition for browsers. */
const slowly = { transitionDuration: `${duration}ms`, transitionProperty: 'height' };

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		next: { borderTopColor: colors.line, borderTopWidth: 1 },
		row: { alignItems: 'center', flexDirection: 'row', gap: Space.m, paddingVertical: Space.l },
		pressed: { opacity: 0.7 },
		question: { ...Typography.heading, color: colors.text, flex: 1 },
		frame: { overflow: 'hidden', ...slowly },
		/** Positioned absolutely, so that its height is known while it is collapsed. */
		content: { left: 0, position: 'absolute', right: 0, top: 0 },
		answer: {
			...Typography.body2,
			color: colors.mutedText,
			lineHeight: 22,
			paddingBottom: Space.l,
		},
	}),
);
