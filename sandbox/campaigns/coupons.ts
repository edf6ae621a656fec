/*
 * Runs a coupon campaign from its page to the payment. The campaign's record is looked up by its
 * slug and points to a picture and a clip that are served here as well. Redeeming goes through the
 * checks in order, code, end and earlier use, and only then notes the person and pays. Who has
 * used the coupon is kept in memory, for as long as this feature's sandbox lasts.
 */
import Big from 'big.js';
import type { CouponAnswer, CouponCampaign, CouponRedemption } from '@/features/campaigns/coupon/records';
import { clipOf } from '../company/clip';
import { showPictures, signs } from '../core/drawnPictures';
import { said } from '../core/languages';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { makers } from '../swap/makers';

const DAY = 24 * 3600_000;
const CODE = 'HELLO';
const GIFT = 2;

const rules = said(
  `The code **${CODE}** brings ${GIFT} USDT, right away and into your wallet.\n\n- Each person can use it once.\n- You need a Vantorix account.`,
  `Mã **${CODE}** mang lại ${GIFT} USDT, vào ví của bạn ngay.\n\n- Mỗi người dùng được một lần.\n- Bạn cần có tài khoản Vantorix.`,
);
const steps = [
  said('Log in', 'Đăng nhập'),
  said('Enter the code of your coupon', 'Nhập mã coupon của bạn'),
  said('Your gift is in your wallet', 'Quà đã vào ví của bạn'),
];

/** A campaign whose coupon everybody can use once. What it brings is in the wallet with the answer. */
export const coupons: SandboxFeature = sandbox => {
  const { api, clock } = sandbox;
  const users = new Set<number>();
  // Set once, when the feature starts. Were it worked out for each request, the end would move
  // along with the clock and never come.
  const end_date = new Date(clock.now() + 30 * DAY).toISOString();
  showPictures(api, { 'coupon/welcome.png': { width: 1440, height: 400, ground: '#E4D5F0', sign: signs.coins } });
  api.get('/videos/coupon', async (_, reply) => reply.type('text/html; charset=utf-8').send(clipOf(steps)));

  api.get<{ Querystring: { slug?: string } }>('/api/v1/coupon_campaigns', async (request, reply) => {
    const campaign: CouponCampaign = {
      ...{ id: 1, slug: 'welcome', name: said('A coupon to begin with', 'Coupon chào mừng'), rules, end_date },
      image_url: '/coupon/welcome.png',
      video_url: `${request.protocol}://${request.host}/videos/coupon`,
    };
    const found = request.query.slug === campaign.slug ? campaign : null;
    // Made into text here, with its type set by hand, so that null too goes out as a JSON body.
    return reply.type('application/json').send(JSON.stringify(found)); // `null`: there is no such campaign
  });

  api.post<{ Body: CouponRedemption }>('/api/v1/coupon_redemptions/create', async (request): Promise<CouponAnswer> => {
    const { id } = signedIn(request);
    const { coupon_campaign_id, code } = request.body;
    // Small letters are accepted, so hello works as well as HELLO, but spaces around the code are
    // not removed. A missing code counts as a wrong one.
    if (coupon_campaign_id !== 1 || code?.toUpperCase() !== CODE)
      return { success: false, error: said('No coupon has this code.', 'Không có coupon nào với mã này.') };
    // The end itself is already too late.
    if (clock.now() >= Date.parse(end_date))
      return {
        success: false,
        error: said(
          'This campaign is over. Its coupons no longer work.',
          'Chương trình đã kết thúc. Coupon của chương trình không còn hiệu lực.',
        ),
      };
    if (users.has(id))
      return { success: false, error: said('You have used this coupon already.', 'Bạn đã dùng coupon này rồi.') };
    // Noted before the payment, and with no await since the check above. Two requests at the same
    // time can't both get past that check.
    users.add(id);
    makers(sandbox).pay(id, 'usdt', new Big(GIFT), { type: 'coin_gift', ref: CODE });
    return { success: true };
  });
};
