/*
 * Connects the payer's routes and two operator commands to the parts that do the work. A request
 * is first resolved to a charge that its user may open; then the limits are checked, the course
 * records the choice, and the outside wallet may start a transfer. The routes answer with the
 * charge as its payer sees it after the change. The operator's commands act on the same wallet and
 * list, so they affect payments made through the routes.
 */
import type { FastifyRequest } from 'fastify';
import type { PaymentChoice } from '@/features/merchant/payment/records';
import { proofs } from '../../account/proofs';
import { said } from '../../core/languages';
import { missing, refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { marketPrices } from '../../market';
import { isWaiting } from './charge';
import { chargeCourse } from './chargeCourse';
import { chargeList } from './chargeList';
import { outsideWallet } from './outsideWallet';
import { refusalFor } from './quota';

const PATH = '/api/v1/payer/merchant_charges/:ref';

/** Paying somebody who asked for it. */
export const chargeRequests: SandboxFeature = sandbox => {
  const { api, operator } = sandbox;
  const charges = chargeList(sandbox);
  const market = marketPrices(sandbox);
  const course = chargeCourse(sandbox);
  const wallet = outsideWallet(sandbox);
  const asked = (request: FastifyRequest) => charges.own(signedIn(request), (request.params as { ref: string }).ref);

  api.get(PATH, async request => charges.readOwn(asked(request)));
  api.post<{ Body: PaymentChoice }>(`${PATH}/pay`, async (request, reply) => {
    const charge = asked(request);
    const { coin_currency, coin_amount } = charge.facts;
    // Limits are in USDT, so a charge in another coin is judged by its worth at the current price.
    const worth = market.inUsdt(coin_currency, coin_amount);
    const refusal = refusalFor(
      worth.toNumber(),
      signedIn(request),
      request.body.payment_method === 'vantorix_coin_wallet',
    );
    if (refusal) return reply.code(422).send(refusal);
    // Whichever way they choose: what comes in later goes to the shop by itself.
    course.pay(charge, request.body, () => {
      const coin = `${coin_amount} ${coin_currency.toUpperCase()}`;
      const shop = charge.merchant.record.username;
      proofs(sandbox).demand(request, said(`Pay ${coin} to ${shop}`, `Trả ${coin} cho ${shop}`));
    });
    // Called for all ways to pay, as it does nothing unless the charge waits for `deposit_coin`.
    // It reads that from the charge, hence after `course.pay`.
    wallet.send(charge);
    return charges.readOwn(charge);
  });
  api.post(`${PATH}/reset_payment_method`, async request => {
    const charge = asked(request);
    course.resetMethod(charge);
    return charges.readOwn(charge);
  });
  api.post(`${PATH}/confirm_coin_deposited`, async request => {
    const charge = asked(request);
    wallet.send(charge);
    return charges.readOwn(charge);
  });

  operator.add(
    {
      name: 'next-charge-deposit',
      group: 'Shops',
      label: 'Of the next payment from outside, send only so many percent, or more than 100 (0: it never comes)',
      fields: { percent: '60' },
      run({ percent }) {
        const part = Number(percent);
        // Written as a negation so that text which is no number is refused too: NaN fails both
        // comparisons.
        if (!(part >= 0 && part <= 1000)) refuse(`"${percent}" is no percentage`);
        wallet.sendNext(part);
      },
    },
    {
      name: 'end-charge',
      group: 'Shops',
      label: "Let the time to pay run out; without a reference, the newest charge's",
      fields: { ref: '' },
      run({ ref }) {
        // Skips charges whose payer is played by the sandbox. A till without a payer still counts.
        const charge = ref ? charges.find(ref) : charges.all().find(one => isWaiting(one) && !one.payer?.played);
        if (!charge) missing('There is no charge yet');
        charges.cancel(charge);
      },
    },
  );
};
