import { siteWithApp } from './site';
import { startServer } from './startServer';

const port = Number(process.env.PORT ?? 4200);

startServer(siteWithApp('dist/web'), port).then(
	({ address: served }) => {
		// `npm run dev` stands in front of this server.
		const address = process.env.TARVOLIN_ADDRESS ?? served;
		console.log(`
  Tarvolin is ready.

  On a phone, with a panel for what happens to one:  ${address}/panel/
  The app alone:                                     ${address}/

  Ctrl+C stops it.
`);
	},
	(error: NodeJS.ErrnoException) => {
		if (error.code !== 'EADDRINUSE') throw error;
		console.error(`
  Port ${port} is in use, perhaps by this command in another window.
  End that program, or choose another port:  PORT=${port + 1} npm start
`);
		process.exitCode = 1;
	},
);
