/*
 * Runs the real server as a process of its own before a small exchange made here, and checks that
 * it ends in order: a request already passed on gets its answer before the process exits.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

test('told to end by everybody at once, the server still answers the command that is under way', async () => {
  const exchange = createServer((request, response) => {
    // The command is left unanswered and its response handed to the test, which decides when it
    // ends.
    if (request.method === 'POST') exchange.emit('command', response);
    else response.end('{}');
  }).listen(0);
  await once(exchange, 'listening');
  const pages = mkdtempSync(join(tmpdir(), 'site-'));
  writeFileSync(join(pages, 'index.html'), '');
  const api = `http://localhost:${(exchange.address() as AddressInfo).port}`;
  const started = ['--import', 'tsx', 'site/main.ts', '--api', api, '--port', '0', '--pages', pages];
  const site = spawn(process.execPath, started, { stdio: ['ignore', 'pipe', 'inherit'] });

  const [said] = await once(site.stdout, 'data');
  const [address = ''] = /http:\/\/localhost:\d+/.exec(String(said)) ?? [];
  // Not awaited yet, as the answer comes only after the signals.
  const answer = fetch(`${address}/api/v1/trades`, { method: 'POST', body: '{}' });
  const [response] = (await once(exchange, 'command')) as [ServerResponse];
  for (const signal of ['SIGTERM', 'SIGTERM', 'SIGINT'] as const) {
    site.kill(signal);
    await new Promise(resolve => setTimeout(resolve, 50));
  }
  response.end('"traded"');
  expect(await (await answer).json()).toBe('traded');
  // Code 0 and no signal mean that the process ended by itself and was not killed.
  expect(await once(site, 'exit')).toEqual([0, null]);
  exchange.close();
  rmSync(pages, { recursive: true });
}, 60_000);
