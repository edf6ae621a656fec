/*
 * Serves the pictures of the campaign pages as drawings made from short descriptions instead of
 * image files. Small helpers fill in the size and colours that several pictures share, and a table
 * ties each resulting Picture to the path under which a page asks for it. When the sandbox starts
 * the feature, the whole table goes to showPictures in one call. The starry sky takes another way:
 * it is put together as SVG text once, when the module loads, and has a route of its own.
 */
import { type Picture, showPictures, signs } from '../core/drawnPictures';
import type { SandboxFeature } from '../core/sandbox';

/**
 * Destructured by position: the first colour is the light ground, the second the dark one.
 * Swapping them would put the white ink of the wide banners on a pale ground.
 */
const [light, dark] = ['#F0E7F7', '#27133A'];
const card = (sign: string): Picture => ({ width: 360, height: 180, ground: light, sign });
/**
 * Unlike a card, a hero carries words too. They are part of the picture, so each language needs an
 * entry of its own, as the two banners with -en and -vi in their paths have.
 */
const hero = (sign: string, words: string): Picture => ({ width: 584, height: 340, ground: light, sign, words });
const value = (sign: string): Picture => ({ width: 155, height: 155, ground: light, sign });
/**
 * A logo is words alone, with neither sign nor ground, so it needs an ink that can be read on the
 * page behind it.
 */
const logo = (words: string): Picture => ({ width: 400, height: 100, ink: '#5A5366', words });
/**
 * A finished Picture, not a function: the entries that use it spread it first and then name what
 * differs. The order matters, since a later key wins: the mobile banners get 358 by 180 only
 * because their width and height come after the spread.
 */
const wide: Picture = { width: 1140, height: 300, ground: dark, ink: '#FFFFFF', sign: signs.flash };

/** What the campaigns show, by the paths that their pages name. */
const pictures: Record<string, Picture> = {
  'congratz-win-icon.png': { width: 100, height: 100, ground: light, sign: signs.coins },
  'no-win-icon.png': { width: 100, height: 100, ground: light, sign: signs.flash },
  'gamehub-banner-background.png': { width: 570, height: 250, ink: '#E2D4EF', sign: signs.coins },
  'morvane/banner-en.png': hero(signs.people, 'Learn together'),
  'morvane/banner-vi.png': hero(signs.people, 'Cùng nhau học'),
  'morvane/mrv-activities-0_1.png': card(signs.chat),
  'morvane/mrv-activities-0_2.png': card(signs.news),
  'morvane/core-value-01.png': card(signs.news),
  'morvane/core-value-02.png': card(signs.coins),
  'morvane/core-value-03.png': card(signs.people),
  'morvane/about-zorv.png': { width: 400, height: 300, sign: signs.shield },
  'solvira-visual/about-zorv-banner.png': { width: 400, height: 200, sign: signs.shield },
  'solvira-visual/logo-zorv.png': { width: 150, height: 32, ink: '#5B2C83', words: 'VANTORIX' },
  'solvira-visual/bg-result.png': { width: 800, height: 600, ink: '#FABDA5', sign: signs.coins },
  'solvira-visual/crypto-ebook.png': hero(signs.news, 'Handbook'),
  'solvira-visual/banner-hero-mobile.png': { width: 358, height: 200, ink: '#FFFFFF', sign: signs.people },
  'solvira-visual/banner-hero-desktop.png': { width: 584, height: 340, ink: '#FFFFFF', sign: signs.people },
  'solvira-visual/hot-action-01.jpg': card(signs.chat),
  'solvira-visual/hot-action-02.png': card(signs.person),
  'solvira-visual/hot-action-03.jpg': card(signs.coins),
  'solvira-visual/core-value-01.png': value(signs.shield),
  'solvira-visual/core-value-02.png': value(signs.wallet),
  'solvira-visual/core-value-03.png': value(signs.coins),
  'solvira-visual/spiner-banner-desktop-en.png': { ...wide, words: 'Spin the wheel' },
  'solvira-visual/spiner-banner-desktop-vi.png': { ...wide, words: 'Quay ngay' },
  'solvira-visual/spiner-banner-mobile-en.png': { ...wide, width: 358, height: 180, words: 'Spin the wheel' },
  'solvira-visual/spiner-banner-mobile-vi.png': { ...wide, width: 358, height: 180, words: 'Quay ngay' },
  'investment-contest/banner.png': { width: 584, height: 340, ink: '#FFFFFF', sign: signs.coins },
  'investment-contest/challenge.png': { width: 48, height: 48, sign: signs.people },
  'investment-contest/about-us.png': { width: 584, height: 340, sign: signs.shield },
  'investment-contest/tiktok.png': logo('TikTok'),
  'investment-contest/bizverse.png': logo('Bizverse'),
  'investment-contest/vietcetera.png': logo('Vietcetera'),
  'investment-contest/artuvo.png': logo('Artuvo'),
  'investment-contest/face.png': { width: 140, height: 140, ground: light, sign: signs.person },
  'spin-to-win/about-zorv-banner.png': { width: 400, height: 300, sign: signs.shield },
  'spin-to-win/banner-hero-mobile.png': { width: 358, height: 200, ink: '#FFFFFF', sign: signs.coins },
  'spin-to-win/banner-hero-desktop.png': { width: 584, height: 340, ink: '#FFFFFF', sign: signs.coins },
  'spin-to-win/bg-banner-wheel.png': { width: 1440, height: 800, ground: '#351A50' },
  'spin-to-win/banner-wheel.png': hero(signs.coins, 'Spin to win'),
  'spin-to-win/business.png': card(signs.wallet),
  'spin-to-win/payday.png': card(signs.coins),
  'spin-to-win/rand.png': card(signs.flash),
};

/** A night sky. Its stars stand where they stood yesterday. */
const stars = Array.from({ length: 60 }, (_, at) => {
  // The remainders scatter the stars without chance and keep each centre inside the sky of 375 by
  // 812. Star 3 stands at 447 % 375 = 72 and 993 % 812 = 181. The radius goes round 1, 1.5 and 2,
  // so star 3 has 1 again.
  const [x, y] = [(at * 149) % 375, (at * 331) % 812];
  return `<circle cx="${x}" cy="${y}" r="${1 + (at % 3) / 2}"/>`;
});
/**
 * The viewBox has to match the two remainders used for the stars; a larger one would leave an
 * empty strip at the right or the bottom.
 */
const sky = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 375 812" width="375" height="812">
<path fill="#27133A" d="M0 0h375v812H0z"/><g fill="#E4D5F0">${stars.join('')}</g></svg>`;

export const campaignPictures: SandboxFeature = ({ api }) => {
  // The keys of the table have no leading slash, while pages and records elsewhere in the
  // campaigns name the same pictures with one.
  showPictures(api, pictures);
  // The path ends in .png but the answer is SVG, so the content type has to say so, or a browser
  // could not show it.
  api.get('/spin-wheel/star-background.png', async (_, reply) => reply.type('image/svg+xml; charset=utf-8').send(sky));
};
