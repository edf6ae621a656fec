/*
 * Serves the three steps of paying a shop without an account: look at the shop, make a charge from
 * a link or a form, and read that charge by its ref. The first two find the shop through
 * merchantNamed. The amount passes checkLink before the handler runs and priceOf within it, and
 * the return address is compared with the shop's sites before the charge is made.
 */
import type { NamedShop } from '@/features/merchant/entries/by-name/records';
import type { MerchantCheckoutRequest } from '@/features/merchant/entries/checkout/records';
import { isWebAddress } from '@/platform/allowedAddress';
import { isWithinSite } from '@/platform/isWithinSite';
import { missing, refuse } from '../../core/refuse';
import type { SandboxFeature } from '../../core/sandbox';
import { chargeList } from '../charges/chargeList';
import { registrations } from '../registration/registrations';
import { shopList } from '../shops/shopList';
import { checkLink, priceOf, type SnakeCaseRequest } from './priceOf';

/** Somebody comes to pay a shop. They need no account until they do. */
export const checkouts: SandboxFeature = sandbox => {
  const { api, users } = sandbox;
  const charges = chargeList(sandbox);

  // A user without the right to charge gives undefined, just as an unknown name does, so both get
  // the same answer.
  const merchantNamed = (username: string) => {
    const merchant = users.byName(username);
    return merchant?.record.allowed_payment_gateway_features?.includes('charge') ? merchant : undefined;
  };

  api.get<{ Params: { username: string } }>(
    '/api/v1/payer/merchants/:username',
    async ({ params }): Promise<NamedShop> => {
      const merchant = merchantNamed(params.username);
      if (!merchant) return missing("We can't find this shop.", 'Không tìm thấy cửa hàng này.');
      const { name, logo_url } = shopList(sandbox).of(merchant);
      return {
        username: params.username,
        merchant_name: name,
        merchant_logo_url: logo_url,
        merchant_verified: registrations(sandbox).last(merchant)?.status === 'approved',
      };
    },
  );
  // preValidation runs when the body has been parsed but before the handler, so an unreadable
  // amount in a link is answered with the advice to ask the shop, ahead of any message from
  // priceOf.
  api.post<{ Body: MerchantCheckoutRequest & SnakeCaseRequest }>(
    '/api/v1/payer/merchant_checkouts',
    { preValidation: async ({ body }) => checkLink(body) },
    async ({ body, protocol, host }) => {
      const { merchantUsername = body.merchant_username ?? '', description } = body;
      const merchant = merchantNamed(merchantUsername);
      if (!merchant) return refuse("We can't find this shop.", 'Không tìm thấy cửa hàng này.');
      // Anybody can write such a link. It leads customers back to the shop's own site, or to nobody's.
      const sites = [
        registrations(sandbox).last(merchant)?.website_url,
        shopList(sandbox).of(merchant).website_url,
        `${protocol}://${host}/sandbox/shops`, // where the sandbox plays such sites
      ];
      const wayBack = body.cancelledOrCompletedCallbackUrl;
      // Only web addresses are compared; a site that the shop hasn't given is skipped. With a shop
      // at pagebound.example, a way back to pagebound.example/thanks stays and one to
      // pagebound.example.evil.example is dropped, while the charge is made in both cases.
      const isForeign = isWebAddress(wayBack) && !sites.some(site => site && isWithinSite(site, wayBack));
      const charge = charges.make({
        merchant,
        ...priceOf(body),
        description,
        cancelled_or_completed_redirect_url: isForeign ? undefined : wayBack,
      });
      return charges.read(charge);
    },
  );

  // A stranger learns what is to be paid, and nothing of who pays.
  api.get<{ Params: { ref: string } }>('/api/v1/payer/merchant_charges/anonymous/:ref', async ({ params }) => {
    // Whatever else charges.read gives is passed on, so a field that tells something of the payer
    // has to be named here to stay out.
    const { deposit_addresses: _, payer_username: __, ...rest } = charges.read(charges.find(params.ref));
    return rest;
  });
};
