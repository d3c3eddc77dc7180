import { convertPrice, type PriceFormatOptions } from '@/core/prices/convertPrice';
import { exact } from '@/core/prices/exact';
import type { UserPreferences } from '@/core/user/UserPreferences';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

/** What a booking costs and earns, all in the currency that `currencyRate` converts from. */
export interface BookingMoney {
	/** Travel credit that the booking earns. */
	credits: number;
	/** What the traveller pays. */
	total: number;
	currencyCode: string;
	currencyRate: number;
}

interface BannerTexts {
	title: string;
	/** The highlighted words of the title. */
	highlights: string[];
	subtitle: string;
}

/** Smaller credits are shown as a percentage of the price. */
const MIN_CREDITS = 3;
const MIN_PERCENTS = 0.5;

const format = (
	amount: number,
	{ currencyRate, currencyCode }: BookingMoney,
	options?: PriceFormatOptions,
) => convertPrice(amount, options, currencyRate, currencyCode);

/** The earned credit as an amount or a percentage; neither when it is too small to mention. */
function earningOf(money: BookingMoney) {
	const { credits, total } = money;
	if (credits >= MIN_CREDITS) return { credits: format(credits, money, { showCents: true }) };
	const percents = total > 0 ? Math.floor(exact((credits * 1000) / total)) / 10 : 0;
	return percents >= MIN_PERCENTS ? { percents: `${percents}%` } : {};
}

type Greeted = Pick<UserPreferences, 'first_name' | 'email'> | null;

const { credits: greetings, savings: savingTexts } = LocalizedStrings.flights.booking.banner;

/** `destination` is the city that the trip goes to. */
export function creditsBannerTexts(
	money: BookingMoney,
	destination: string,
	isSignedIn: boolean,
	user?: Greeted,
): BannerTexts {
	const { subtitle } = greetings;
	const notEarning = isSignedIn ? subtitle.logged(destination) : subtitle.default;
	return {
		...(isSignedIn ? welcome(money, user) : invitation(money)),
		subtitle: money.credits > 0 ? subtitle.credits : notEarning,
	};
}

function welcome(money: BookingMoney, user?: Greeted) {
	const { title, defaultUsername } = greetings;
	const name = user?.first_name || user?.email || defaultUsername;
	const { credits, percents } = earningOf(money);
	if (credits) return { title: title.earningCredits(name, credits), highlights: [credits] };
	if (percents) return { title: title.earningPercents(name, percents), highlights: [percents] };
	const text = money.credits > 0 ? title.earningLow(name) : title.earningNone(name);
	return { title: text, highlights: [] };
}

function invitation(money: BookingMoney) {
	const { title } = greetings;
	const link = title.loginHighlight;
	const { credits, percents } = earningOf(money);
	if (credits) return { title: title.loginEarningCredits(credits), highlights: [link, credits] };
	if (percents) {
		return { title: title.loginEarningPercents(percents), highlights: [link, percents] };
	}
	const text = money.credits > 0 ? title.loginEarningLow : title.loginEarningNone;
	return { title: text, highlights: [link] };
}

/** `savings` is how much less the booking costs than elsewhere. */
export function savingsBannerTexts(
	money: BookingMoney,
	savings: number,
	isHiddenCity: boolean,
): BannerTexts {
	const amount = format(savings, money);
	const share = Math.floor(exact((savings * 100) / (savings + money.total)));
	const cheaper = share > 1 ? `${share}%` : amount;
	const { credits, percents } = earningOf(money);
	const subtitle = () => {
		if (credits) return savingTexts.earningCredits(credits);
		if (percents) return savingTexts.earningPercents(percents);
		return isHiddenCity ? savingTexts.hiddenCity(cheaper) : savingTexts.regular(cheaper);
	};
	return { title: savingTexts.title(amount), highlights: [amount], subtitle: subtitle() };
}
