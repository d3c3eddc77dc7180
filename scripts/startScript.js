const assert = require('node:assert');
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

/**
 * Screens that another one needs too, as a whole: Expo gives them no script of their own, but counts on finding them
 * among what is loaded at the start.
 */
function screensWithoutScript(chunk, chunkByPath) {
	return [...chunk.graph.dependencies.values()]
		.flatMap((module) => [...module.dependencies.values()])
		.filter(
			({ absolutePath, data }) => data.data.asyncType && chunkByPath.get(absolutePath) === chunk,
		)
		.map(({ absolutePath }) => chunk.graph.dependencies.get(absolutePath));
}

const startOf = new WeakMap();

function modulesOfStart({ graph }) {
	const entries = [...graph.entryPoints, firstScreen].map((path) => graph.dependencies.get(path));
	const known = startOf.get(graph) ?? neededBy(entries, graph);
	startOf.set(graph, known);
	return known;
}

const changedBundler =
	'Expo no longer puts its scripts together as scripts/startScript.js expects, so the start would grow';

/**
 * Expo lets browsers load at the start whatever two later screens have in common, large libraries too. Here each of
 * these screens brings it along; of what comes twice the first one counts.
 */
function keepStartSmall({ serializer }) {
	const { getAsyncChunkTargets } = Chunk?.prototype ?? {};
	assert(getAsyncChunkTargets, changedBundler);
	// The first that is asked of a chunk once all are put together.
	Chunk.prototype.getAsyncChunkTargets = function arranged(chunkByPath) {
		const start = modulesOfStart(this);
		if (this.isVendor) {
			const kept = neededBy(screensWithoutScript(this, chunkByPath), this.graph, new Set(start));
			for (const module of this.deps) if (!kept.has(module)) this.deps.delete(module);
		} else if (this.isAsync && !this.sealed) {
			for (const module of neededBy(this.entries, this.graph)) {
				if (!start.has(module)) this.deps.add(module);
			}
		}
		return getAsyncChunkTargets.call(this, chunkByPath);
	};

	const { customSerializer } = serializer;
	serializer.customSerializer = async (entry, preModules, graph, options) => {
		const written = await customSerializer(entry, preModules, graph, options);
		assert(!options.serializerOptions?.exporting || startOf.has(graph), changedBundler);
		return written;
	};
}

module.exports = { keepStartSmall };
