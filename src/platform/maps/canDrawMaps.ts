let answer: boolean | undefined;

/** Maps need WebGL, which some browsers lack or block. */
export function canDrawMaps(): boolean {
	if (answer === undefined) {
		const canvas = document.createElement('canvas');
		const context = canvas.getContext('webgl2') ?? canvas.getContext('webgl');
		answer = context !== null;
		// Browsers allow only a few WebGL contexts.
		context?.getExtension('WEBGL_lose_context')?.loseContext();
	}
	return answer;
}
