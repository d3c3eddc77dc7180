let answer: boolean | undefined;

/** The browser's maps are drawn by its graphics card, which some browsers can't or mayn't use. */
export function canDrawMaps(): boolean {
	if (answer === undefined) {
		const canvas = document.createElement('canvas');
		const context = canvas.getContext('webgl2') ?? canvas.getContext('webgl');
		answer = context !== null;
		// Browsers keep only a few of them.
		context?.getExtension('WEBGL_lose_context')?.loseContext();
	}
	return answer;
}
