/*
 * Shows the number of videos, the views and the credit of a creator in three tiles. Values are
 * formatted before they reach a tile, which gets a finished text or undefined. The caption of the
 * credit depends on whether it is locked, and a phrase in it is then highlighted.
 */
import { StyleSheet, View } from 'react-native';
import { creditText, type SponsoredProgramResponse } from '@/core/user/SponsoredProgram';
import { Localization } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { FittedText } from '@/ui/text/FittedText';
import { Highlighter } from '@/ui/text/Highlighter';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

const { summary: texts } = LocalizedStrings.profile.tiktok;
/**
 * Used twice: it is inserted into the locked caption, and then searched for there to make it bold.
 * Both must use the same text, or nothing would be highlighted.
 */
const condition = texts.currentTarvolinCreditLockedCondition;

interface Props {
	summary: SponsoredProgramResponse['summary'];
	/** Whether the credit is withheld until the account is verified. */
	isLocked: boolean;
}

export function SummaryTiles({ summary: { posts, views, credits }, isLocked }: Props) {
	// Each value is compared with undefined rather than tested for truth, so that a real 0 is
	// shown as a number and not as missing.
	return (
		<View style={styles.tiles}>
			<Tile
				caption={texts.qualifyingVideos}
				image={Images.tiktok.logo}
				number={posts === undefined ? undefined : String(posts)}
			/>
			<Tile
				caption={texts.totalLifetimeViews}
				image={Images.tiktok.graph}
				number={views === undefined ? undefined : Localization.numberToDelimited(views)}
			/>
			<Tile
				caption={
					isLocked ? texts.currentTarvolinCreditLocked(condition) : texts.currentTarvolinCredit
				}
				color={Colors.low_green}
				image={Images.tiktok.plane}
				number={credits === undefined ? undefined : creditText(credits)}
			/>
		</View>
	);
}

interface TileProps {
	image: PictureSource;
	/** Undefined while loading. */
	number: string | undefined;
	/**
	 * May contain the phrase in `condition`; other captions are shown without highlighting.
	 */
	caption: string;
	/**
	 * Replaces the theme's text color for the number, and is the same in light and dark mode.
	 */
	color?: string;
}

/**
 * The dash replaces undefined alone; an empty text would be shown as it is.
 */
function Tile({ image, number = '-', caption, color }: TileProps) {
	const tile = getStyles(useTheme());
	return (
		<View style={tile.card}>
			<Picture size={40} source={image} />
			<View style={tile.texts}>
				<FittedText style={[tile.number, { color: color ?? tile.number.color }]}>
					{number}
				</FittedText>
				<Highlighter
					highlightStyle={tile.bold}
					searchWords={[condition]}
					style={tile.caption}
					textToHighlight={caption}
				/>
			</View>
		</View>
	);
}

/**
 * Needs no colors, so it stays outside the themed styles and `SummaryTiles` doesn't have to read
 * the theme.
 */
const styles = StyleSheet.create({ tiles: { gap: Space.m } });

/**
 * `texts` takes the width left beside the picture, which gives the number a limit to fit into and
 * lets the caption wrap.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		card: {
			alignItems: 'center',
			backgroundColor: colors.surface,
			borderRadius: Radius.large,
			boxShadow: '0 1px 6px rgba(20, 40, 70, 0.12)',
			flexDirection: 'row',
			gap: Space.l,
			padding: Space.l,
		},
		texts: { flex: 1, gap: 2 },
		number: { color: colors.text, fontFamily: Fonts.bold, fontSize: 28, lineHeight: 34 },
		caption: { ...Typography.body2, color: colors.mutedText },
		bold: { fontFamily: Fonts.bold },
	}),
);
