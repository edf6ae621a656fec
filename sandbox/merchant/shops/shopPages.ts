/*
 * Plays the shops' own websites: a list of shops, a page of wares for each, the till and the page
 * that customers return to. Selling a ware makes a charge for the shop's owner and redirects to
 * the till under the charge's `ref`. The till shows a code and links for paying, and its script
 * keeps asking the state route, which answers with `howItStands`. Nothing here takes the payment
 * itself.
 */
import type { FastifyReply } from 'fastify';
import QRCode from 'qrcode';
import { asText } from '../../../site/template';
import { said } from '../../core/languages';
import { missing } from '../../core/refuse';
import type { SandboxFeature } from '../../core/sandbox';
import { inWords } from '../../wallet/fiat/money';
import { chargeList } from '../charges/chargeList';
import { waysIn } from '../orders/waysIn';
import { howItStands } from './howItStands';
import { shopList } from './shopList';
import { liveState, shopPage } from './shopPage';
import { placesOf } from './wares';

/** Shops outside the exchange: their tills ask for money, send customers to pay it and take them back. */
export const shopPages: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const charges = chargeList(sandbox);
  const places = placesOf(shopList(sandbox));
  // `shopPage` escapes the title but puts the body in as it is, so names and descriptions must go
  // through `asText` before they get here.
  const show = (reply: FastifyReply, title: string, body: string) =>
    reply.type('text/html; charset=utf-8').send(shopPage(title, body));
  const find = (slug: string) => {
    const place = places.find(one => one.slug === slug);
    if (!place) missing('There is no such shop.', 'Không có cửa hàng này.');
    return place;
  };
  type OfShop = { Params: { slug: string } };
  type OfCharge = { Params: { ref: string } };

  api.get('/sandbox/shops', async (_, reply) =>
    show(
      reply,
      said('Shops that take coins', 'Cửa hàng nhận coin'),
      `<h1>${said('Shops that take coins', 'Cửa hàng nhận coin')}</h1>${places
        .map(
          ({ slug, shop }) =>
            `<a class="ware" href="/sandbox/shops/${slug}">${said('Open a till', 'Mở quầy thu ngân')}: ${asText(shop.name)}</a>`,
        )
        .join('')}`,
    ),
  );
  // Fastify prefers a fixed address to one with a parameter, so this isn't taken for a shop's
  // slug.
  api.get('/sandbox/shops/tea-house.svg', async (_, reply) => reply.type('image/svg+xml').send(LOGO));

  api.get<OfShop>('/sandbox/shops/:slug', async (request, reply) => {
    const place = find(request.params.slug);
    const { shop, wares, slug } = place;
    // A ware is addressed by its place in the list, so the sale route has to read the same list in
    // the same order.
    const buttons = wares.map(({ name, price, currency }, at) => {
      const cost = currency ? inWords(price, currency) : `${price} USDT`;
      // The form has no fields, but it is still a POST with a content type. Fastify reads
      // `text/plain` by itself, but not the encoding that forms use by default.
      return `<form method="post" enctype="text/plain" action="/sandbox/shops/${slug}/sales/${at}">
<button><span>${asText(name)}</span><b>${cost}</b></button></form>`;
    });
    const links = waysIn(sandbox, place, `${request.protocol}://${request.host}`).map(
      ({ name, path }) => `<a class="ware" href="${asText(path)}">${asText(name)}</a>`,
    );
    return show(
      reply,
      shop.name,
      `<h1>${asText(shop.name)}</h1><p>${said('What does the customer buy?', 'Khách mua gì?')}</p>${buttons.join('')}
<h2>${said('On its website', 'Trên trang web')}</h2>${links.join('')}`,
    );
  });

  api.post<{ Params: { slug: string; ware: string } }>('/sandbox/shops/:slug/sales/:ware', async (request, reply) => {
    const { shop, wares, takesBack } = find(request.params.slug);
    // A number past the end finds nothing, and neither does text, which becomes NaN. Both end as
    // not for sale.
    const ware = wares[Number(request.params.ware)];
    if (!ware) missing('This is not for sale.', 'Món này không bán.');
    const { name: description, price, currency, sentTo } = ware;
    // A ware with a currency is charged in fiat: 3500 NGN becomes `fiat_amount` 3500 and
    // `fiat_currency` ngn. One without is charged in coin, so a paperback has a `coin_amount` of
    // 12.
    const cost = currency ? { fiat_amount: price, fiat_currency: currency.toLowerCase() } : { coin_amount: price };
    // Undefined for wares without `sentTo`, and spreading that adds nothing to the charge.
    const outside = sentTo && { coin_address: sentTo, coin_layer: 'tron' };
    const charge = charges.make({ merchant: shop.owner, description, ...cost, ...outside });
    const { ref } = charge.facts;
    const page = `${request.protocol}://${request.host}/sandbox/shops/charges/${ref}/thanks`;
    // The address to return to holds the charge's `ref`, which is there only once the charge is
    // made. That is why it is added in a second step.
    if (takesBack) charges.change(charge, { cancelled_or_completed_redirect_url: page });
    // 303 makes the browser fetch the till with GET, so reloading it doesn't sell the ware again.
    return reply.redirect(`/sandbox/shops/charges/${ref}`, 303);
  });

  /** The till, which the customer sees too. */
  api.get<OfCharge>('/sandbox/shops/charges/:ref', async (request, reply) => {
    const { merchant_name: name, ...charge } = charges.read(charges.find(request.params.ref));
    const path = `/merchant/confirm/${charge.ref}`;
    // The code is scanned by another device, so it needs the full address with protocol and host.
    // The links on the page do with the path.
    const code = await QRCode.toString(`${request.protocol}://${request.host}${path}`, { type: 'svg', margin: 2 });
    // The script in `liveState` looks for the class `ask` and hides that block once the tone is no
    // longer `waiting`, so nobody is asked to pay a closed charge.
    return show(
      reply,
      name,
      `<h1>${asText(name)}</h1><p>${asText(charge.description ?? '')}: <b>${charge.coin_amount} ${charge.coin_currency.toUpperCase()}</b></p>
${liveState(charge.ref)}
<div class="ask"><div class="code">${code}</div>
<p><a class="pay" href="${path}">${said('Pay on this device', 'Thanh toán trên máy này')}</a></p>
<p><small><a href="/phone?link=${encodeURIComponent(path)}">${said('Pay in the phone app', 'Thanh toán trong ứng dụng')}</a></small></p></div>
<a href="/sandbox/shops">${said('Next customer', 'Khách tiếp theo')}</a>`,
    );
  });
  // The script reads `tone`, `title` and `text` from this answer, and uses the tone as a class for
  // the colours.
  api.get<OfCharge>('/sandbox/shops/charges/:ref/state', async ({ params }) =>
    howItStands(charges.read(charges.find(params.ref))),
  );
  /** Where the customer comes back to. The shop asks the exchange, not the customer, whether it was paid. */
  api.get<OfCharge>('/sandbox/shops/charges/:ref/thanks', async ({ params }, reply) => {
    const { merchant_name: name, ref } = charges.read(charges.find(params.ref));
    return show(
      reply,
      name,
      `<h1>${said(`Welcome back to ${asText(name)}`, `Chào mừng bạn trở lại ${asText(name)}`)}</h1>${liveState(ref)}`,
    );
  });
};

/**
 * The drawing has lines and no fill, which its parts inherit. The text turns both round, or its
 * letters would be outlines.
 */
const LOGO = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 178 56" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round">
<path d="M10 22h26v10a12 12 0 0 1-12 12h-2a12 12 0 0 1-12-12zM36 25h3a6 6 0 0 1 0 12h-4M17 15c0-4 4-4 4-8M26 15c0-4 4-4 4-8"/>
<text x="58" y="36" fill="#fff" stroke="none" font-family="Georgia,serif" font-size="24">Tea house</text></svg>`;
