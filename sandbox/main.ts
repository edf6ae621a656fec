import { openExchange } from './exchange';

const option = (name: string) => {
  const at = process.argv.indexOf(`--${name}`);
  return at < 0 ? undefined : process.argv[at + 1];
};

/** The first port from `wanted` on that is free, or that the system gives. */
async function open(wanted: number, tries = 20): Promise<number> {
  const clock = option('clock');
  try {
    await openExchange({
      port: wanted,
      seed: Number(option('seed') ?? 1),
      start: clock ? Date.parse(clock) : Date.now(),
      env: option('env') ?? 'development',
      pages: option('pages') ?? '.build/web',
      domains: option('domains')?.split(',') ?? [],
    });
    return wanted;
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE' || tries === 0 || option('strict-port')) throw error;
    console.log(`Port ${wanted} is taken, trying ${wanted + 1}.`);
    return open(wanted + 1, tries - 1);
  }
}

open(Number(option('port') ?? process.env.PORT ?? 8080)).then(port => {
  const home = `http://localhost:${port}`;
  console.log(`
  Vantorix is open.

  Website      ${home}/
  Phone app    ${home}/phone
  Sandbox      ${home}/sandbox   (mails, codes and switches)

  Log in as linh@example.com, chidi@example.com, thandi@example.com or arjun@example.com;
  the login mail arrives on the sandbox page. Ctrl+C closes the exchange.
`);
  process.send?.({ port });
});
