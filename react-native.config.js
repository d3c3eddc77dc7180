const { TARVOLIN_STRIPE_LIVE_KEY, TARVOLIN_STRIPE_TEST_KEY } = process.env;

/** Without a key for payments, the app doesn't contain their package. */
const stripe =
	TARVOLIN_STRIPE_LIVE_KEY || TARVOLIN_STRIPE_TEST_KEY
		? {}
		: { platforms: { android: null, ios: null } };

module.exports = { dependencies: { '@stripe/stripe-react-native': stripe } };
