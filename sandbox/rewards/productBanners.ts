/*
 * Answers which banner to show for a product, with a title, a picture and a link into the app. The
 * pictures are drawn by the sandbox and served under the same names that the banners refer to. An
 * empty object means that there is nothing to tell.
 */
import type { ProductBannerRecord } from '@/features/rewards/product-banner/records';
import { type Picture, showPictures, signs } from '../core/drawnPictures';
import { said } from '../core/languages';
import type { SandboxFeature } from '../core/sandbox';
import { referralCampaigns } from './referral/campaigns';

const picture = (sign: string): Picture => ({ width: 120, height: 120, ground: '#F0E7F7', sign });
const pictures = {
  'banners/friends.png': picture(signs.people),
  'banners/express.png': picture(signs.flash),
  'banners/swap.png': picture(signs.coins),
};

/**
 * The keys are the product names that a request may ask for. Their order matters, too: the id of a
 * banner is its position here, so a new one belongs at the end if the others are to keep theirs.
 */
const banners: Record<string, { title: string; picture: keyof typeof pictures; page: string }> = {
  referrer: {
    title: said('Invite a friend, get a reward each', 'Mời bạn bè, cả hai cùng nhận thưởng'),
    picture: 'banners/friends.png',
    page: 'referral',
  },
  referee: {
    title: said('Your reward is waiting: see what is left to do', 'Phần thưởng đang chờ: xem bạn còn cần làm gì'),
    picture: 'banners/friends.png',
    page: 'referral',
  },
  express: {
    title: said('New here? See how buying works', 'Bạn mới đến? Xem cách mua coin'),
    picture: 'banners/express.png',
    page: 'products',
  },
  swap: {
    title: said('Games and gifts for a short break', 'Trò chơi và quà tặng cho phút giải lao'),
    picture: 'banners/swap.png',
    page: 'gamehub',
  },
};

/** Each product has one, where there is something to tell. */
export const productBanners: SandboxFeature = sandbox => {
  const { api } = sandbox;
  // Without this the addresses in `image_url` would lead nowhere: they are the keys of `pictures`
  // with a slash in front.
  showPictures(api, pictures);
  api.get<{ Querystring: { country_code?: string; product?: string } }>(
    '/api/v1/product_banners',
    async ({ query: { country_code: country = '', product = '' } }): Promise<Partial<ProductBannerRecord>> => {
      const names = Object.keys(banners);
      const banner = banners[product];
      // Both banners about friends link to the referral page, which has something to offer only
      // where a campaign runs in that country.
      const isAboutFriends = product === 'referrer' || product === 'referee';
      if (!banner || (isAboutFriends && !referralCampaigns(sandbox).of(country))) return {};
      const { title, picture: image, page } = banner;
      // Asked for `express` in `vn`, this gives the id 3 and the link `/home/vn/products`.
      return { id: names.indexOf(product) + 1, title, image_url: `/${image}`, link: `/home/${country}/${page}` };
    },
  );
};
