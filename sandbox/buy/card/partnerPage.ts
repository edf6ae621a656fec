/*
 * Shows a posted payment form as a page with two buttons and records which one is pressed. The
 * form's payment_id must belong to a payment that was begun in payments.ts, which holds the shared
 * state. Either button posts to a route of its own, which settles the payment and sends the
 * browser to the return address stored with it.
 */
import type { SandboxFeature } from '../../core/sandbox';
import { outsidePage } from '../../wallet/fiat/outsidePage';
import { cardPayments } from './payments';

const PATH = '/sandbox/card-partner';

/** The site of the company that sells coin for cards. It takes a posted form, and sends people back. */
export const partnerPage: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const payments = cardPayments(sandbox);

  api.addContentTypeParser('application/x-www-form-urlencoded', { parseAs: 'string' }, (_, body, done) =>
    done(null, Object.fromEntries(new URLSearchParams(String(body)))),
  );
  api.post<{ Body: Record<string, string> }>(PATH, async ({ body }, reply) => {
    const facts = Object.fromEntries(Object.entries(body).map(([name, value]) => [name, decodeURI(value)]));
    const { id } = payments.find(facts.payment_id ?? '');
    return reply.type('text/html; charset=utf-8').send(
      outsidePage({
        title: 'Simplex',
        text: 'Pay with your card. This is what we were told:',
        facts,
        isFramed: true,
        choices: [
          { text: 'Pay', address: `${PATH}/${id}/paid`, isSent: true },
          { text: 'Refuse', address: `${PATH}/${id}/refused`, isSent: true },
        ],
      }),
    );
  });
  for (const outcome of ['paid', 'refused'] as const)
    api.post<{ Params: { id: string } }>(`${PATH}/:id/${outcome}`, async ({ params }, reply) => {
      const payment = payments.find(params.id);
      payments.decide(payment, outcome);
      // 303 makes the browser follow with a GET, so the button's POST isn't repeated at the return
      // address.
      return reply.redirect(payment.returnUrl, 303);
    });
};
