import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { Context } from 'hono';
import { Hono } from 'hono';
import { takeFault } from './faults';
import { readFields } from './fields';
import type { Operation } from './Operation';
import { sessionOf } from './sessions';

const pause = (milliseconds: number) => new Promise((done) => setTimeout(done, milliseconds));

const folders = ['api', 'hotels'];

/** `login.php` is answered by `api/login.ts`, which exports one operation for each method that it takes. */
async function operationFor(name: string, method: string): Promise<Operation | undefined> {
	const folder = folders.find((one) => existsSync(join(__dirname, one, `${name}.ts`)));
	if (!folder) return undefined;
	const operations: Partial<Record<string, Operation>> = await import(`./${folder}/${name}.ts`);
	return operations[method];
}

async function fieldsOf({ req }: Context) {
	const query = new URL(req.url).search.slice(1);
	return readFields(req.method === 'GET' ? query : `${query}&${await req.text()}`);
}

export const operations = new Hono().all('/:file{[a-z_]+\\.php}', async (context) => {
	const file = context.req.param('file');
	const fault = takeFault(context, file);
	if (fault?.delay) await pause(fault.delay);
	if (fault?.status) return new Response('Told to fail.', { status: fault.status });
	if (fault?.text !== undefined) return context.text(fault.text);

	const operation = await operationFor(file.replace('.php', ''), context.req.method);
	if (!operation) return context.json({ success: false, message: `Unknown: ${file}` }, 404);
	const fields = await fieldsOf(context);
	const reply = await operation({ fields, session: sessionOf(context), context });
	return reply instanceof Response ? reply : context.json({ ...reply, ...fault?.reply });
});
