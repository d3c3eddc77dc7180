/*
 * Checks the wording of both checkout banners, mostly by calling the text functions directly. The
 * credits banner is rendered just to see when a press leads to signing in.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { creditsBannerTexts, savingsBannerTexts } from './bannerTexts';
import { CreditsBanner } from './CreditsBanner';

/**
 * A rate of 1 keeps the figures in the expected texts equal to the ones passed in.
 */
const money = (credits: number, total: number) => ({
	credits,
	total,
	currencyCode: 'USD',
	currencyRate: 1,
});

// The rows step down through the thresholds. 12 reaches the minimum of 3 and is shown as an
// amount; 2 of 300 is 0.66…%, cut to 0.6%; 1 of 400 is cut to 0.2%, below the minimum of 0.5%, so
// no figure is named.
test.each([
	[12, 480, 'Sign in and earn $12.00 in rewards!'],
	[2, 300, 'Sign in and earn 0.6% cash back in rewards!'],
	// In floating point this is slightly below 1.1 %.
	[2.2, 200, 'Sign in and earn 1.1% cash back in rewards!'],
	[1, 400, 'Sign in and earn rewards!'],
	[0, 400, 'Sign in for a better experience.'],
])('%d of credit on a total of %d: "%s"', (credits, total, title) => {
	expect(creditsBannerTexts(money(credits, total), 'Boston', false).title).toBe(title);
});

test('the minimum credit applies in the currency of the booking, before conversion', () => {
	// At this rate 2.9 would be 435 yen, yet it is compared with 3 unconverted, so the title gets
	// the percentage.
	const inYen = { ...money(2.9, 100), currencyCode: 'JPY', currencyRate: 150 };
	expect(creditsBannerTexts(inYen, '', false).title).toContain('2.9%');
});

// The greeting falls back from first name to email to the default name.
test.each([
	[{ first_name: 'Ada', email: 'ada@example.com' }, 'Hi Ada!'],
	[{ email: 'ada@example.com' }, 'Hi ada@example.com!'],
	[null, 'Hi Traveler!'],
])('%j is greeted with "%s"', (user, title) => {
	expect(creditsBannerTexts(money(0, 400), 'Boston', true, user)).toMatchObject({
		title,
		subtitle: "We're preparing your trip to Boston.",
	});
});

// Earned credit takes precedence over the comparison, even for a hidden city. 5.9 of 405.9 is cut
// to 1%, which isn't above 1, so the amount is named instead, without cents.
test.each([
	[50, 3, 450, true, "Plus you'll earn $3.00 cash back in rewards."],
	[50, 0, 450, true, "This tarvolining ticket is 10% cheaper than what's offered by competitors."],
	[50, 0, 450, false, "This rate is 10% cheaper than what's offered by competitors."],
	[5.9, 0, 400, false, "This rate is $5 cheaper than what's offered by competitors."],
])('savings of %d, credit of %d', (savings, credits, total, isHiddenCity, subtitle) => {
	expect(savingsBannerTexts(money(credits, total), savings, isHiddenCity).subtitle).toBe(subtitle);
});

test('only signed-out users can sign in', () => {
	const onSignIn = jest.fn();
	const banner = (isSignedIn: boolean) => (
		<CreditsBanner
			{...money(12, 480)}
			destination="Boston"
			isSignedIn={isSignedIn}
			onSignIn={onSignIn}
		/>
	);
	const { rerender } = render(banner(false));
	fireEvent.click(screen.getByRole('button'));
	rerender(banner(true));
	// Signed in, the same banner ignores a press, so the count stays at the one from before.
	fireEvent.click(screen.getByText(/^Hi Traveler/));
	expect(onSignIn).toHaveBeenCalledTimes(1);
});
