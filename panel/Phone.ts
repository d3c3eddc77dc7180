import type { Device } from '@/platform/browser/deviceWindow';
import type { SimulatedDevice } from '@/platform/browser/simulatedDevice';
import { element } from './element';

type AppWindow = Window & { readonly device?: Device };

const sizes = {
	phone: { android: [412, 860], ios: [390, 844] },
	tablet: { android: [800, 1200], ios: [820, 1180] },
} as const;

const statusBarHeight = 28;

/** Shows the app in an iframe, which gives it a window of a phone's size. */
export class Phone {
	readonly view: HTMLElement;
	private readonly frame = element('iframe', {
		title: 'The app',
		src: '/',
		allow: 'clipboard-write; geolocation',
	});
	private readonly statusBar = element('div', { class: 'status-bar' });
	private readonly keyboard = element('div', { class: 'keyboard' }, 'Keyboard');
	private readonly body = element(
		'div',
		{ class: 'phone' },
		this.statusBar,
		this.frame,
		this.keyboard,
	);
	private isLandscape = false;

	/** Calls `onStart` with the simulated device each time that the app starts in the frame. */
	constructor(onStart: (device: Device) => void) {
		this.view = element('main', {}, this.body);
		this.frame.addEventListener('load', () => this.waitForApp(onStart));
		addEventListener('resize', () => this.fit());
		// Once the phone is on the page.
		queueMicrotask(() => this.fit());
	}

	restart() {
		this.frame.contentWindow?.location.reload();
	}

	turn() {
		this.isLandscape = !this.isLandscape;
		this.fit();
	}

	private get device() {
		return (this.frame.contentWindow as AppWindow | null)?.device;
	}

	private waitForApp(onStart: (device: Device) => void) {
		const { device } = this;
		if (!device) {
			setTimeout(() => this.waitForApp(onStart), 50);
			return;
		}
		const draw = () => {
			const { statusBar, keyboardHeight } = device.frame.getState();
			const isDark = (statusBar.content ?? 'light') === 'light';
			this.statusBar.hidden = statusBar.isHidden ?? false;
			this.statusBar.style.color = isDark ? 'white' : 'black';
			this.statusBar.style.background = statusBar.background ?? (isDark ? '#162a47' : 'white');
			// A transparent status bar lies over the app.
			this.statusBar.style.position = statusBar.background === 'transparent' ? 'absolute' : '';
			this.statusBar.textContent = device.settings.get('platform') === 'ios' ? '9:41' : '12:00';
			this.keyboard.style.height = `${keyboardHeight}px`;
		};
		device.frame.subscribe(draw);
		draw();
		this.fit();
		onStart(device);
	}

	private fit() {
		// Not asked of the app, which is still loading when the phone appears.
		const { isTablet = false, platform = 'android' }: Partial<SimulatedDevice> = JSON.parse(
			localStorage.getItem('device:settings') ?? '{}',
		);
		const [short, long] = sizes[isTablet ? 'tablet' : 'phone'][platform];
		const [width, height] = this.isLandscape ? [long, short] : [short, long];
		const whole = height + statusBarHeight;
		const room = this.view.getBoundingClientRect();
		const scale = Math.min(1, (room.width - 40) / width, (room.height - 40) / whole);
		this.body.style.setProperty('--width', `${width}px`);
		this.body.style.setProperty('--height', `${whole}px`);
		this.body.style.setProperty('--scale', String(scale));
	}
}
