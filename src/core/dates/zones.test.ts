/*
 * Checks that dates and flight times show alike wherever the device is. For each zone, `inZone`
 * starts a Node process with `TZ` set, and the list it prints as JSON is compared with one fixed
 * list. The two device modules have to be replaced in the require cache before `DateFormatter` is
 * loaded there.
 */
import { execFileSync } from 'node:child_process';

/** Runs the expression in a process of its own, since a running process can't change its zone. */
const inZone = (zone: string, expression: string): unknown =>
	JSON.parse(
		execFileSync(
			process.execPath,
			[
				'--import',
				'tsx',
				'-e',
				`const replace = (file, exports) => {
					const id = require.resolve(file);
					require.cache[id] = { id, loaded: true, exports };
				};
				replace('./src/core/device/DeviceProfile.ts', { DeviceProfile: {} });
				replace('./src/platform/device/deviceFacts.ts', { deviceFacts: { locales: [] } });
				const { DateFormatter } = require('./src/core/dates/DateFormatter.ts');
				console.log(JSON.stringify(${expression}));`,
			],
			{ env: { ...process.env, TZ: zone }, encoding: 'utf8' },
		),
	);

// In Santiago the clocks went forward at midnight on 7 September 2025, so that day had no 00:00
// and only 23 hours.
test.each(['Asia/Tokyo', 'America/Los_Angeles', 'America/Santiago'])(
	'dates without a zone stay the same day in %s',
	(zone) => {
		const shown = inZone(
			zone,
			`[
				DateFormatter.birthDateFormat('1990-05-01'),
				DateFormatter.birthDateFormat('1990-05-01T00:00:00.000Z'),
				DateFormatter.hotelDetailsFormat('2025-09-07'),
				DateFormatter.flightDetailsDepartureDate('2025-03-09T23:30:00+05:30'),
				DateFormatter.flightTimeFormat('2025-03-09T02:30:00+05:30'),
				DateFormatter.filtersTimeFormat(150),
				DateFormatter.daysBetween('2025-09-06', '2025-09-07'),
				DateFormatter.daysBetween('2025-09-07', '2025-09-08'),
				DateFormatter.daysBetween('2025-03-08', '2025-03-10'),
			]`,
		);
		// The order is that of the expressions above. The 150 minutes are 2 × 60 + 30, hence
		// "2:30a".
		expect(shown).toEqual([
			'05/01/1990',
			'05/01/1990',
			'Sep 7',
			'Sunday, March 9',
			'2:30a',
			'2:30a',
			1,
			1,
			2,
		]);
	},
);
