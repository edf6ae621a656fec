/** How much of one core the page server needs for a thousand people who open the front page. */
import { fork } from 'node:child_process';
import { Agent, get } from 'node:http';
import { createRequire } from 'node:module';
import { fileURLToPath } from 'node:url';
import { at } from './ground.mjs';

const VISITORS = 1000;
const AT_ONCE = 50;
/** Node has translated by then what runs often. */
const WARM = 3;

const file = fileURLToPath(import.meta.url);

/** The server in a process of its own tells where it opened, and at each word how long it has worked, in ms. */
async function serve(api) {
  await import('tsx');
  const { openServer } = createRequire(import.meta.url)('../site/server.ts');
  const { port } = await openServer({ port: 0, api, pages: at('.build/web'), settings: {} });
  process.on('message', () => {
    const { user, system } = process.cpuUsage();
    process.send((user + system) / 1000);
  });
  process.send(port);
}
if (process.argv[1] === file) await serve(process.argv[2]);

export async function measureVisitors(api) {
  const server = fork(file, [api]);
  const told = () => new Promise(resolve => server.once('message', resolve));
  const port = await told();
  const agent = new Agent({ keepAlive: true, maxSockets: AT_ONCE });
  const headers = { 'accept-encoding': 'br', 'accept-language': 'vi-VN' };
  const visit = () =>
    new Promise((resolve, reject) => {
      get({ port, agent, headers }, answer => answer.resume().on('end', resolve)).on('error', reject);
    });
  const worked = () => {
    const time = told();
    server.send('time');
    return time;
  };
  let times = [];
  for (let round = 0; round <= WARM; round += 1) {
    const before = await worked();
    await Promise.all(Array.from({ length: VISITORS }, visit));
    times = [before, await worked()];
  }
  agent.destroy();
  server.kill();
  return times[1] - times[0];
}
