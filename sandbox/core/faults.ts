/*
 * Keeps a list of rules for trouble and applies them in a hook that runs before a request reaches
 * its handler. The operator's actions add rules, each good for a number of requests, or act
 * directly on domains, sockets and the clock. The rules live in memory, shared by the hook and the
 * actions.
 */
import { said } from './languages';
import type { SandboxFeature } from './sandbox';

/** Lets requests fail, wait or go unanswered, so that one can see how the app bears it. */
export const faults: SandboxFeature = ({ api, operator, rooms, clock, domains }) => {
  // `path` is a prefix, and an empty one matches everything the hook doesn't let by. Status 0
  // means no answer, 200 lets the request go on after its delay. Used-up rules stay, with `left`
  // at 0, until `heal`.
  let rules: { path: string; status: number; delay: number; left: number }[] = [];

  api.addHook('onRequest', async (request, reply) => {
    // Trouble is for the app: neither for this page nor for what is written into a page before there is an app.
    const isForPage = request.headers['x-for-page'] !== undefined;
    // A browser's preflight would otherwise use up a rule meant for the request after it.
    if (request.method === 'OPTIONS' || request.url.startsWith('/sandbox') || isForPage) return;
    // One rule per request, the oldest first: after `fail` and `delay` for the same path, once
    // each, the first request fails and the second waits.
    const rule = rules.find(one => request.url.startsWith(one.path) && one.left > 0);
    if (!rule) return;
    // Counted before the wait, so that requests arriving meanwhile can't use the same turn.
    rule.left -= 1;
    if (rule.delay > 0) await new Promise(resolve => setTimeout(resolve, rule.delay));
    if (rule.status === 0) return void request.raw.socket.destroy();
    if (rule.status !== 200)
      return reply.code(rule.status).send({
        message: said(
          "Vantorix can't respond right now. Please try again.",
          'Vantorix không phản hồi được lúc này. Vui lòng thử lại.',
        ),
      });
  });

  operator.add(
    {
      name: 'fail',
      group: 'Trouble',
      label: 'Fail the next requests (status 0: no answer at all)',
      fields: { path: '/api/v1/', status: '500', times: '1' },
      run: ({ path, status, times }) =>
        void rules.push({ path: path ?? '', status: Number(status), delay: 0, left: Number(times) }),
    },
    {
      name: 'delay',
      group: 'Trouble',
      label: 'Delay the next requests',
      fields: { path: '/api/v1/', ms: '3000', times: '1' },
      run: ({ path, ms, times }) =>
        void rules.push({ path: path ?? '', status: 200, delay: Number(ms), left: Number(times) }),
    },
    {
      name: 'domain-away',
      group: 'Trouble',
      label: 'Block one of the two API domains',
      fields: { domain: '1' },
      run: ({ domain }) => {
        domains.block(Number(domain));
        rooms.disconnect(0);
      },
    },
    {
      name: 'heal',
      group: 'Trouble',
      label: 'End all trouble',
      // A request already waiting out its delay still waits to the end, and the clock stays as it
      // was set.
      run: () => {
        rules = [];
        domains.unblockAll();
      },
    },
    {
      name: 'disconnect',
      group: 'Trouble',
      label: 'Drop the socket connections',
      fields: { seconds: '15' },
      run: ({ seconds }) => rooms.disconnect(Number(seconds)),
    },
    {
      name: 'advance',
      group: 'Time',
      label: 'Move time forward',
      fields: { minutes: '5' },
      run: ({ minutes }) => clock.advance(Number(minutes) * 60_000),
    },
    {
      name: 'hold-time',
      group: 'Time',
      label: 'Stop time, to look at what passes quickly (1), or let it run again (0)',
      fields: { holds: '1' },
      // Anything but "0" stops the clock.
      run: ({ holds }) => clock.hold(holds !== '0'),
    },
  );
};
