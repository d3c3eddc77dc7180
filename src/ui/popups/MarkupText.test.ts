/*
 * Checks `parseMarkup` by writing its pieces as one string, which shows text, styles and line
 * breaks together.
 */
import { parseMarkup } from './MarkupText';

/**
 * Styles stand in the order their tags were opened, as in `[bold+italic:and]`.
 */
const read = (markup: string) =>
	parseMarkup(markup)
		.map(({ text, styles }) => (styles.length > 0 ? `[${styles.join('+')}:${text}]` : text))
		.join('');

// Breaks are added to the piece before them, hence the one after `ID` inside the bold brackets.
// Neighbouring blocks share the larger count, so two paragraphs get two breaks, not four.
test.each([
	['a <b>bold <em>and</em></b> word', 'a [bold:bold ][bold+italic:and] word'],
	['Fees &amp; taxes<br>per <u>night</u>', 'Fees & taxes\nper [underline:night]'],
	['<p>One</p> <p>Two</p>', 'One\n\nTwo'],
	[
		'Bring:<ul>\n<li>a card</li>\n<li>an <b>ID</b></li>\n</ul>Thanks',
		'Bring:\n• a card\n• an [bold:ID\n]Thanks',
	],
	['<ul><li><p>A card</p></li><li></li><li>ID</li></ul>', '• A card\n\n•\n• ID'],
	['<ol><li>Land<li>Collect</ol>', '1. Land\n2. Collect'],
	['Use code <SAVE10> today', 'Use code <SAVE10> today'],
	[
		'<img src=x onerror=alert(1)>Hi <a href="https://x.y">there</a>',
		'<img src=x onerror=alert(1)>Hi <a href="https://x.y">there</a>',
	],
	['<script>alert("1")</script><b onclick="x()">ok</b>', '<script>alert("1")</script>[bold:ok]'],
	['2 < 3 and <b>never closed', '2 < 3 and [bold:never closed]'],
	['</b>stray', 'stray'],
])('%s', (markup, drawn) => {
	expect(read(markup)).toBe(drawn);
});
