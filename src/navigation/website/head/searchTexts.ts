import { SERVER_ENV } from '@/core/env/globals';
import { languageHere } from '../../router/lastingAddress';

/**
 * Texts for search engines that belong to one page in one country, by "<page>.<country>.<field>". What is missing here
 * is made from the translations.
 */
const texts: Record<string, string> = {
  'root.en.keywords': 'buy bitcoin, sell bitcoin, p2p, vantorix',
  'root.vn.keywords': 'mua bitcoin, bán bitcoin, p2p, vantorix',
  'home.en.keywords': 'bitcoin, crypto exchange, buy and sell coins, vantorix',
  'home.vn.keywords': 'bitcoin, sàn giao dịch tiền mã hóa, mua bán coin, vantorix',
  'forum.en.keywords': 'crypto news, crypto forum, bitcoin guides',
  'forum.vn.keywords': 'tin tức tiền mã hóa, diễn đàn bitcoin',
  'forum.en.image': '/vantorix-cover.jpg',
  'learn.en.image': '/vantorix-cover.jpg',
  'learn.en.keywords': 'learn bitcoin, crypto guides, blockchain basics',
  'learn.vn.keywords': 'kiến thức bitcoin, hướng dẫn tiền mã hóa',
  // No country has them to itself: these are translation keys.
  'giftCard.all.title': 'cano_title_gift_cards',
  'giftCard.all.description': 'cano_desc_gift_cards',
  'giftCard.all.keywords': 'gift card, bitcoin, vantorix',
  'swap.ng.title': 'Vantorix: Instantly Swap Bitcoin To Naira',
  'swap.ng.description':
    'Swap BTC & other cryptos to Naira with your preferred price in just 1 minute. Easy to use, fast transaction and cash out to your wallet at best rate.',
  'swap.ng.keywords':
    'Convert BTC to NGN, bitcoin rate, bitcoin price, bitcoin to naira, bitcoin converter, bitcoin to naira price, bitcoin trading',
  'swap.za.title': 'Vantorix: Swap Bitcoin to Rand in 1 minute',
  'swap.za.description':
    'Swap Bitcoin & other cryptos to Rand in just 1 minute. Vantorix offers fast & secure cryptocurrency exchange. Try it now!',
  'swap.za.keywords': 'Bitcoin to Rand, Swap',
  'swap.en.keywords': 'Instant Crypto Exchange, Swap',
  'swap.vn.keywords': 'Swap, mua bán Bitcoin',
};

const isForeign = () => SERVER_ENV.locale !== undefined && SERVER_ENV.locale !== languageHere();

/** A country's own texts are written in its own language. */
export const searchText = (key: string) =>
  Object.hasOwn(texts, key) && !(key.includes(`.${SERVER_ENV.current_country}.`) && isForeign())
    ? texts[key]
    : undefined;

export const splitKeywords = (text = '') => text.split(/\s*,\s*/).filter(Boolean);

/** The picture that links to an area's pages are shown with: the country's own, where there is one. */
export const areaImage = (area: string) =>
  searchText(`${area}.${SERVER_ENV.current_country}.image`) ?? searchText(`${area}.en.image`);
