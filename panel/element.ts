type Attributes = Readonly<Record<string, string | (() => void)>>;

/** Functions are event listeners, everything else an attribute. */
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
