/*
 * Provides three parts of the gallery: theme colours with type styles, button variants, and
 * pictures. Colours, type and pictures are read from their tables at render time, so new entries
 * show up by themselves, whereas the buttons are written out one by one. The picture groups may be
 * nested and are flattened into a list first.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Button, ButtonShape } from '../buttons/Button';
import { TextButton } from '../buttons/TextButton';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import type { PictureSource } from '../images/PictureSource';
import { Spinner } from '../screen/Spinner';
import { Colors } from '../theme/Colors';
import { Radius, Roles, Typography, useTheme } from '../theme/theme';
import { Sample, Section } from './Section';

export function RolesAndType() {
	// Only the roles of the current theme are shown. Its `line` colour frames the swatches, so
	// that one in the colour of the page can still be seen.
	const colors = Roles[useTheme()];
	return (
		<>
			<Section title="Colours">
				{Object.entries(colors).map(([role, color]) => (
					<Sample key={role} title={role}>
						<View style={[styles.swatch, { backgroundColor: color, borderColor: colors.line }]} />
					</Sample>
				))}
			</Section>
			<Section title="Type">
				{Object.entries(Typography).map(([name, type]) => (
					<Text key={name} style={[type, { color: colors.text }]}>
						{`${name}: 2 stops, $1,249`}
					</Text>
				))}
			</Section>
		</>
	);
}

/**
 * Heights and corners come from `ButtonShape`; the other props make the variants.
 */
export const Buttons = () => (
	<Section title="Buttons">
		<Sample title="Big">
			<Button style={ButtonShape.big} text="Search Flights" />
		</Sample>
		<Sample title="Normal">
			<Button style={ButtonShape.normal} text="Continue" />
		</Sample>
		<Sample title="Secondary">
			<Button isPrimary={false} style={ButtonShape.normal} text="Not Now" />
		</Sample>
		<Sample title="Disabled">
			<Button disabled style={ButtonShape.normal} text="Continue" />
		</Sample>
		<Sample title="Busy">
			<Button disabled style={ButtonShape.normal}>
				<Spinner color={Colors.white} size={36} />
			</Button>
		</Sample>
		<Sample title="Without ground">
			<Button hasTransparentBackground style={ButtonShape.normal} text="Show More" />
		</Sample>
		<Sample title="Link">
			<TextButton title="Forgot password?" />
		</Sample>
	</Section>
);

/** All entries of `Images`, by group. */
export const Pictures = () =>
	Object.entries(Images).map(([group, entries]) => (
		<Section key={group} title={`Pictures: ${group}`}>
			{listPictures(entries).map(([name, source]) => (
				<Sample key={name} title={name}>
					<Picture source={source} style={[styles.picture, isWhite(source) && styles.darkGround]} />
				</Sample>
			))}
		</Section>
	));

/**
 * Recursive, because a group can contain further groups to any depth.
 */
type Entry = PictureSource | (() => PictureSource) | { [name: string]: Entry };

/** The pictures of a group with their paths. */
function listPictures(entry: Entry, path = ''): [string, PictureSource][] {
	// Functions must go first: `isPicture` doesn't accept them, and their picture exists only
	// after the call.
	if (typeof entry === 'function') return [[path, entry()]];
	if (isPicture(entry)) return [[path, entry]];
	// Names are joined with dots on the way down, so `{ a: { b: picture } }` gives `a.b`. The
	// empty path at the start adds no leading dot.
	return Object.entries(entry).flatMap(([name, inner]) =>
		listPictures(inner, path ? `${path}.${name}` : name),
	);
}

/**
 * Tells a picture from a group by its properties, so no group may have an entry called `shape` or
 * `file`.
 */
const isPicture = (entry: PictureSource | { [name: string]: Entry }): entry is PictureSource =>
	'shape' in entry || 'file' in entry;

/**
 * Not every source has a `color`, hence the check before reading it. White pictures get a dark
 * ground to be visible.
 */
const isWhite = (source: PictureSource) => 'color' in source && source.color === Colors.white;

const styles = StyleSheet.create({
	swatch: { borderRadius: Radius.medium, borderWidth: 1, height: 40 },
	picture: { maxHeight: 92, maxWidth: 140 },
	darkGround: { backgroundColor: Colors.lightNavyTwo },
});
