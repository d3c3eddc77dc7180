/*
 * Draws the part of a hotel's page that describes it. While details load and no description is at
 * hand, a loading screen of fixed height stands in. Otherwise the error with its retry button, the
 * amenity strip and the description are stacked, each only if its data is present. A long
 * description starts cut and has a button that expands it for good.
 */
import { useState } from 'react';
import { LayoutAnimation, StyleSheet, Text, View } from 'react-native';
import { decodeCharacterReferences } from '@/core/text/markup';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { TextButton } from '@/ui/buttons/TextButton';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { HotelDetailsResponse } from '../model/HotelDetails';
import { AmenityStrip } from './Amenities';
import { FailedPart } from './FailedPart';

const texts = LocalizedStrings.hotel;

interface Props {
	/** Undefined until anything is known about the hotel. */
	hotel?: HotelDetailsResponse;
	/** The details are still being loaded. */
	isLoading: boolean;
	error: Error | null;
	onReload: () => void;
}

/** Describes the hotel, or says that the details are loading or couldn't be loaded. */
export function Details({ hotel, isLoading, error, onReload }: Props) {
	const styles = getStyles(useTheme());
	// A description that is already known stays readable during loading, so changing the stay
	// doesn't blank this part.
	if (isLoading && !hotel?.description) {
		return (
			<View style={styles.loading}>
				<LoadingScreen title={texts.loading} />
			</View>
		);
	}
	return (
		<View style={styles.section}>
			{error && <FailedPart error={error} onRetry={onReload} />}
			{hotel && <AmenityStrip codes={hotel.amenity_codes} />}
			{!!hotel?.description && <Description text={hotel.description} />}
		</View>
	);
}

const MAX_LENGTH = 255;

function Description({ text }: { text: string }) {
	const [isExpanded, setExpanded] = useState(false);
	const styles = getStyles(useTheme());
	// The length is that of the text before decoding: 255 characters are shown whole, 256 become
	// the first 255 and an ellipsis.
	const isCut = !isExpanded && text.length > MAX_LENGTH;
	const expand = () => {
		// Must precede the state change, because it animates only the next layout.
		LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
		setExpanded(true);
	};
	return (
		<View style={styles.description}>
			<Text style={styles.text}>
				{decodeCharacterReferences(isCut ? `${text.slice(0, MAX_LENGTH)}…` : text)}
			</Text>
			{isCut && <TextButton onPress={expand} title={texts.readMore} />}
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		loading: { height: 220 },
		section: { backgroundColor: colors.surface, gap: Space.m, minHeight: 100, paddingVertical: 16 },
		description: { alignItems: 'flex-start', gap: Space.xs, paddingHorizontal: Space.l },
		text: { ...Typography.body2, color: colors.text, lineHeight: 21 },
	}),
);
