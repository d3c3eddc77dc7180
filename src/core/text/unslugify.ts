/** "new-york-2" reads "New York". */
export const unslugify = (slug: string) =>
	slug
		.replace(/\d/g, '')
		.replaceAll('-', ' ')
		.replace(/\w\S*/g, (word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
		.trim();
