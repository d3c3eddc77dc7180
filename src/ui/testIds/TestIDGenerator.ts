/**
 * Test ids for UI test flows, which rely on their exact text: some don't match their place in this
 * table.
 */
export const TestIDGenerator = {
	STATE: { disabled: '_disabled', selected: '_selected', focussed: '_focussed' },
	Tabs: {
		Home: 'Tabs.Home',
		Search: 'Tabs.Search',
		Trips: 'Tabs.Trips',
		Account: 'Tabs.Account',
	},
	Onboarding: {
		button: {
			next: 'Onboarding.button.next',
			start: 'Onboarding.button.start',
			skip: 'Onboarding.button.skip',
		},
		// The number goes into the id as it is given: `introPage(2)` is 'Onboarding.introPage_2'.
		// Nothing here decides whether pages count from 0 or 1, so the caller's counting is part
		// of the id that a flow looks for. `as const` doesn't reach into a function's result: ids
		// made this way have the type `string`, while the fixed ones keep their literal types.
		introPage: (page: number) => `Onboarding.introPage_${page}`,
	},
	Dashboard: {
		list: 'Dashboard.list',
		stories: 'Dashboard.stories',
		newsletters: {
			// The id names a place in the list and not the newsletter that is shown there: after a
			// reordering, `item(0)` or 'Dashboard.newsletters.item_0' belongs to whatever has
			// taken that position. Two items drawn with the same position share one id, so
			// positions have to be unique within the list.
			item: (position: number) => `Dashboard.newsletters.item_${position}`,
		},
	},
	Deals: {
		// The key `cell` and the position are joined by an underscore, unlike the dots between
		// levels. The endings in `STATE` start with an underscore too, so a selected cell 3 reads
		// 'Deals.cell_3_selected': first the position, then the state.
		cell: (position: number) => `Deals.cell_${position}`,
		navigation: {
			searchBar: 'Deals.navigation.searchBar',
			searchBarTitle: 'Deals.navigation.searchBarTitle',
			titleLabel: 'Deals.navigation.titleLabel',
			searchButton: 'Deals.navigation.searchButton',
		},
	},
	Search: {
		source: 'Search.source',
		destination: 'Search.destination',
		hotels: {
			destination: 'Search.hotels.destination',
		},
		passengers: 'Search.passengers',
		rooms: 'Search.rooms',
	},
	Suggestions: {
		container: 'Suggestions.container',
		location: 'Suggestions.location',
		list: 'Suggestions.list',
		navigation: {
			closeButton: 'Suggestions.navigation.closeButton',
			textField: {
				top: 'Suggestions.navigation.textField.top',
				bottom: 'Suggestions.navigation.textField.bottom',
			},
			label: {
				top: 'Suggestions.navigation.label.top',
				bottom: 'Suggestions.navigation.label.bottom',
			},
		},
	},
	Cars: {
		booking: {
			conditions: {
				button: {
					close: 'Cars.booking.conditions.button.close',
				},
			},
			navigation: {
				share: 'Cars.booking.navigation.share',
			},
		},
		card: {
			dropoff: 'Cars.card.dropoff',
			name: 'Cars.card.name',
			passengers: 'Cars.card.passengers',
			pickup: 'Cars.card.pickup',
			price: 'Cars.card.price',
			transmission: 'Cars.card.transmission',
		},
		cardWide: {
			dropoff: 'Cars.cardWide.dropoff',
			name: 'Cars.cardWide.name',
			passengers: 'Cars.cardWide.passengers',
			pickup: 'Cars.cardWide.pickup',
			price: 'Cars.cardWide.price',
			transmission: 'Cars.cardWide.transmission',
		},
		list: 'Cars.list',
		loadingScreen: 'Cars.loadingScreen',
		navigation: {
			button: {
				back: 'Cars.navigation.button.back',
				close: 'Cars.navigation.button.close',
			},
			header: {
				dropoff: 'Cars.navigation.header.dropoff',
				dropoffDate: 'Cars.navigation.header.dropoffDate',
				pickup: 'Cars.navigation.header.pickup',
				pickupDate: 'Cars.navigation.header.pickupDate',
				// The end of the rental comes before the word "Time" in the id: `time('pickup')`
				// is 'Cars.navigation.header.pickupTime', in line with the fixed `pickupDate`
				// beside it. A search of the code for the complete id finds nothing, because it is
				// put together here. The union type keeps out other ends, which would give ids
				// that no flow knows.
				time: (end: 'pickup' | 'dropoff') => `Cars.navigation.header.${end}Time`,
				// `timePicker('dropoff')` is 'Cars.navigation.header.dropoffTimePicker', which
				// begins with the whole id that `time('dropoff')` returns. A flow that looks for a
				// part of an id instead of its exact text would therefore find both the time and
				// its picker.
				timePicker: (end: 'pickup' | 'dropoff') => `Cars.navigation.header.${end}TimePicker`,
			},
			mapToggle: 'Cars.navigation.mapToggle',
			share: 'Cars.navigation.share',
		},
		noResultsScreen: 'Cars.noResultsScreen',
	},
	Flights: {
		container: 'Flights.container',
		list: 'Flights.list',
		cell: 'Flights.cell',
		loadingPage: 'Flights.loadingPage',
		resetFiltersHeaderButton: 'Flights.resetFiltersHeaderButton',
		topFilters: 'Flights.topFilters',
		alert: {
			trackSearch: {
				contentText: 'Flights.alert.trackSearch.contentText',
				button: {
					cancel: 'Flights.alert.trackSearch.button.cancel',
					track: 'Flights.alert.trackSearch.button.track',
				},
			},
			untrackSearch: {
				button: {
					cancel: 'Flights.alert.untrackSearch.button.cancel',
					untrack: 'Flights.alert.untrackSearch.button.untrack',
				},
			},
		},
		navigation: {
			image: {
				oneWay: 'Flights.navigation.image.oneWay',
				roundTrip: 'Flights.navigation.image.roundTrip',
			},
			button: {
				favorite: 'Flights.navigation.button.favorite',
				unfavorite: 'Flights.navigation.button.unfavorite',
				filters: 'Flights.navigation.button.filters',
				airportSwapper: 'Flights.navigation.button.airportSwapper',
				dateChanger: 'Flights.navigation.button.dateChanger',
				back: 'Flights.navigation.button.back',
			},
			label: {
				fromAirport: 'Flights.navigation.label.fromAirport',
				toAirport: 'Flights.navigation.label.toAirport',
				date: 'Flights.navigation.label.date',
			},
		},
	},
	FlightDetails: {
		container: 'FlightDetails.container',
		button: {
			editPassengers: 'FlightDetails.button.editPassengers',
			back: 'FlightDetails.button.back',
		},
	},
	FlightConfirmation: {
		locator: 'FlightConfirmation.locator',
		phone: 'FlightConfirmation.phone',
		resend: 'FlightConfirmation.resend',
		cancel: 'FlightConfirmation.cancel',
	},
	DashboardBannerMedium: {
		cta: 'DashboardBannerMedium.cta',
	},
	NotificationPermission: {
		container: 'NotificationPermission.container',
		button: {
			notNow: 'NotificationPermission.button.notNow',
			allow: 'NotificationPermission.button.allow',
			openSettings: 'NotificationPermission.button.openSettings',
		},
	},
	DatePicker: {
		searchButton: 'DatePicker.searchButton',
		navigation: {
			label: {
				fromAirport: 'DatePicker.navigation.label.fromAirport',
				toAirport: 'DatePicker.navigation.label.toAirport',
			},
			button: {
				back: 'DatePicker.navigation.button.back',
				close: 'DatePicker.navigation.button.close',
			},
		},
		Calendar: {
			TypeSelect: {
				button: {
					oneWay: 'DatePicker.Calendar.TypeSelect.button.oneWay',
					roundTrip: 'DatePicker.Calendar.TypeSelect.button.roundTrip',
				},
			},
			MonthSelect: {
				button: {
					prev: 'DatePicker.Calendar.MonthSelect.button.prev',
					next: 'DatePicker.Calendar.MonthSelect.button.next',
					title: 'DatePicker.Calendar.MonthSelect.button.title',
				},
			},
			DateSelect: {
				container: 'DatePicker.Calendar.DateSelect.container',
			},
		},
		Flex: {
			container: 'DatePicker.Flex.container',
			dateRange: 'DatePicker.Flex.dateRange',
			price: 'DatePicker.Flex.price',
			gesture: 'DatePicker.Flex.gesture',
		},
	},
	WildcardFlights: {
		container: 'WildcardFlights.container',
		list: 'WildcardFlights.list',
		map: 'WildcardFlights.map',
		resetFiltersHeaderButton: 'WildcardFlights.resetFiltersHeaderButton',
		topFilters: 'Flights.topFilters',
		mapPin: 'WildcardFlights.mapPin',
		loading: 'WildcardFlights.loading',
		cell: 'WildcardFlights.cell',
		navigation: {
			label: {
				fromAirport: 'WildcardFlights.navigation.label.fromAirport',
				toAirport: 'WildcardFlights.navigation.label.toAirport',
			},
		},
	},
	FlightFilters: {
		container: 'FlightFilters.container',
		applyButton: 'FlightFilters.applyButton',
		sort: {
			duration: 'FlightFilters.sort.duration',
			cost: 'FlightFilters.sort.cost',
			value: 'FlightFilters.sort.value',
		},
		stops: {
			none: 'FlightFilters.stops.none',
			one: 'FlightFilters.stops.one',
			many: 'FlightFilters.stops.many',
		},
		type: {
			switchComponent: 'FlightFilters.type.switchComponent',
			hiddenCity: 'FlightFilters.type.hiddenCity',
			standard: 'FlightFilters.type.hide.standard',
		},
		navigation: {
			button: {
				reset: 'FlightFilters.navigation.button.reset',
				close: 'FlightFilters.navigation.button.close',
			},
		},
		airlinesAutocompleteInput: 'FlightFilters.airlinesAutocomplete.input',
		airlinesAutocompleteClear: 'FlightFilters.airlinesAutocomplete.clear',
		airlinesAutocompleteNoResults: 'FlightFilters.airlinesAutocomplete.noResults',
		// The airline goes in unchanged, with its case and spaces, so a flow has to use exactly
		// the string that the caller passes: 'X1' gives
		// 'FlightFilters.airlinesAutocomplete.chip.X1'. The key is one word, but the id has a dot
		// before "chip", as the ids of the input and the clear button have before their last part.
		// Renaming the key leaves the id alone; changing the template doesn't.
		airlinesAutocompleteChip: (airline: string) =>
			`FlightFilters.airlinesAutocomplete.chip.${airline}`,
		// Differs from the chip's id in one part, so that an airline can have a chip and a
		// suggestion on the screen at the same time and a flow can still tell them apart. For 'X1'
		// it is 'FlightFilters.airlinesAutocomplete.suggestion.X1'. An empty string leaves an id
		// that ends in a dot.
		airlinesAutocompleteSuggestion: (airline: string) =>
			`FlightFilters.airlinesAutocomplete.suggestion.${airline}`,
	},
	Favorites: {
		container: 'Favorites.container',
		loading: 'Favorites.loading',
	},
	Hotels: {
		button: {
			decrease: 'Hotels.button.decrease',
			increase: 'Hotels.button.increase',
			search: 'Hotels.button.search',
			editDates: 'Hotels.button.editDates',
			editCity: 'Hotels.button.editCity',
			filters: 'Hotels.button.filters',
			switchType: 'Hotels.button.switchType',
			close: 'Hotels.button.close',
		},
		navigation: {
			button: {
				back: 'Hotels.navigation.button.back',
			},
		},
		map: {
			infoView: {
				gesture: 'Hotels.map.infoView.gesture',
				title: 'Hotels.map.infoView.title',
			},
		},
		details: {
			name: 'Hotels.details.name',
			photoGallery: {
				button: {
					close: 'Hotels.details.photoGallery.button.close',
				},
				list: 'Hotels.details.photoGallery.list',
				modal: 'Hotels.details.photoGallery.modal',
			},
		},
		numberOfRooms: 'Hotels.numberOfRooms',
		toggleViewType: 'Hotels.toggleViewType',
		checkin: 'Hotels.checkin',
		checkout: 'Hotels.checkout',
		rooms: 'Hotels.rooms',
	},
	Map: {
		view: 'Map.view',
	},
	FlightsBook: {
		payment: {
			address: 'FlightsBook.payment.address',
			ccNumber: 'FlightsBook.payment.cc',
			expand: 'FlightsBook.payment.expand',
		},
		termsToggle: 'FlightsBook.termsToggle',
		marketingToggle: 'FlightsBook.marketingToggle',
	},
	FlightBookConfirmation: {
		button: {
			close: 'FlightBookConfirmation.button.close',
		},
	},
	Shared: {
		homeAirport: {
			navigation: {
				button: {
					close: 'HomeAirport.button.close',
				},
			},
		},
	},
	Account: {
		About: {
			navigation: {
				button: {
					close: 'Account.About.button.close',
				},
			},
			section: {
				four: {
					content: 'Account.About.section.four.content',
				},
			},
		},
		button: {
			about: 'Account.button.about',
			app_version: 'Account.button.app_version',
			currency: 'Account.button.currency',
			feedback: 'Account.button.feedback',
			logout: 'Account.button.logout',
			profile: 'Account.button.profile',
			promotions: 'Account.button.promotion',
			rate: 'Account.button.rate',
			rewards_logged_in: 'Account.button.rewards_logged_in',
			rewards_logged_out: 'Account.button.rewards_logged_out',
			share: 'Account.button.share',
			signIn: 'Account.button.signIn',
			terms: 'Account.button.terms',
			travelers: 'Account.button.travelers',
		},
		Feedback: {
			input: {
				email: 'Account.Feedback.input.email',
				message: 'Account.Feedback.input.message',
			},
			navigation: {
				button: {
					close: 'Account.Feedback.navigation.button.close',
				},
			},
		},
		headers: {
			termsAndConditions: 'Account.headers.termsAndConditions',
		},
		Rewards: {
			navigation: {
				button: {
					close: 'Account.Rewards.navigation.button.close',
				},
			},
			button: {
				readFullFAQ: 'Account.Rewards.button.readFullFAQ',
			},
			referralContainer: 'Account.Rewards.referralContainer',
		},
		oneTimeCode: 'Account.oneTimeCode',
	},
	Stories: {
		container: {
			progressArray: {
				container: 'Stories.container.progressArray.container',
			},
		},
	},
	SignIn: {
		default: {
			navigation: {
				back: 'SignIn.default.navigation.back',
			},
		},
		landing: {
			navigation: {
				back: 'SignIn.landing.navigation.back',
			},
		},
		button: {
			apple: 'SignIn.button.apple',
			facebook: 'SignIn.button.facebook',
			google: 'SignIn.button.google',
			tiktok: 'SignIn.button.tiktok',
			email: 'SignIn.button.email',
			signIn: 'SignIn.button.signIn',
		},
		input: {
			email: 'SignIn.input.email',
			password: 'SignIn.input.password',
		},
	},
	Alert: {
		button: {
			ok: 'Alert.button.ok',
		},
	},
	PubSubModal: {
		FullScreenModal: {
			navigation: {
				button: {
					close: 'PubSubModal.FullScreenModal.navigation.button.close',
				},
			},
		},
		PubSubModalWrapper: {
			background: 'PubSubModal.PubSubModalWrapper.background',
		},
	},
	TikTokSummary: {
		Plane: 'TikTokSummary.Plane',
		Table: 'TikTokSummary.Table',
	},
	TravelTuesday: {
		Promo: {
			Dashboard: 'TravelTuesday.Promo.Dashboard',
			Flights: 'TravelTuesday.Promo.Flights',
			Loading: 'TravelTuesday.Promo.Loading',
			Overlay: 'TravelTuesday.Promo.Overlay',
		},
		TestButton: 'TravelTuesday.TestButton',
	},
	TravelerView: {
		TsaNumber: 'TravelerView.TsaNumber',
	},
} as const;

/**
 * The endings are read from the table, and stateIDs.ts reads the same ones, so changing an ending
 * there changes the ids of both modules together. This has to stay below the table: a `const`
 * can't be read before its own line has run.
 */
const { STATE } = TestIDGenerator;

/**
 * Adds the ending without any condition: 'Tabs.Home' becomes 'Tabs.Home_selected'. It doesn't
 * check for an ending that is already there, so calling it twice adds it twice. Use `selectableID`
 * where the id may be missing or the state may be off.
 */
export const selectedID = (id: string) => id + STATE.selected;
/**
 * Endings pile up in the order of the calls. `disabledID(selectedID('Tabs.Home'))` is
 * 'Tabs.Home_selected_disabled', and the other way round it is 'Tabs.Home_disabled_selected'.
 * Flows compare exact text, so a control with both states needs one fixed order.
 */
export const disabledID = (id: string) => id + STATE.disabled;
/**
 * The ending has a double "s", '_focussed', while `focusableID` below is spelled with one. Flows
 * depend on the ending, not on the names of these functions, so only the spelling in `STATE`
 * matters to them.
 */
export const focussedID = (id: string) => id + STATE.focussed;

// A control without a test id has none in any state.
const when =
	(inState: (id: string) => string) => (id: string | undefined, isOn: boolean | undefined) =>
		id && isOn ? inState(id) : id;

/**
 * `when` runs while the module loads and keeps the function it is given, so `selectedID` has to be
 * defined above this line. The result takes the id and the state: `selectableID('Tabs.Home',
 * true)` is 'Tabs.Home_selected', while false or undefined as the state returns 'Tabs.Home'
 * unchanged. An undefined id stays undefined instead of becoming the text 'undefined_selected'.
 */
export const selectableID = when(selectedID);
/**
 * The second argument tells whether the control is disabled, not whether it can be used:
 * `disableableID('DatePicker.searchButton', true)` is 'DatePicker.searchButton_disabled'. A caller
 * that only has an "enabled" flag must negate it. If that flag may be undefined, its negation is
 * true and adds the ending, whereas an undefined "disabled" flag leaves the id plain.
 */
export const disableableID = when(disabledID);
/**
 * Follows the same rules as the two above: `focusableID('SignIn.input.email', true)` is
 * 'SignIn.input.email_focussed', and the id loses the ending again when the state is off. A flow
 * that holds on to the plain id won't find the field by exact text while it has the focus.
 */
export const focusableID = when(focussedID);
