/*
 * Marks on a person's record the coin beside which a reward waits, and serves the two things
 * behind that mark: a link, and the page to which it leads.
 */
import type { GiftBox } from '@/features/wallet/dashboard/wallets/gift-box/records';
import { said } from '../core/languages';
import { forPeople, type People } from '../core/people';
import { type SandboxFeature, signedIn } from '../core/sandbox';

/** Beside which of their coins a reward waits. */
const boxes: People<string> = { linh: 'usdt' };

/** Rewards lie on a site of their own. */
export const giftBoxes: SandboxFeature = sandbox => {
  const { api } = sandbox;
  forPeople(sandbox, boxes, ({ record }, coin) => {
    record.coin_gift_box_currency = coin;
  });
  // The link is built from the address the request came to, so it works on whichever host and port
  // the sandbox runs.
  api.get('/api/v1/gift_boxes', async (request): Promise<GiftBox> => {
    signedIn(request);
    return { link: `${request.protocol}://${request.host}/sandbox/gift-box` };
  });
  // Asks for no signed-in user, as the page shows nothing personal.
  api.get('/sandbox/gift-box', async (_, reply) =>
    reply.type('text/html; charset=utf-8').send(
      `<!doctype html><meta name="viewport" content="width=device-width"><title>Vantorix</title>
      <h1>${said('Your rewards', 'Phần thưởng của bạn')}</h1>
      <p>${said('Your next one comes with your next trade.', 'Phần thưởng tiếp theo sẽ đến cùng giao dịch tiếp theo.')}`,
    ),
  );
};
