/*
 * Shows the title, the subtitle and a picture that folds away when `isFolded` is set. A single
 * animated number from 0 (open) to 1 (folded) drives the height, margin and opacity together, so
 * they can't drift apart.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';

/**
 * Size of the picture and also the height of its box when open, so nothing is cut off at fold 0.
 */
const pictureHeight = 160;

/** Says what the airport is for. The picture makes room for the keyboard. */
export function HomeAirportHeader({ isFolded }: { isFolded: boolean }) {
	const styles = getStyles(useTheme());
	// The lazy initializer creates the value once, and it lives as long as the header. A new one
	// on each render would lose the progress of the animation.
	const [fold] = useState(() => new Animated.Value(0));
	useEffect(() => {
		const move = Animated.timing(fold, {
			toValue: isFolded ? 1 : 0,
			duration: 200,
			easing: Easing.linear,
			// Heights can't be animated on the UI layer.
			useNativeDriver: false,
		});
		move.start();
		// Stops a running fold before the next one starts or the header goes away. The next one
		// continues from the height reached so far.
		return () => move.stop();
	}, [fold, isFolded]);
	// Maps the fold to a length that ends at 0. At a fold of 0.25, the height is 120 of 160, the
	// margin 36 of 48 and the opacity 0.75.
	const shrinkFrom = (size: number) =>
		fold.interpolate({ inputRange: [0, 1], outputRange: [size, 0] });

	return (
		<View style={styles.header}>
			<Text accessibilityRole="header" style={styles.title}>
				{LocalizedStrings.homeAirport.title}
			</Text>
			<Text style={styles.subtitle}>{LocalizedStrings.homeAirport.subtitle}</Text>
			<Animated.View
				style={[
					styles.picture,
					{ height: shrinkFrom(pictureHeight), marginTop: shrinkFrom(48), opacity: shrinkFrom(1) },
				]}
			>
				<Picture size={pictureHeight} source={Images.shared.house} />
			</Animated.View>
		</View>
	);
}

const palette = {
	light: { title: Colors.marine, subtitle: Colors.battleshipGrey },
	dark: { title: DarkColors.marine, subtitle: DarkColors.battleshipGrey },
};

const getStyles = themedStyle(palette, ({ title, subtitle }) =>
	StyleSheet.create({
		header: { alignItems: 'center', marginBottom: 16, paddingHorizontal: 40 },
		title: {
			color: title,
			fontFamily: Fonts.bold,
			fontSize: 24,
			lineHeight: 30,
			textAlign: 'center',
		},
		subtitle: {
			color: subtitle,
			fontFamily: Fonts.medium,
			fontSize: 15,
			lineHeight: 22,
			marginTop: 12,
			textAlign: 'center',
		},
		picture: { overflow: 'hidden' },
	}),
);
