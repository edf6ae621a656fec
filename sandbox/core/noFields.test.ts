/*
 * Sends each POST, PUT and DELETE request that the exchange lists, apart from bans, as linh
 * without a body and with 1 for every path parameter. Answers of 500 and above are gathered first,
 * so one run names them all.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

test('a command that comes without its fields never fails inside', async () => {
  const failed: string[] = [];
  for (const name of exchange.requests.keys()) {
    const [method, path] = name.split(' ') as ['GET' | 'POST' | 'PUT' | 'DELETE', string];
    // Whoever asks for the last of these is locked out.
    if (method === 'GET' || path.endsWith('/ban')) continue;
    const { status, body } = await exchange.as('linh')(method, path.replace(/:\w+/g, '1'));
    if (status >= 500) failed.push(`${name}: ${body.message}`);
  }
  expect(failed).toEqual([]);
});
