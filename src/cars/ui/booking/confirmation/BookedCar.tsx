import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Config } from '@/core/config/Config';
import { Constants } from '@/core/constants/Constants';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { TextButton } from '@/ui/buttons/TextButton';
import { Moment } from '@/ui/checkout/Moment';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { defaultContainerHorizontalPadding } from '@/ui/theme/Style';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { CarReview } from '../../../model/booking/CarReview';
import { pointsOf } from '../../../model/booking/conditions';
import {
	getCarLocationAddress,
	isSameLocation,
	type RentalStop,
} from '../../../model/RentalLocation';
import { CancellationNote } from '../../car/CancellationNote';
import { PointList } from '../PointList';
import { CarBlock } from '../trip/CarBlock';
import { CarChargesSummary } from '../trip/CarChargesSummary';

interface Props {
	review: CarReview;
	/** As the traveller knows it. */
	reference: string | number;
	onCancel: () => void;
}

const { cars, flights, hotel } = LocalizedStrings;
const texts = cars.booking.confirmation;

/** Whether the car is booked, which one, for when and for how much. */
export function BookedCar({ review, reference, onCancel }: Props) {
	const styles = getStyles(useTheme());
	const window = useWindowDimensions();
	const { pickup, dropoff, price } = review;
	const points = pointsOf(review.important_information);
	return (
		<ScrollView
			contentContainerStyle={[
				styles.page,
				{ paddingHorizontal: defaultContainerHorizontalPadding(Space.m, 0, window) },
			]}
			style={styles.screen}
		>
			<View style={[styles.card, styles.centred]}>
				<Status onCancel={onCancel} reference={reference} review={review} />
			</View>
			<View style={styles.card}>
				<CarBlock car={review.car} company={review.company} />
				<Places dropoff={dropoff} pickup={pickup} />
				<Cancellation price={price} />
			</View>
			<View style={[styles.card, styles.columns]}>
				<End stop={pickup} title={cars.card.pickup} />
				<End stop={dropoff} title={cars.card.dropoff} />
			</View>
			<View style={styles.card}>
				<CarChargesSummary
					dropoff={dropoff}
					fees={price.fees_breakdown ?? []}
					pickup={pickup}
					price={price}
				/>
				<Text style={styles.currency}>{texts.allPrices}</Text>
			</View>
			<Note text={texts.addOnDescription} title={texts.addOnTitle} />
			{Config.getBooleanValue('isCarsInsuranceEnabled') && (
				<Note text={texts.insuranceDescription} title={texts.insuranceTitle}>
					<Button onPress={openInsurance} style={ButtonShape.normal} text={texts.insuranceCta} />
				</Note>
			)}
			{points.length > 0 && (
				<Note title={texts.importantInformation}>
					<PointList points={points} />
				</Note>
			)}
		</ScrollView>
	);
}

function openInsurance() {
	AnalyticsHelper.addTapButtonEvent('purchase_car_insurance', 'CarsBookConfirmation');
	InAppBrowser.open(Constants.URLS_CARS_INSURANCE);
}

function Status({ review: { status, driver, price }, reference, onCancel }: Props) {
	const styles = getStyles(useTheme());
	const isConfirmed = status === 'CONFIRMED';
	const { reservationSuccess, reservationError } = Images.flightsBook;
	return (
		<>
			<Picture source={isConfirmed ? reservationSuccess : reservationError} />
			<Text accessibilityRole="header" style={styles.status}>
				{isConfirmed ? flights.booking.confirmation.header : cars.booking.cancelled}
			</Text>
			<View style={styles.centred}>
				<Text style={styles.label}>{texts.tripNumber}</Text>
				<Text selectable style={styles.reference}>
					{reference}
				</Text>
			</View>
			{!!driver.first_name && !!driver.last_name && (
				<Text style={styles.text}>
					{`${texts.driverName}${driver.first_name} ${driver.last_name}`}
				</Text>
			)}
			{isConfirmed && price.cancellation_method === 'online' && (
				<TextButton onPress={onCancel} title={hotel.booking.cancelReservation} />
			)}
		</>
	);
}

type PlacesProps = Pick<CarReview, 'pickup' | 'dropoff'>;

function Places({ pickup, dropoff }: PlacesProps) {
	const { card } = cars;
	return isSameLocation(pickup, dropoff) ? (
		<Place stop={pickup} title={card.pickupAndDropoff} />
	) : (
		<>
			<Place stop={pickup} title={card.pickup} />
			<Place stop={dropoff} title={card.dropoff} />
		</>
	);
}

interface StopProps {
	title: string;
	stop: RentalStop;
}

function Place({ title, stop }: StopProps) {
	const styles = getStyles(useTheme());
	return (
		<View>
			<Text style={styles.label}>{title}</Text>
			<Text numberOfLines={1} style={styles.text}>
				{getCarLocationAddress(stop)}
			</Text>
		</View>
	);
}

function Cancellation({ price }: Pick<CarReview, 'price'>) {
	const { allow_cancellation, free_cancellation } = price;
	return (
		(allow_cancellation ?? free_cancellation) && <CancellationNote isFree={free_cancellation} />
	);
}

function End({ title, stop: { date, time } }: StopProps) {
	if (!date || !time) return <Moment title={title} />;
	return (
		<Moment
			date={DateFormatter.carDetailsShortDateFormat(date)}
			time={DateFormatter.carHeaderTimeFormat(date, time)}
			title={title}
		/>
	);
}

interface NoteProps {
	title: string;
	text?: string;
	children?: ReactNode;
}

function Note({ title, text, children }: NoteProps) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.card}>
			<Text accessibilityRole="header" style={styles.heading}>
				{title}
			</Text>
			{!!text && <Text style={styles.text}>{text}</Text>}
			{children}
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.page },
		page: { gap: Space.m, paddingVertical: Space.m },
		card: {
			backgroundColor: colors.surface,
			borderRadius: Radius.large,
			gap: Space.m,
			padding: Space.l,
		},
		centred: { alignItems: 'center' },
		columns: { flexDirection: 'row' },
		status: {
			...Typography.heading,
			color: colors.text,
			textAlign: 'center',
			textTransform: 'capitalize',
		},
		heading: { ...Typography.heading, color: colors.text },
		label: { ...Typography.label, color: colors.mutedText },
		text: { ...Typography.body2, color: colors.text, lineHeight: 20 },
		reference: {
			color: colors.text,
			fontFamily: Fonts.bold,
			fontSize: 28,
			lineHeight: 36,
		},
		currency: { ...Typography.label, color: colors.mutedText, textAlign: 'center' },
	}),
);
