const assert = require('node:assert');
const { resolve } = require('node:path');
const { Chunk } = require('@expo/metro-config/build/serializer/serializeChunks');

/** Loaded at every start. */
const firstScreen = resolve(__dirname, '../src/app/HeadlessCheck.tsx');

/** All modules that these import, directly or indirectly, except by `import()`. */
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
 * Screens that another screen also imports directly. Expo creates no script for them, and expects
 * them in the start script.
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
 * For browsers, Expo moves everything that two lazy screens share into the start script, including
 * large libraries. This puts it into the scripts of these screens instead; when both are loaded,
 * the first copy is used.
 */
function keepStartSmall({ serializer }) {
	const { getAsyncChunkTargets } = Chunk?.prototype ?? {};
	assert(getAsyncChunkTargets, changedBundler);
	// Expo calls this method first after it has assembled all chunks.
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
