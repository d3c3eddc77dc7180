type Attributes = Readonly<Record<string, string | (() => void)>>;

/** Creates an element. Functions become event listeners, all other values attributes. */
export function element<Tag extends keyof HTMLElementTagNameMap>(
	tag: Tag,
	attributes: Attributes = {},
	...children: readonly (Node | string)[]
): HTMLElementTagNameMap[Tag] {
	const made = document.createElement(tag);
	for (const [name, value] of Object.entries(attributes)) {
		if (typeof value === 'string') made.setAttribute(name, value);
		else made.addEventListener(name, value);
	}
	made.append(...children);
	return made;
}
