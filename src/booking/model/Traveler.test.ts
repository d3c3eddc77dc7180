import { Config } from '@/core/config/Config';
import { minimumTravelerBirthdateTimestamp, Traveler, travelersSorting } from './Traveler';

const born = (birthday: string) => {
	const { isInfant, isChild, isAdult } = Traveler;
	return Object.entries({ isInfant, isChild, isAdult })
		.filter(([, is]) => is({ birthday }))
		.map(([name]) => name)
		.join();
};

test('the age changes on the birthday, in local time', () => {
	// Late in the evening in New York, when it is 1 March in UTC.
	jest.useFakeTimers({ now: new Date('2027-02-28T22:00:00-05:00') });
	expect({
		'2025-02-28': born('2025-02-28'),
		'2024-03-01': born('2024-03-01'),
		'2024-02-28': born('2024-02-28'),
		'2015-02-28': born('2015-02-28'),
		'2014-02-28': born('2014-02-28'),
		'no date': born('no date'),
		'': born(''),
	}).toEqual({
		'2025-02-28': 'isInfant',
		'2024-03-01': 'isInfant',
		'2024-02-28': 'isChild',
		'2015-02-28': 'isChild',
		'2014-02-28': 'isAdult',
		'no date': '',
		'': '',
	});
	expect(Traveler.getAge({ birthday: '2020-02-29' })).toBe(6);
	jest.setSystemTime(new Date('2027-03-01T08:00:00-05:00'));
	expect(Traveler.getAge({ birthday: '2020-02-29' })).toBe(7);

	jest.spyOn(Config, 'getBooleanValue').mockReturnValue(false);
	expect(born('2026-02-28')).toBe('isChild');
	jest.mocked(Config.getBooleanValue).mockRestore();
});

test('the earliest birthday for an infant is that of a two-year-old', () => {
	jest.useFakeTimers({ now: new Date('2027-02-28T22:00:00-05:00') });
	const earliest = minimumTravelerBirthdateTimestamp('infant_lap') ?? 0;
	expect(new Date(earliest).toISOString().slice(0, 10)).toBe('2024-02-29');
	expect(born('2024-02-29')).toBe('isInfant');
});

test.each([
	['Mary Ann', '', 'Lee', true],
	[' Al ', 'B', ' Li ', true],
	['A', '', 'Lee', false],
	['José', 'B.', 'O’Neil', true],
	['Ann', '李', 'Lee', false],
	['Ann', '', '李', false],
])('%s %s %s on a ticket: %s', (name_first, name_middle, name_last, isValid) => {
	const traveler = { name_first, name_middle, name_last, birthday: '1990-01-01', gender: 'X' };
	expect(Traveler.isValid(traveler)).toBe(isValid);
	expect(Traveler.isValid({ ...traveler, gender: undefined })).toBe(false);
});

test('travellers are sorted by name, then by birthday', () => {
	const order = [
		{ name_first: 'ann', name_last: 'Lee', birthday: '1980-05-01' },
		{ name_first: 'Ann', name_last: 'lee', birthday: '1990-05-01' },
		{ name_first: 'Ann', name_last: 'Stone' },
		{ name_first: 'Bob', name_last: 'Abel' },
	];
	expect([...order].reverse().sort(travelersSorting)).toEqual(order);
});
