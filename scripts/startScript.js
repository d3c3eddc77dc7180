const { resolve } = require('node:path');
const { Chunk } = require('@expo/metro-config/build/serializer/serializeChunks');

/** Opened at every start. */
const firstScreen = resolve(__dirname, '../src/app/HeadlessCheck.tsx');

/** All that a module can't run without. */
function neededBy(modules, graph, found = new Set()) {
	for (const module of modules) {
		if (!module || found.has(module)) continue;
		found.add(module);
		const needed = [...module.dependencies.values()]
			.filter(({ data }) => !data.data.asyncType)
			.map(({ absolutePath }) => graph.dependencies.get(absolutePath));
		neededBy(needed, graph, found);
	}
	return found;
}

const startOf = new WeakMap();

function modulesOfStart({ graph }) {
	const entries = [...graph.entryPoints, firstScreen].map((path) => graph.dependencies.get(path));
	const known = startOf.get(graph) ?? neededBy(entries, graph);
	startOf.set(graph, known);
	return known;
}

/**
 * Expo lets browsers load at the start whatever two later screens have in common, large libraries too. Here each of
 * these screens brings it along; of what comes twice the first one counts.
 */
function keepStartSmall() {
	const { getAsyncChunkTargets } = Chunk.prototype;
	// The first that is asked of a chunk once all are put together.
	Chunk.prototype.getAsyncChunkTargets = function arranged(...names) {
		const start = modulesOfStart(this);
		if (this.isVendor) {
			for (const module of this.deps) if (!start.has(module)) this.deps.delete(module);
		} else if (this.isAsync && !this.sealed) {
			for (const module of neededBy(this.entries, this.graph)) {
				if (!start.has(module)) this.deps.add(module);
			}
		}
		return getAsyncChunkTargets.apply(this, names);
	};
}

module.exports = { keepStartSmall };
