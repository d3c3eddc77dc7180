import { md5 } from 'js-md5';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { LayoutAnimation, StyleSheet, useWindowDimensions } from 'react-native';
import { IsStepOpenContext } from '@/booking/ui/steps/CollapseSection';
import { backendAddress } from '@/core/backend/backendAddress';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { WebFrameHandle } from '@/platform/contracts/WebFrame';
import { WebFrame } from '@/platform/views/WebFrame';
import { Radius } from '@/ui/theme/theme';

type Props = {
	/** The offer as HTML, with inputs for yes and no. */
	html: string;
	isWanted?: boolean;
	onAnswer: (isWanted: boolean) => void;
	onFailure: () => void;
};

/** Milliseconds after which a page without any message counts as broken. */
const PATIENCE = 3000;

/** The maximum height of the page in screens, because the book button is below it. */
const MAX_SCREENS = 3;

/**
 * Shows the insurer's offer in an isolated page, which can only report its height and the
 * traveller's answer. It can't answer by itself or open a page over the checkout.
 */
export function InsurerPage({ html, isWanted, onAnswer, onFailure }: Props) {
	const frame = useRef<WebFrameHandle>(null);
	const [height, setHeight] = useState(100);
	const screen = useWindowDimensions();
	const isOpen = use(IsStepOpenContext);

	const isAlive = useRef(false);
	const fail = useEffectEvent(onFailure);
	useEffect(() => {
		const timer = setTimeout(() => {
			if (!isAlive.current) fail();
		}, PATIENCE);
		return () => clearTimeout(timer);
	}, []);

	// The answer may also be cleared or changed outside the page.
	useEffect(() => frame.current?.runScript(preset(isWanted)), [isWanted]);

	const listen = (text: string, isTouched: boolean) => {
		isAlive.current = true;
		const { height, yesInput } = readMessage(text);
		if (typeof height === 'number' && height > 0) {
			LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
			setHeight(height);
		} else if (typeof yesInput === 'boolean' && isTouched && isOpen) {
			onAnswer(yesInput);
		}
	};
	return (
		<WebFrame
			isScrollable={false}
			onLinkPress={(url) => {
				if (isOpen && /^https?:/i.test(url)) InAppBrowser.open(url);
			}}
			onMessage={listen}
			ref={frame}
			scriptAfterLoad={`${watch};${preset(isWanted)}`}
			showsLoading
			source={{ html: pageAround(html) }}
			style={[styles.page, { height: Math.min(height, MAX_SCREENS * screen.height) }]}
			title={LocalizedStrings.chargeSummary.tripProtection}
		/>
	);
}

function readMessage(text: string): { height?: unknown; yesInput?: unknown } {
	try {
		return Object(JSON.parse(text));
	} catch {
		return {};
	}
}

/** Reports the answer and the height of the offer whenever they change. */
const watch = `(function () {
	var post = function (message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)); };
	var measure = function () {
		setTimeout(function () {
			var offer = document.querySelector('.insurance-offer__body');
			post({ height: offer.getBoundingClientRect().height + 30 });
		}, 100);
	};
	var start = function () {
		var yes = document.getElementById('insurance-offer-yes');
		var no = document.getElementById('insurance-offer-no');
		var report = function () {
			post({ yesInput: yes.checked, noInput: no.checked });
			measure();
		};
		if (yes && no) {
			yes.addEventListener('change', report);
			no.addEventListener('change', report);
		}
		measure();
		addEventListener('resize', measure);
	};
	if (document.readyState === 'complete') return start();
	addEventListener('load', start);
	[1000, 2000, 3000].forEach(function (time) { setTimeout(measure, time); });
})()`;

const preset = (isWanted?: boolean) => `(function () {
	var yes = document.getElementById('insurance-offer-yes');
	var no = document.getElementById('insurance-offer-no');
	if (yes) yes.checked = ${isWanted === true};
	if (no) no.checked = ${isWanted === false};
})()`;

/** The changing file name bypasses the cache after each start of the app. */
const styleSheet = `/css/${md5(String(Date.now() / 1000))}.flights-book_desktop.css`;

const pageAround = (offer: string) => `<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<link rel="stylesheet" href="${backendAddress()}${styleSheet}">
<style>
body { background: #F6F8FA; font-size: 3vw; margin: 0; padding: 0 20px 100px; }
.insurance-offer__notes.notes { margin-left: 0; }
.insurance-offer__body { position: static; zoom: 1; -webkit-user-select: none; user-select: none; }
</style>
</head>
<body>
<section style="background: #F6F8FA">
<div class="insurance-offer__body"><div class="insurance-offer__allianz">${offer}</div></div>
</section>
</body>
</html>`;

const styles = StyleSheet.create({ page: { borderRadius: Radius.medium, overflow: 'hidden' } });
