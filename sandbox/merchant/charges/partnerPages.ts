import type { BuyCoinPartner } from '@/features/merchant/payment/records';
import { isFromPhone } from '../../core/isFromPhone';
import { missing, refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { secretCode } from '../../core/secrets';
import type { SandboxUser } from '../../core/users';
import { marketPrices } from '../../market';
import { inWords } from '../../wallet/fiat/money';
import { outsidePage } from '../../wallet/fiat/outsidePage';
import type { Charge } from './charge';
import { chargeCourse } from './chargeCourse';
import { chargeList } from './chargeList';
import { partnerOffers } from './partnerOffers';

interface Purchase {
  charge: Charge;
  /** Who gets the coin, whoever has opened the charge of a till meanwhile. */
  payer: SandboxUser;
  offer: BuyCoinPartner;
  /** Where the payer came from. */
  back: string;
  isOver?: boolean;
}

/** Companies outside from which the coin of a charge is bought: they take the money and send the coin. */
export const partnerPages: SandboxFeature = sandbox => {
  const { api, ledger } = sandbox;
  const charges = chargeList(sandbox);
  /** By words that nobody guesses: whoever has the address of a page may pay there. */
  const purchases = new Map<string, Purchase>();
  type Asked = { Params: { key: string; answer: string } };
  const find = (key: string) => {
    const purchase = purchases.get(key);
    if (!purchase) missing('There is no such payment.', 'Không có khoản thanh toán này.');
    return purchase;
  };

  api.post<{ Params: { ref: string }; Body: Partial<BuyCoinPartner> }>(
    '/api/v1/payer/merchant_charges/:ref/buy_coin_from_partner',
    async request => {
      const payer = signedIn(request);
      const charge = charges.own(payer, request.params.ref);
      const offer = partnerOffers(marketPrices(sandbox), charge).find(({ name }) => name === request.body.name);
      if (!offer) refuse('This partner is closed right now.', 'Đối tác này hiện đang đóng.');
      const key = secretCode(16);
      const page = `/payments/${charge.facts.ref}`;
      const back = isFromPhone(request) ? `/phone?link=${encodeURIComponent(page)}` : page;
      purchases.set(key, { charge, payer, offer, back });
      return { redirect_url: `${request.protocol}://${request.host}/sandbox/partners/${key}` };
    },
  );
  api.get<Asked>('/sandbox/partners/:key', async (request, reply) => {
    const { key } = request.params;
    const { offer, charge } = find(key);
    const price = inWords(offer.fiat_amount, offer.fiat_currency);
    return reply.type('text/html; charset=utf-8').send(
      outsidePage({
        title: offer.name,
        text: `${offer.coin_amount} ${charge.facts.coin_currency.toUpperCase()} for ${price}`,
        choices: [
          { text: `Pay ${price}`, address: `/sandbox/partners/${key}/paid`, isSent: true },
          { text: 'Cancel', address: `/sandbox/partners/${key}/cancel`, isSent: true },
        ],
      }),
    );
  });
  api.post<Asked>('/sandbox/partners/:key/:answer', async (request, reply) => {
    const purchase = find(request.params.key);
    const { charge, payer, offer } = purchase;
    if (request.params.answer === 'paid' && !purchase.isOver) {
      purchase.isOver = true;
      ledger.deposit(payer.id, charge.facts.coin_currency, offer.coin_amount, { type: 'deposit' });
      // Who waits for a deposit has just got one. Who has chosen the wallet meanwhile just owns the coin.
      if (charge.payer === payer && charge.facts.payment_method === 'buy_coin')
        chargeCourse(sandbox).receive(charge, offer.coin_amount);
    }
    return reply.redirect(purchase.back, 303);
  });
};
