/*
 * Reads and changes the public profile of a merchant, which is put together from two sources.
 * Name, logo and ways to pay come from the shop, while site, phone and country come from the
 * newest registration. Changes go to the shop alone, and without an approved registration neither
 * route answers with a profile.
 */
import type { PaymentMethod } from '@/features/merchant/payment/records';
import type { MerchantProfile, ProfileChanges } from '@/features/merchant/profile/records';
import { missing, refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { serverSettings } from '../../environment/settings';
import { registrations } from '../registration/registrations';
import { shopList } from '../shops/shopList';

const PATH = '/api/v1/merchant_profiles';
/**
 * Both the list that the settings publish and the one that changes are checked against, so the two
 * can't drift apart.
 */
const WAYS: PaymentMethod[] = ['buy_coin', 'vantorix_coin_wallet', 'deposit_coin'];

/** How a merchant's customers see the shop. */
export const profile: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const shops = shopList(sandbox);
  serverSettings(sandbox).bring({
    merchant_profile_acceptable_payment_options: WAYS,
  });

  function read(owner: SandboxUser): MerchantProfile {
    const business = registrations(sandbox).last(owner);
    if (business?.status !== 'approved')
      missing('Register as a merchant first.', 'Hãy đăng ký làm nhà bán hàng trước.');
    const { name, logo_url, preferred_payment_options } = shops.of(owner);
    const { website_url, phone_number, country_code } = business;
    const { username } = owner.record;
    return { username, name, logo_url, preferred_payment_options, website_url, phone_number, country_code };
  }

  api.get(PATH, async request => read(signedIn(request)));
  api.put<{ Body: ProfileChanges }>(PATH, async request => {
    const owner = signedIn(request);
    // Called for its refusal alone: it must come before `shops.of`, which makes a shop for whoever
    // has none.
    read(owner);
    const shop = shops.of(owner);
    // A field that is left out keeps its value. A `logo_url` of null isn't left out, so it clears
    // the logo.
    const { logo_url = shop.logo_url, preferred_payment_options: ways = shop.preferred_payment_options } = request.body;
    if (!Array.isArray(ways) || !ways.every(way => WAYS.includes(way)))
      refuse('Choose the ways to pay from the list.', 'Hãy chọn cách thanh toán trong danh sách.');
    Object.assign(shop, { logo_url, preferred_payment_options: ways });
    return read(owner);
  });
};
