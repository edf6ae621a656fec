/*
 * Tries price alerts from end to end: a user makes them over the API, the operator moves the price
 * of ETH, and the effect is read back from the alerts, the notifications and the outbox. The
 * helpers ask anew on each call, so a check sees what the last move did.
 */
import { useExchange } from '../testing';

const exchange = useExchange();
const PATH = '/api/v1/price_alerts';

const wanted = {
  coin_currency: 'eth',
  fiat_currency: 'vnd',
  price_type: 'price_rises_above',
  fiat_amount: 100_000_000, // about 3,937 US dollars
  market_fiat_amount: '79000000',
};
const linh = () => exchange.as('linh');
const kept = async (id: number) =>
  (await linh()('GET', PATH)).body.price_alerts.find((one: { id: number }) => one.id === id);
const setPrice = (usd: number) => exchange.operate('set-price', { coin: 'eth', usd: String(usd) });
/**
 * Keeps only the notices that lead to the ETH alert, as the user may have others.
 */
const news = async () => {
  const { notifications } = (await linh()('GET', '/api/v1/notifications/')).body;
  return notifications.filter(({ path }: { path: string }) => path === '/home/vn/price-alert?coin=eth');
};

test('an alert fires once when its price is reached, and again only when that is crossed anew', async () => {
  const { id } = (await linh()('POST', PATH, wanted)).body;
  await setPrice(3900);
  expect(await kept(id)).toMatchObject({ active: true });
  await setPrice(4000);
  expect(await kept(id)).toMatchObject({ active: false });
  expect(await news()).toMatchObject([{ message: 'ETH has risen to 100,000,000 VND.' }]);
  const { letters } = (await linh()('GET', '/sandbox/api/outbox')).body;
  expect(letters).toContainEqual(expect.objectContaining({ kind: 'push', to: 'linh' }));

  // Switched on at 4,000, already above the target, the alert has to wait, and 4,100 does not fire
  // it. The fall to 3,900 makes it ready, and the return to 4,000 brings the second notice.
  await linh()('POST', `${PATH}/${id}/enable`, {});
  await setPrice(4100);
  expect(await kept(id)).toMatchObject({ active: true });
  await setPrice(3900);
  await setPrice(4000);
  expect(await news()).toHaveLength(2);
});

test("one that is off says nothing, and nobody touches somebody else's", async () => {
  const { id } = (await linh()('POST', PATH, { ...wanted, price_type: 'price_drops_to', fiat_amount: 50_000_000 }))
    .body;
  const chidi = exchange.as('chidi');
  // 404 because an alert is sought among the asker's own, where this one is not.
  expect((await chidi('POST', `${PATH}/${id}/disable`, {})).status).toBe(404);
  expect((await chidi('DELETE', `${PATH}/${id}`)).status).toBe(404);
  await linh()('POST', `${PATH}/${id}/disable`, {});
  // Far below the 50,000,000 dong of the alert, so it would have fired had it been on.
  await setPrice(1000);
  expect(await news()).toEqual([]);
});

test('there is an end to it', async () => {
  // This user starts without alerts, so ten of the eleven fit.
  const answers = await Promise.all(Array.from({ length: 11 }, () => exchange.as('thandi')('POST', PATH, wanted)));
  expect(answers.map(({ status }) => status)).toEqual([...Array(10).fill(200), 422]);
});
