/*
 * Builds the links that a shop's own website can show: a checkout for its first ware, an order for
 * each of its products, and a page for any amount.
 */
import type { Sandbox } from '../../core/sandbox';
import { productBook } from '../owner/productBook';
import type { Place } from '../shops/wares';

/** Links by which a shop lets customers pay without a till. `home` is where its own website stands. */
export function waysIn(sandbox: Sandbox, { shop, wares, slug, takesBack }: Place, home: string) {
  const { username } = shop.owner.record;
  // A shop without wares gets an empty list here, and so no checkout link.
  const checkout = wares.slice(0, 1).map(({ name, price, currency }) => {
    // URLSearchParams escapes the values. A ware without a currency is priced in usdt, and the
    // return address is left out unless the shop takes customers back.
    const link = new URLSearchParams({
      merchant_username: username,
      ...(currency
        ? { fiat_currency: currency.toLowerCase(), fiat_amount: price }
        : { coin_currency: 'usdt', coin_amount: price }),
      description: name,
      ...(takesBack && { cancelled_or_completed_callback_url: `${home}/sandbox/shops/${slug}` }),
    });
    return { name: `Check out: ${name}`, path: `/merchant/checkout?${link}` };
  });
  const products = productBook(sandbox)
    .of(shop.owner)
    .map(({ facts }) => ({ name: `Order: ${facts.name}`, path: `/merchant/order/${facts.ref}` }));
  return [...checkout, ...products, { name: 'Pay any amount', path: `/merchant/pay/${username}` }];
}
