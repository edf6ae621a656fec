/*
 * Describes the landing pages' pictures by size, colours, sign and words, and hands the table to
 * `showPictures` together with the api. The keys are the paths by which pages name the pictures,
 * so an ending such as `.webp` is part of the name and is not chosen by the entry. Small helpers
 * build the entries that share a shape, and the table is put together once, when the module loads.
 */
import { type Picture, showPictures, signs } from '../core/drawnPictures';
import type { SandboxFeature } from '../core/sandbox';

/**
 * `light` lies behind entries that set no ink; `dark` is paired with white ink.
 */
const [light, dark] = ['#F0E7F7', '#27133A'];
/**
 * An entry that spreads this result has to put its own width and height after the spread, because
 * the later key wins: written before it, the 48 of a portrait would turn back into 200.
 */
const support = (sign: string): Picture => ({ width: 200, height: 200, ground: light, sign });
/**
 * The words are drawn as given, in one language. A slide that exists in two therefore has two
 * entries, with names ending in `VIE` and `EN`, and the page picks one by its path.
 */
const slide = (sign: string, words: string): Picture => ({ width: 311, height: 254, ground: light, sign, words });
const badge = (words: string): Picture => ({ width: 121, height: 36, ground: dark, ink: '#FFFFFF', words });
/**
 * Here too the language is in the key, `VI` or `ES`, and not in the request.
 */
const article = (words: string): Picture => ({
  width: 1200,
  height: 630,
  ground: dark,
  ink: '#FFFFFF',
  sign: signs.coins,
  words,
});

/** The operator's own pictures, which the landing pages name by their paths. */
const pictures: Record<string, Picture> = {
  'logo-new.png': { width: 101, height: 20, ink: '#5B2C83', words: 'VANTORIX' },
  'za_home_support_1.png': support(signs.news),
  'za_home_support_2.png': support(signs.people),
  'za_home_support_3.png': support(signs.chat),
  'fendara-hero.png': { width: 480, height: 280, ink: '#FFFFFF', sign: signs.coins },
  'za_home_one_click.png': { width: 330, height: 200, ground: light, sign: signs.press },

  'forum-hero-background.png': { width: 1440, height: 400, ground: '#351A50' },
  'about/vantorix-about.png': { width: 480, height: 320, ground: light, sign: signs.people },
  ...Object.fromEntries(
    (['shield', 'wallet', 'coins', 'people', 'chat', 'flash', 'phone'] as const).map(name => [
      `country-page/${name}.png`,
      { ...support(signs[name]), width: 56, height: 56 },
    ]),
  ),

  'vn-market-background.png': { width: 1440, height: 640, ground: '#351A50' },
  'vn-market-background-mobile.png': { width: 390, height: 804, ground: '#351A50' },
  'vn-market-trust.png': { width: 490, height: 367, ink: '#FFFFFF', sign: signs.shield },
  ...Object.fromEntries(
    [1, 2, 3, 4].map(at => [`landing-vn-${at}.png`, { ...support(signs.person), width: 48, height: 48 }]),
  ),

  'r2/Mirvalo-Swing-page-350-coins.webp': slide(signs.coins, '350 coins'),
  'r2/Mirvalo-Swing-page-download.webp': slide(signs.phone, 'Mirvalo'),
  'r2/Mirvalo-Swing-page-Vantorix-wallet-VIE.webp': slide(signs.wallet, 'Ví Vantorix'),
  'r2/Mirvalo-Swing-page-Vantorix-wallet-EN.webp': slide(signs.wallet, 'Vantorix wallet'),
  'r2/Mirvalo-Swing-page-Security-layers-VIE.webp': slide(signs.shield, 'Nhiều lớp bảo vệ'),
  'r2/Mirvalo-Swing-page-Security-layers-EN.webp': slide(signs.shield, 'Layers of protection'),
  'r2/flash.webp': { width: 44, height: 44, ground: '#FFF0C7', sign: signs.flash },
  'r2/qr-code.webp': { width: 120, height: 120, ground: '#FFFFFF', sign: signs.phone },
  'r2/horizontal-logo.webp': { width: 104, height: 24, ink: '#5B2C83', words: 'MIRVALO' },
  'r2/google-play.webp': badge('Google Play'),
  'r2/app-store.webp': badge('App Store'),

  'KOVRA_promo_article_VI.png': article('KOVRA của Vantorix'),
  'KOVRA_promo_article_ES.png': article('KOVRA de Vantorix'),
};

/**
 * Takes only `api`, as the pictures depend on neither clock nor user.
 */
export const landingPictures: SandboxFeature = ({ api }) => showPictures(api, pictures);
