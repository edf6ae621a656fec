/*
 * Draws the home page's banners as SVG text from a small table of colours, words and line
 * drawings. `drawBanner` finds a picture by its name, takes its two lines in the language asked
 * for and sets everything into one template. The table is exported too, so that the same words can
 * also stand outside the picture.
 */
import type { Language } from '../core/languages';
import { missing } from '../core/refuse';

interface Picture {
  ground: string;
  ink: string;
  /** Title and line, by language. */
  words: Record<Language, [title: string, line: string]>;
  /** Drawn with lines, in a field of 24 by 24. */
  sign: string;
}

const dark = '#2F2839';

/**
 * The keys are also the last part of a picture's address, so a renamed one has to change wherever
 * banners name it.
 */
export const pictures: Record<string, Picture> = {
  'gift-cards': {
    ground: '#41225D',
    ink: '#FFFFFF',
    words: { en: ['Got a gift card?', 'Turn it into coins'], vi: ['Có thẻ quà tặng?', 'Đổi thẻ lấy coin'] },
    sign: 'M4 5h16a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2zM2 10h20M6 14h2',
  },
  pools: {
    ground: '#CDEDE3',
    ink: dark,
    words: { en: ['Liquidity pools', 'Earn from every swap'], vi: ['Pool thanh khoản', 'Nhận phí từ mỗi lượt swap'] },
    sign: 'M7 16.3c2.2 0 4-1.83 4-4.05 0-1.16-.57-2.26-1.71-3.19S7.29 6.75 7 5.3c-.29 1.45-1.14 2.84-2.29 3.76S3 11.1 3 12.25c0 2.22 1.8 4.05 4 4.05M12.56 6.6A11 11 0 0 0 14 3.02c.5 2.5 2 4.9 4 6.5s3 3.5 3 5.5a6.98 6.98 0 0 1-11.91 4.97',
  },
  safety: {
    ground: '#FFF0C7',
    ink: dark,
    words: {
      en: ['Coins stay locked', 'Until payment is confirmed'],
      vi: ['Coin luôn được khóa', 'Đến khi xác nhận thanh toán'],
    },
    sign: 'M5 11h14a2 2 0 0 1 2 2v7a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-7a2 2 0 0 1 2-2zM7 11V7a5 5 0 0 1 10 0v4',
  },
  game: {
    ground: '#E4D5F0',
    ink: dark,
    words: { en: ['Catch the coins', 'A small game for a break'], vi: ['Bắt coin', 'Trò chơi nhỏ lúc nghỉ ngơi'] },
    sign: 'M6 11h4M8 9v4M15 12h.01M18 10h.01M17.32 5H6.68a4 4 0 0 0-3.978 3.59C2.604 9.416 2 14.456 2 16a3 3 0 0 0 3 3c1 0 1.5-.5 2-1l1.414-1.414A2 2 0 0 1 9.828 16h4.344a2 2 0 0 1 1.414.586L17 18c.5.5 1 1 2 1a3 3 0 0 0 3-3c0-1.545-.604-6.584-.685-7.258A4 4 0 0 0 17.32 5',
  },
};

/** The words keep away from the edges: phones show a narrower part of the picture. */
export function drawBanner(name: string, language: Language) {
  // `Object.hasOwn` keeps inherited names out: a bare lookup of `constructor` would find a
  // function and go on with it.
  const picture = Object.hasOwn(pictures, name) && pictures[name];
  // The lines below count on `missing` not returning.
  if (!picture) missing('There is no such picture.');
  const { ground, ink, words, sign } = picture;
  const [title, line] = words[language];
  // The sign's field of 24 grows by 3.4 to 81.6, so from 414 it ends at 495.6 across, inside the
  // 546. The stroke grows as well, from 1.25 to 4.25. The words go in as markup: a bare ampersand
  // in the table would make the SVG malformed.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 546 208"><path fill="${ground}" d="M0 0h546v208H0z"/>
<g fill="${ink}" font-family="Roboto,sans-serif"><text x="52" y="68" font-size="32" font-weight="700">${title}</text>
<text x="52" y="106" font-size="25">${line}</text></g>
<path d="${sign}" transform="translate(414 84) scale(3.4)" fill="none" stroke="${ink}" stroke-width="1.25" stroke-linecap="round" stroke-linejoin="round"/></svg>`;
}
