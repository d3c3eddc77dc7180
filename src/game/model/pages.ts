import { buildSettings } from '@/core/constants/buildSettings';
import type { GuesserAnswer } from './gameRules';
import type { Game } from './games';

type Place = Game['location'];

/** Width of the map in its page: exactly the whole world at the first zoom level. */
export const pageWidth = 1024;

interface Page {
	title: string;
	head?: string;
	mapWidth: string;
	script: string;
	/** The script's function that the library calls when it has loaded. */
	start: string;
}

/** A page with nothing but a map from the outside service. */
function pageOf({ title, head = '', mapWidth, script, start }: Page): string {
	const { googleMapsOrigin, googleMapsKey } = buildSettings;
	const query = `key=${encodeURIComponent(googleMapsKey)}&amp;callback=${start}&amp;v=weekly`;
	return `<!DOCTYPE html>
<html lang="en">
<head>
<title>${title}</title>
${head}
<style>html, body { height: 100%; margin: 0; padding: 0 } #map { height: 100%; width: ${mapWidth} }</style>
<script>${script}</script>
</head>
<body><div id="map"></div><script defer src="${googleMapsOrigin}/maps/api/js?${query}"></script></body>
</html>`;
}

const written = ({ lat, lng }: Place) => `{ lat: ${lat}, lng: ${lng} }`;

/**
 * Judges the taps, since only this page knows what the map shows. After each one, the map zooms in
 * on the half with the place. Only longitudes count: on wide screens, the place may lie north or
 * south of the visible map.
 */
export const mapScript = (place: Place) => `
var place = ${written(place)};
var center = 0, zoom = 2, zoomLimit = Infinity;
var map;
function post(message) {
	window.ReactNativeWebView.postMessage(JSON.stringify(message));
}
function initMap() {
	var zooms = new google.maps.MaxZoomService();
	map = new google.maps.Map(document.getElementById('map'), {
		center: { lat: 10, lng: center }, mapTypeId: 'satellite', zoom: zoom, disableDefaultUI: true
	});
	google.maps.event.addListenerOnce(map, 'idle', function () {
		zooms.getMaxZoomAtLatLng(place, function (answer) { zoomLimit = answer.zoom || Infinity; });
	});
	google.maps.event.addListenerOnce(map, 'tilesloaded', function () { post({ isLoaded: true }); });
}
function tapDirection(direction) {
	if (!map) return;
	var isEast = place.lng >= center;
	var correctAnswer = isEast ? 'right' : 'left';
	post({ direction: direction, isCorrect: direction === correctAnswer, correctAnswer: correctAnswer });
	if (Math.floor((zoom + 1) * 1.25) >= zoomLimit) return;
	center += (isEast ? 360 : -360) / Math.pow(2, zoom);
	zoom += 1;
	map.setZoom(zoom);
	map.panTo({ lat: place.lat, lng: center });
}`;

/** The viewport makes phones shrink the page to their width. */
export const mapPage = (place: Place) =>
	pageOf({
		title: 'TarvGuesser Map',
		head: `<meta name="viewport" content="width=${pageWidth}">`,
		mapWidth: `${pageWidth}px`,
		script: mapScript(place),
		start: 'initMap',
	});

/**
 * Reads a message from the map page: it has loaded, or has judged a tap. Undefined for other
 * messages.
 */
export function readMapMessage(text: string): 'loaded' | GuesserAnswer | undefined {
	const message: Partial<GuesserAnswer> & { isLoaded?: boolean } = recordIn(text);
	if (message.isLoaded === true) return 'loaded';
	const { direction, isCorrect, correctAnswer } = message;
	const isAnswer =
		['left', 'right', 'timeout'].includes(String(direction)) &&
		['left', 'right'].includes(String(correctAnswer)) &&
		typeof isCorrect === 'boolean';
	return isAnswer && direction && correctAnswer
		? { direction, isCorrect, correctAnswer }
		: undefined;
}

function recordIn(text: string): object {
	try {
		return Object(JSON.parse(text));
	} catch {
		return {};
	}
}

/** A street view that turns by one degree a second. */
export const panoramaPage = (place?: Place) =>
	pageOf({
		title: 'TarvGuesser StreetView',
		mapWidth: '100%',
		start: 'initPano',
		script: `
var panorama;
function initPano() {
	panorama = new google.maps.StreetViewPanorama(document.getElementById('map'), {
		position: ${place ? written(place) : 'undefined'}, addressControl: false, linksControl: false,
		panControl: false, zoomControl: false, fullscreenControl: false, enableCloseButton: false
	});
	setInterval(function () {
		var view = panorama.getPov();
		panorama.setPov({ heading: view.heading + 0.05, pitch: view.pitch, zoom: 0 });
	}, 50);
}
function updatePosition(lat, lng) {
	if (panorama) panorama.setPosition({ lat: lat, lng: lng });
}`,
	});
