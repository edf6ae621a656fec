/*
 * Answers requests for card prices and begins payments for the signed-in user. A payment goes
 * through payments.begin, which checks the quote and stores the return address. The answer then
 * carries what the browser has to post to the page in partnerPage.ts, with amounts taken from the
 * stored quote and not from the request.
 */
import type { SimplexPaymentData, SimplexPaymentRequest, SimplexQuoteRequest } from '@/features/buy/card/records';
import { isFromPhone } from '../../core/isFromPhone';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { serverSettings } from '../../environment/settings';
import { ownAddresses } from '../../wallet/ownAddresses';
import { cardPayments } from './payments';
import { cardSettings } from './settings';

const DONE = 'simplex/create/payment_status';

/** Prices and payments for coin that is bought with a card. */
export const cardPurchases: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const payments = cardPayments(sandbox);
  serverSettings(sandbox).bring(cardSettings);

  api.post<{ Body: SimplexQuoteRequest }>('/api/v1/simplex/quotes', async ({ body }) => payments.quote(body));

  api.post<{ Body: SimplexPaymentRequest }>(
    '/api/v1/simplex/payments',
    async (request): Promise<SimplexPaymentData> => {
      const owner = signedIn(request);
      const { country_code = 'vn', email } = owner.record;
      // Built from the request, so the partner's page and the way back are on the host that the
      // user came by.
      const site = `${request.protocol}://${request.host}`;
      const page = `/home/${country_code}/${DONE}`;
      // A phone gets the page wrapped as a link, such as
      // /phone?link=/home/vn/simplex/create/payment_status. This has to be known before begin,
      // which keeps it for the redirect.
      const return_url = site + (isFromPhone(request) ? `/phone?link=${page}` : page);
      const { id: payment_id, quote } = payments.begin(owner, request.body, return_url);
      return {
        ...{ quote_id: quote.quote_id, payment_id, payment_post_url: `${site}/sandbox/card-partner` },
        ...{
          version: '1',
          partner: 'vantorix',
          payment_flow_type: 'wallet',
          user_id: String(owner.id),
          return_url,
          email,
        },
        destination_wallet: {
          address: ownAddresses(sandbox).of(owner, quote.coin)[0]?.address ?? '',
          currency: quote.coin,
        },
        fiat_total_amount: { amount: quote.fiat_amount, currency: quote.fiat },
        digital_total_amount: { amount: quote.coin_amount, currency: quote.coin },
      };
    },
  );
};
