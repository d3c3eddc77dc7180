/*
 * Puts together the screen of one hotel: photos, description, search form, rooms, reviews,
 * amenities and map in a scroll view, beneath a bar that turns solid as the photos scroll away.
 * The stay comes from the route's params, which drive the query, the form and the rooms alike.
 * Photos and description make do with whatever is known about the hotel, while rooms and
 * everything below them wait for the query's data. The scroll offset and the measured height of
 * the photos link the scroll view to the bar.
 */
import type { RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { hasMaps } from '@/core/maps/hasMaps';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { useNextScreen } from '@/navigation/useNextScreen';
import { Header } from '@/ui/headers/Header';
import { followScroll } from '@/ui/motion/followScroll';
import { ImageURLHelper } from '@/ui/remoteImages/ImageURLHelper';
import { ReviewHelper } from '@/ui/review/ReviewHelper';
import { Column } from '@/ui/screen/Column';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { usePhotosBeneathStatusBar } from '@/ui/screen/usePhotosBeneathStatusBar';
import { Roles, Space, useTheme } from '@/ui/theme/theme';
import { useHotelDetails } from '../data/hotelDetails';
import { reportView } from '../data/reports';
import { sanitizePhotoURLs } from '../model/gallery';
import {
	detailsOfListed,
	fullAddress,
	type HotelDetailsResponse,
	readHotelDetails,
} from '../model/HotelDetails';
import type { HotelDetailsParams, HotelDetailsRoutes } from '../routes';
import { AmenitiesList } from './Amenities';
import { Details } from './Details';
import { HotelDetailsInfo } from './HotelDetailsInfo';
import { MapSnapshot } from './map/MapSnapshot';
import {
	HotelDetailsHeaderAnimated,
	useHeaderFadeMargin,
} from './photos/HotelDetailsHeaderAnimated';
import { HotelRatingOverlay } from './photos/HotelRatingOverlay';
import { PhotoHeader } from './photos/PhotoHeader';
import { Reviews } from './reviews/Reviews';
import { Rooms } from './rooms/Rooms';
import { RoomsSearchForm } from './rooms/RoomsSearchForm';
import { useStayForm } from './rooms/useStayForm';

/** Remounts for another hotel, so that no state of the last one remains. */
export const HotelDetails = ({
	route,
}: {
	route: RouteProp<HotelDetailsRoutes, 'HotelDetails'>;
}) => <OneHotel key={route.params.hotelId} params={route.params} />;

function OneHotel({ params }: { params: HotelDetailsParams }) {
	const { page: backgroundColor } = Roles[useTheme()];
	// The query is pending only with neither data nor a placeholder, and then a loading screen
	// fills the page. A placeholder counts as data, so the content stays up and isLoading marks it
	// as belonging to another request.
	const details = useHotelDetails(params);
	// Refetching the same stay doesn't count as loading: the traveller may be reading.
	const { data, error, isPlaceholderData: isLoading } = details;
	// The initializer makes one value for the life of the screen; a new one on each render would
	// lose the offset.
	const [scrollOffset] = useState(() => new Animated.Value(0));
	// Zero until the photos are laid out. With a height of 300 and a margin of 60 the bar fades
	// over offsets 0 to 240, so it is half solid at 120. The range must increase, hence the
	// minimum of 1 for its end before the layout or with photos lower than the margin.
	const [photosHeight, setPhotosHeight] = useState(0);
	const fadeMargin = useHeaderFadeMargin();
	usePhotosBeneathStatusBar();
	useEffect(() => ReviewHelper.mark('HOTEL_DETAILS'), []);
	useNextScreen('HotelsBook');
	// Runs again whenever the params or the data change, so a hotel can be reported first as
	// listed and then with its details.
	useEffect(() => reportView(params, data), [params, data]);

	// If the details can't be loaded, show those of the previous stay or the list.
	const [known, setKnown] = useState(params.hotel && detailsOfListed(params.hotel));
	// Setting state while rendering makes React render again at once, before the children. The
	// comparison with the known details ends that loop, and placeholders are passed over. If stay
	// A has loaded and stay B fails, data is undefined and A's description remains, but without
	// A's rooms.
	if (data && !isLoading && data !== known) setKnown(data);
	// Still undefined if a link was followed and the request failed; the photos then get a hotel
	// made of the name and id in the params.
	const hotel = data ?? known;
	const { checkin, checkout, rooms, passengers } = params;
	// A new object on each render, so the rooms are keyed by its JSON: equal stays keep the list
	// and its state, while a changed date, room or passenger starts it afresh.
	const stay = { checkin, checkout, rooms, passengers };
	// Shared by the search form and the rooms, which are told to rest while the form is changed.
	const form = useStayForm(stay);
	return (
		<View style={[styles.fill, { backgroundColor }]}>
			{details.isPending ? (
				<LoadingScreen />
			) : (
				<Animated.ScrollView
					bounces={false}
					onScroll={followScroll(scrollOffset)}
					scrollEventThrottle={16}
					showsVerticalScrollIndicator={false}
				>
					<Photos
						hotel={hotel ?? readHotelDetails({ name: params.hotelName }, params.hotelId)}
						onHeight={setPhotosHeight}
					/>
					<Column isSurface>
						<Details
							error={data ? null : error}
							hotel={hotel}
							isLoading={isLoading}
							onReload={details.refetch}
						/>
						<RoomsSearchForm form={form} />
					</Column>
					{data && (
						<>
							<Header title={texts.sectionRooms} />
							<Rooms
								key={JSON.stringify(stay)}
								hotel={data}
								isLoading={isLoading}
								isResting={form.isChanged}
								params={params}
							/>
							<About hotel={data} params={params} />
						</>
					)}
				</Animated.ScrollView>
			)}
			<HotelDetailsHeaderAnimated
				checkin={checkin}
				checkout={checkout}
				hotel={hotel}
				progress={scrollOffset.interpolate({
					inputRange: [0, Math.max(1, photosHeight - fadeMargin)],
					// The bar is solid while there are no photos to see through it.
					outputRange: details.isPending ? [1, 1] : [0, 1],
					extrapolate: 'clamp',
				})}
			/>
		</View>
	);
}

/** The photos with the hotel's name and address below. */
function Photos({
	hotel,
	onHeight,
}: {
	hotel: HotelDetailsResponse;
	onHeight: (height: number) => void;
}) {
	const navigation = useAppNavigation();
	// Header and gallery must get the same id, such as "hotel-7-gallery" for hotel 7. The index
	// and the photos both come from the header's callback, so the index fits the list that the
	// gallery opens.
	const gallerySyncId = `hotel-${hotel.id}-gallery`;
	return (
		<PhotoHeader
			gallerySyncId={gallerySyncId}
			onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
			onOpenGallery={(initialIndex, photos) =>
				navigation.navigate('PhotoGallery', { photos, initialIndex, gallerySyncId })
			}
			photos={sanitizePhotoURLs(hotel.photos.map((photo) => ImageURLHelper.fix(photo, 'https://')))}
			ratings={hotel.ratings}
		>
			<Column isSurface>
				<HotelDetailsInfo
					address={fullAddress(hotel, { withCountry: true })}
					name={hotel.name}
					ratings={hotel.ratings}
				/>
			</Column>
		</PhotoHeader>
	);
}

/** Reviews, amenities and location. */
function About({ hotel, params }: { hotel: HotelDetailsResponse; params: HotelDetailsParams }) {
	// Without amenities their title is left out too, and the map needs both a location and a
	// device that has maps. Taking location out of the hotel lets TypeScript see in the map's
	// props that it is present.
	const { ratings, amenity_codes, amenity_map, location } = hotel;
	return (
		<>
			<Header isOverColumn title={texts.sectionReviews} />
			<Column isSurface>
				<HotelRatingOverlay ratings={ratings} style={styles.rating} />
				<Reviews hotelId={params.hotelId} />
			</Column>
			{amenity_codes.length > 0 && (
				<>
					<Header isOverColumn title={texts.sectionAmenities} />
					<Column isSurface>
						<AmenitiesList codes={amenity_codes} codesToTextMap={amenity_map} />
					</Column>
				</>
			)}
			{location && hasMaps() && (
				<>
					<Header title={texts.sectionMap} />
					<MapSnapshot
						checkin={params.checkin}
						checkout={params.checkout}
						hotel={{ ...hotel, location }}
					/>
				</>
			)}
		</>
	);
}

const texts = LocalizedStrings.hotel;

const styles = StyleSheet.create({
	fill: { flex: 1 },
	rating: { paddingHorizontal: Space.l, paddingTop: Space.l },
});
