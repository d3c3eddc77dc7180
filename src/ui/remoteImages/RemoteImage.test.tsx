/*
 * Plays the network's part for a rendered picture: each answer fails or loads the image on show,
 * which makes the component accept it or move on to the next URL. The tests follow the address in
 * the document and the callbacks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { RemoteImage } from './RemoteImage';

const shown = () => document.querySelector('img')?.getAttribute('src');

/** Loads the current picture with this height, or lets it fail. */
function answer(height: number | 'fails') {
	const image = document.querySelector('img');
	if (!image) throw new Error('No picture is being loaded');
	if (height === 'fails') return fireEvent.error(image);
	// The test's document loads no real pictures, so the height that the component will measure is
	// set by hand.
	Object.defineProperty(image, 'naturalHeight', { value: height });
	return fireEvent.load(image);
}

const draw = (props: ComponentProps<typeof RemoteImage>) =>
	render(<RemoteImage height={100} placeholderImageText="No photo" {...props} />);

test('falls back from a broken picture and a tiny one to a suitable one', () => {
	const onImageURLFailure = jest.fn();
	const onImageLoaded = jest.fn();
	draw({ url: '//a/1.jpg', urls: ['//a/2.jpg', '//a/3.jpg'], onImageURLFailure, onImageLoaded });
	expect(shown()).toBe('http://a/1.jpg');
	answer('fails');
	// With a frame of 100, a picture needs at least 80% of that height: 79 is rejected and 80
	// accepted.
	answer(79);
	answer(80);
	expect(shown()).toBe('http://a/3.jpg');
	// Failures are reported with `url` as it was given, before its repair, whichever address was
	// tried.
	expect(onImageURLFailure).toHaveBeenCalledWith('//a/1.jpg');
	expect(onImageLoaded.mock.calls).toEqual([['http://a/3.jpg']]);
	expect(screen.queryByText('No photo')).toBeNull();
});

test('accepts a small picture on a high-resolution screen', () => {
	const screen = { width: 375, height: 800, scale: 2 };
	const profile = jest.replaceProperty(DeviceProfile, 'screen', screen);
	const onImageLoaded = jest.fn();
	draw({ urls: ['//a/1.jpg', '//a/2.jpg'], onImageLoaded });
	// At two pixels per point, 39 counts as 78 and is too low, while 40 counts as 80 and just
	// suffices.
	answer(39);
	answer(40);
	expect(onImageLoaded.mock.calls).toEqual([['http://a/2.jpg']]);
	profile.restore();
});

test('shows the text and no spinner when every URL has failed, even a repeated one', () => {
	jest.useFakeTimers();
	// The repeated address is listed once, so two failures use up all three entries.
	const { container } = draw({ url: '//a/1.jpg', urls: ['//a/1.jpg', '//a/2.jpg'] });
	answer('fails');
	answer('fails');
	act(() => jest.runAllTimers());
	expect(container.textContent).toBe('No photo');
	expect(screen.getByText('No photo').parentElement?.childElementCount).toBe(1);
});

test('starts again with a new URL, not with an equal list', () => {
	const { rerender } = draw({ url: '//a/1.jpg', urls: ['//a/2.jpg'] });
	answer('fails');
	// The array is new but its content is equal, so the second address stays current instead of
	// the failed first one.
	rerender(<RemoteImage height={100} url="//a/1.jpg" urls={['//a/2.jpg']} />);
	expect(shown()).toBe('http://a/2.jpg');
	rerender(<RemoteImage height={100} url="//a/9.jpg" urls={['//a/2.jpg']} />);
	expect(shown()).toBe('http://a/9.jpg');
});
