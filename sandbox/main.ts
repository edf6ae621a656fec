/*
 * Starts the sandbox exchange from the command line. Options are read and checked first, then the
 * exchange is opened, moving on to the next port when one is taken, and at last the addresses are
 * printed.
 */
import { parseArgs } from 'node:util';
import { openExchange } from './exchange';

const usage = `
  --port 8080          where the exchange opens; when the port is taken, the next free one serves
  --strict-port        fail instead when it is taken
  --seed 1             another number makes other traders, offers and prices
  --clock 2026-01-31   the day on which the sandbox's time begins
  --env development    "production" or "test" changes what the pages believe they are built for
  --pages .build/web   the folder of the built pages, or the address of a development server
`;

function readOptions() {
  try {
    // `parseArgs` throws on an unknown option, which ends in the catch below with the usage text.
    // Stray words without dashes are let through.
    const { values } = parseArgs({
      allowPositionals: true,
      options: {
        port: { type: 'string', default: process.env.PORT ?? '8080' },
        'strict-port': { type: 'boolean', default: false },
        seed: { type: 'string', default: '1' },
        clock: { type: 'string', default: new Date().toISOString() },
        env: { type: 'string', default: 'development' },
        pages: { type: 'string', default: '.build/web' },
      },
    });
    const port = Number(values.port);
    const seed = Number(values.seed);
    const start = Date.parse(values.clock);
    // Written as a negated range so that NaN fails too: "abc" becomes NaN, and both comparisons
    // are false. Port 0 passes and lets the system choose a free one.
    if (!(port >= 0 && port < 65536)) throw new Error(`"${values.port}" is no port`);
    if (!Number.isInteger(seed)) throw new Error(`"${values.seed}" is no whole number`);
    if (Number.isNaN(start)) throw new Error(`"${values.clock}" is no date`);
    return {
      port,
      seed,
      start,
      env: values.env,
      pages: values.pages,
      bankSecret: process.env.BANK_SECRET,
      strictPort: values['strict-port'],
    };
  } catch (error) {
    console.error(`${(error as Error).message}. The options are:\n${usage}`);
    process.exit(1);
  }
}

/**
 * With 20 further tries from 8080, the last port tried is 8100.
 */
async function open({ strictPort, ...options }: ReturnType<typeof readOptions>, tries = 20): Promise<number> {
  try {
    // The port comes from the opened exchange, since it can differ from the one asked for.
    return (await openExchange(options)).port;
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
    if (strictPort || tries === 0) {
      console.error(`Port ${options.port} is taken. Another one can be chosen with --port.`);
      process.exit(1);
    }
    console.log(`Port ${options.port} is taken, trying ${options.port + 1}.`);
    // `port` stands after the spread, so it replaces the taken one.
    return open({ strictPort, ...options, port: options.port + 1 }, tries - 1);
  }
}

open(readOptions()).then(port => {
  const home = `http://localhost:${port}`;
  console.log(`
  Vantorix is open.

  Website      ${home}/
  Phone app    ${home}/phone
  Sandbox      ${home}/sandbox   (mails, codes and switches)

  Log in as linh@example.com, chidi@example.com, thandi@example.com or arjun@example.com;
  the login mail arrives on the sandbox page. Ctrl+C closes the exchange.
`);
  // `process.send` exists only when another Node process started this one with a message channel;
  // that process learns the real port here.
  process.send?.({ port });
});
