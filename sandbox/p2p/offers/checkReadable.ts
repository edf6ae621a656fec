import Big from 'big.js';
import type { OfferRecord } from '@/features/p2p/offers/records';
import { inLanguage } from '../../core/languages';
import { refuse } from '../../core/refuse';
import type { Sandbox } from '../../core/sandbox';
import { coinCurrencyConfig } from '../../environment/coins';
import { countries } from '../../environment/countries';
import { marketPrices } from '../../market';
import { paymentSettings, tradingSettings } from '../settings';
import { offerBook } from './offerBook';

/** Of all that an offer says together, in characters: every list holds it. */
const LONGEST = 20_000;

const isPlain = (value: unknown) => value === null || typeof value !== 'object';
const isListOf = (value: unknown, isOne: (one: unknown) => boolean) =>
  value === undefined || (Array.isArray(value) && value.every(isOne));
const isPlainRecord = (value: unknown) => !isPlain(value) && Object.values(value as object).every(isPlain);

/** Everybody reads these as texts, where they are there at all. */
const TEXTS = [
  'bank_name',
  'gift_card_type',
  'payment_descriptions',
  'terms_of_trade',
  'auto_reply_message',
  'reference_exchange',
  'schedule_from',
  'schedule_to',
] as const;
/** In minutes: whoever pays gets as far as their bank, and nobody's coins wait for days. */
const PAYMENT_TIME = { least: 15, most: 240 };

function hasGoodForm({ payment_info, tags, user_infos: _, ...rest }: OfferRecord) {
  const { offer_type, coin_currency, country_code, payment_method, payment_time = PAYMENT_TIME.least } = rest;
  return (
    // Another word than these would be a sale for those who pay, and none for those who check where the money goes.
    ['buy', 'sell'].includes(offer_type) &&
    Object.hasOwn(countries, country_code) &&
    Object.hasOwn(coinCurrencyConfig.precision_digits ?? {}, coin_currency) &&
    typeof payment_method === 'string' &&
    TEXTS.every(name => ['string', 'undefined'].includes(typeof (rest[name] ?? undefined))) &&
    payment_time >= PAYMENT_TIME.least &&
    payment_time <= PAYMENT_TIME.most &&
    Object.values(rest).every(isPlain) &&
    isListOf(tags, isPlain) &&
    isListOf(payment_info, one => {
      if (isPlain(one)) return false;
      const { options, ...way } = one as { options?: unknown };
      return isPlainRecord(way) && isListOf(options, isPlainRecord);
    }) &&
    JSON.stringify({ ...rest, tags, payment_info }).length <= LONGEST
  );
}

/**
 * These stand in an offer as words of ours, and the way to pay beside the amount. If anything could stand there, so could an
 * account that the owner has never confirmed, or that we vouch for them.
 */
function hasKnownWords({ country_code, payment_method, gift_card_type, payment_info = [], tags = [] }: OfferRecord) {
  const methods = paymentSettings(country_code).offer_payment_methods ?? [];
  const ways = ['p2p_banking', ...methods.map(({ name }) => name)]; // the first is a bank account that we look after
  const cards = tradingSettings.gift_card_type_list ?? [];
  const areCards = (names: unknown) => !names || `${names}`.split('|||').every(name => cards.includes(name));
  const allTags = tradingSettings.all_offer_tags ?? [];
  const knownTags = [...allTags, ...allTags.flatMap(tag => [inLanguage(tag, 'en'), inLanguage(tag, 'vi')])];
  return (
    tags.every(tag => knownTags.includes(tag)) &&
    payment_method.split('|||').every(name => ways.includes(name)) &&
    areCards(gift_card_type) &&
    payment_info.every(
      one => ways.includes(one.payment_method) && (one.options ?? []).every(option => areCards(option.gift_card_type)),
    )
  );
}

function hasFigures(sandbox: Sandbox, record: OfferRecord) {
  try {
    if ([record.min_amount, record.max_amount, record.total_amount].some(amount => new Big(amount).lt(0))) return false;
    const { withFee } = offerBook(sandbox).prices({ record });
    return withFee.times(marketPrices(sandbox).fiatUsd(record.currency)).gt(0);
  } catch {
    return false; // the market knows no such money, or a figure is no number
  }
}

/** An offer that pages can't draw, or whose price nobody can tell, would take the whole market along. */
export function checkReadable(sandbox: Sandbox, record: OfferRecord) {
  if (!hasGoodForm(record) || !hasKnownWords(record) || !hasFigures(sandbox, record))
    refuse(
      "We can't show this offer. Check its price, how it is paid, and its texts.",
      'Không thể hiển thị quảng cáo này. Hãy kiểm tra giá, cách thanh toán và nội dung.',
    );
}
