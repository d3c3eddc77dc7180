/*
 * Shows a remote picture, and switches to initials on another background when there is no URL or
 * loading fails. The box gets its size and shape from the caller and clips the picture to it.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { RemoteImage } from '@/ui/remoteImages/RemoteImage';
import { Fonts, Roles, themedStyle, useTheme } from '@/ui/theme/theme';
import { initialsOf } from '../../model/stories/StoryGroup';

interface Props {
	url: string;
	title: string;
	/** Sets the size and the shape. */
	style: StyleProp<ViewStyle>;
}

/** The picture of a place, or its initials if the picture can't be loaded. */
export function ImageWithInitialsFallback({ url, title, style }: Props) {
	const styles = getStyles(useTheme());
	// An empty URL counts as lost from the start, so no request is made for it.
	const [isLost, setLost] = useState(!url);
	return (
		<View style={[styles.box, isLost && styles.initialsBox, style]}>
			{isLost ? (
				<Text maxFontSizeMultiplier={1} style={styles.initials}>
					{initialsOf(title)}
				</Text>
			) : (
				<RemoteImage
					animated
					forceHeight={false}
					onImageURLFailure={() => setLost(true)}
					showLoading={false}
					style={styles.picture}
					url={url}
				/>
			)}
		</View>
	);
}

/**
 * The caller's style comes last in the array and wins over these. The initials ignore the system's
 * font scale, because the circle around them doesn't grow with it.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		box: {
			alignItems: 'center',
			backgroundColor: colors.unselected,
			justifyContent: 'center',
			overflow: 'hidden',
		},
		initialsBox: { backgroundColor: colors.action },
		initials: { color: colors.textOnColor, fontFamily: Fonts.bold, fontSize: 18 },
		picture: { height: '100%', width: '100%' },
	}),
);
