import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Colors, DarkColors } from '../theme/Colors';
import { Fonts, themedStyle, useTheme } from '../theme/theme';
import { ButtonsSection } from './ButtonsSection';
import { ColorsSection } from './ColorsSection';
import { FiltersSection } from './FiltersSection';
import { FormsSection } from './FormsSection';
import { PicturesSection } from './PicturesSection';
import { PopupsSection } from './PopupsSection';
import { PricesSection } from './PricesSection';
import { RemoteImagesSection } from './RemoteImagesSection';
import { ScreensSection } from './ScreensSection';
import { TextSection } from './TextSection';
import { ThemeSwitch } from './ThemeSwitch';

/** Every widget in its states, for those who build with them. Add yours as a section of its own. */
export function Gallery() {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.screen}>
			<View style={styles.header}>
				<Text accessibilityRole="header" style={styles.title}>
					Gallery
				</Text>
				<ThemeSwitch />
			</View>
			<ScrollView contentContainerStyle={styles.sections}>
				<ButtonsSection />
				<TextSection />
				<PricesSection />
				<RemoteImagesSection />
				<PopupsSection />
				<FormsSection />
				<FiltersSection />
				<ScreensSection />
				<PicturesSection />
				<ColorsSection />
			</ScrollView>
		</View>
	);
}

const palette = {
	light: { background: Colors.background, header: Colors.lightNavyTwo },
	dark: { background: DarkColors.background, header: DarkColors.lightNavyTwo },
};

const getStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.background, flex: 1 },
		header: {
			alignItems: 'center',
			backgroundColor: colors.header,
			flexDirection: 'row',
			justifyContent: 'space-between',
			minHeight: 56,
			paddingHorizontal: 20,
		},
		title: { color: Colors.white, fontFamily: Fonts.medium, fontSize: 16 },
		sections: { gap: 32, padding: 20, paddingBottom: 60 },
	}),
);
