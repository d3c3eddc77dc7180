/*
 * Lists what the airline says about refunds, baggage and support, in rows with an icon, a title
 * and a text. The refund row is shown for each airline, while baggage and support depend on the
 * data. Rows with an onPress act as buttons that log the tap and open a page, the phone or mail.
 * The model functions supply the refund text and the contacts, so the view just arranges them.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { links } from '@/platform/links/links';
import { buttonIf } from '@/ui/buttons/buttonIf';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { airlineSupport, refundPolicy } from '../../model/airlineNotes';
import type { AirlineBookingInfo } from '../../model/FlightBookDetails';

type Props = {
	airline: AirlineBookingInfo;
	/** The number of steps in the checkout. */
	steps: number;
};

const texts = LocalizedStrings.flights.booking.notes;
const pictures = Images.flightsBook.notes;

/** The airline's terms and its support. */
export function Notes({ airline, steps }: Props) {
	// The colours are read directly as well as through the styles, because NotePoint takes the
	// colour of its title as a prop.
	const colors = Roles[useTheme()];
	const styles = getStyles(useTheme());
	// Whether refund is set picks the image, title and colour of the first row together, so a free
	// cancellation is green in each language and a missing one has the plain text colour.
	const { refund, baggage_policy } = airline;
	// The phone comes as a pair, a link to open and a text to show, while the email is an address
	// that gets its mailto: prefix here. Either can be missing, and the block is left out if both
	// are.
	const { phone, email } = airlineSupport(airline);
	return (
		<View style={styles.notes}>
			<Text style={styles.title}>{texts.title(steps)}</Text>
			<NotePoint
				image={refund ? pictures.freeCancel : pictures.nonRefund}
				text={refundPolicy(airline)}
				title={refund ? texts.refundTitle : texts.refundNoneTitle}
				titleColor={refund ? colors.success : colors.text}
			/>
			{!!baggage_policy && (
				<NotePoint
					image={pictures.baggage}
					onPress={() => {
						// Logged before the browser covers the screen. The policy is a web page
						// and opens inside the app, unlike the contacts, which go to other apps.
						AnalyticsHelper.addTapButtonEvent('baggage_policy', 'FlightsBook');
						InAppBrowser.open(baggage_policy);
					}}
					text={texts.baggagePolicyDesc}
					title={texts.baggagePolicyTitle}
					titleColor={colors.accent}
				/>
			)}
			{(phone || email) && (
				<View>
					{phone && (
						<NotePoint
							image={pictures.support}
							onPress={() => contactSupport(phone.link)}
							text={phone.text}
							title={texts.customerSupportTitle}
							titleColor={colors.text}
						/>
					)}
					{email && (
						<Text
							accessibilityRole="link"
							onPress={() => contactSupport(`mailto:${email}`)}
							style={styles.email}
						>
							{email}
						</Text>
					)}
				</View>
			)}
		</View>
	);
}

/** Does nothing on devices without a phone or mail app. */
function contactSupport(link: string) {
	AnalyticsHelper.addTapButtonEvent('contact_support', 'FlightsBook');
	// The empty catch handles the rejected promise, which would otherwise surface as an unhandled
	// rejection.
	links.open(link).catch(() => {});
}

type PointProps = {
	image: PictureSource;
	title: string;
	titleColor: string;
	text: string;
	/** Makes the row a button. */
	onPress?: () => void;
};

/**
 * One row, used for plain information and for links alike. The presence of onPress decides through
 * buttonIf whether it is offered as a button, so a row without an action isn't announced as one.
 */
function NotePoint({ image, title, titleColor, text, onPress }: PointProps) {
	const styles = getStyles(useTheme());
	return (
		<Pressable
			{...buttonIf(!!onPress)}
			onPress={onPress}
			style={({ pressed }) => [styles.point, pressed && styles.pressed]}
		>
			<Picture size={IMAGE} source={image} />
			<View style={styles.texts}>
				<Text style={[styles.pointTitle, { color: titleColor }]}>{title}</Text>
				<Text style={styles.text}>{text}</Text>
			</View>
		</Pressable>
	);
}

/**
 * Used for the picture and for the margin of the email. That address stands outside the row, so 26
 * plus the row's gap moves it to where the texts begin.
 */
const IMAGE = 26;

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		notes: {
			backgroundColor: colors.surface,
			borderRadius: Radius.large,
			gap: Space.m,
			marginBottom: Space.m,
			padding: Space.m,
		},
		title: { ...Typography.heading, color: colors.text },
		point: { alignItems: 'center', flexDirection: 'row', gap: Space.m },
		pressed: { opacity: 0.6 },
		texts: { flex: 1 },
		pointTitle: { ...Typography.body, lineHeight: 20 },
		text: { ...Typography.body2, color: colors.mutedText, lineHeight: 20 },
		email: {
			...Typography.body2,
			color: colors.accent,
			lineHeight: 20,
			marginLeft: IMAGE + Space.m,
			textDecorationLine: 'underline',
		},
	}),
);
