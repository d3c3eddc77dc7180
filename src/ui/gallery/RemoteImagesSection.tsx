/*
 * Shows what stands in for a remote picture that can't be loaded, with the same missing path given
 * three times: once with a default picture, once with a text and once with neither.
 */
import { StyleSheet, View } from 'react-native';
import { Images } from '../images/Images';
import { RemoteImage } from '../remoteImages/RemoteImage';
import { Colors } from '../theme/Colors';
import { Sample, Section } from './Section';

const missing = '/no-such-picture.jpg';

export function RemoteImagesSection() {
	return (
		<Section title="Remote pictures">
			<Sample name="Missing: the default picture, the text, nothing">
				<View style={styles.row}>
					<RemoteImage
						url={missing}
						defaultImage={Images.hotels.roomPlaceholder}
						width={100}
						height={100}
						style={styles.photo}
					/>
					<RemoteImage
						url={missing}
						placeholderImageText="Paris"
						width={100}
						height={100}
						style={styles.photo}
					/>
					<RemoteImage url={missing} width={60} height={100} style={styles.photo} />
				</View>
			</Sample>
		</Section>
	);
}

/**
 * The row doesn't wrap, so it needs 100 + 100 + 60 + 2 × 12 = 284 in width.
 */
const styles = StyleSheet.create({
	row: { flexDirection: 'row', gap: 12 },
	photo: { backgroundColor: Colors.paleGrayThree, borderRadius: 8 },
});
