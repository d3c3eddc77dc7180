/*
 * Renders the hero and expects the computed height of the picture's wrapper to be auto; a wrapper
 * that isn't found fails too.
 */
import { render } from '@testing-library/react';
import { Hero } from './ArticleParts';

test('the picture behind the headline is as high as its place', () => {
	const item = { id: '1', hero_Image: 'https://pictures.example/beach.jpg' };
	const { container } = render(<Hero isListicle={false} item={item} />);
	const frame = container.querySelector(':scope > * > :has(img)');
	expect(frame && getComputedStyle(frame).height).toBe('auto');
});
