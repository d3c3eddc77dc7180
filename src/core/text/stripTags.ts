/** Only a letter after "<" begins a tag: "Children <12 stay free" is text. */
export const stripTags = (text: string) => text.replace(/<\/?[a-z][^>]*(>|$)/gi, '');
