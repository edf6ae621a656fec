import Big from 'big.js';
import type { OfferFormValues } from '@/features/p2p/offer-editor/records';
import { releasesItself } from '@/features/p2p/offers/offerKind';
import type { OfferRecord } from '@/features/p2p/offers/records';
import { saidCountry } from '../../core/languages';
import { missing } from '../../core/refuse';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { byCountry, countries } from '../../environment/countries';
import { nameOf } from '../../environment/countrySettings';
import { moneySettings } from '../../environment/money';
import { marketPrices } from '../../market';
import { linkedAccounts } from '../../wallet/linked-accounts/linkedAccounts';
import { tradingSettings } from '../settings';
import { mayBePaidOut, mayTrade } from '../whoTrades';
import { knownTraders } from './traders';

/** An offer as its owner wrote it. What depends on the moment or on the reader is added when somebody asks. */
export interface PublishedOffer {
  owner: SandboxUser;
  /** What everybody may read. */
  record: OfferRecord;
  /** Where the owner is paid, or pays from: only for those who trade with them. */
  payment_details: Record<string, string>;
  allow_user_level_from: OfferFormValues['allow_user_level_from'];
  /** The exchange looks into it: nobody can take or change it. */
  frozen?: boolean;
  /** It pays money out of the owner's wallet. */
  isPayout?: boolean;
}

/** All offers between people. */
export interface OfferBook {
  all(): PublishedOffer[];
  /** Refuses when there is none. */
  byId(id: number | string): PublishedOffer;
  publish(owner: SandboxUser, offer: Omit<PublishedOffer, 'owner'>): PublishedOffer;
  withdraw(id: number): void;
  /** Money for one coin at this moment: what the owner gets or pays, and what the other side does. */
  prices(offer: Pick<PublishedOffer, 'record'>): { beforeFee: Big; withFee: Big };
  /** Whether it can be taken now. */
  isOpen(offer: PublishedOffer): boolean;
  /** Whoever takes it needn't wait for its owner: they are there, or it goes on without them. */
  isAttended(offer: PublishedOffer): boolean;
  /** As this reader sees it. */
  shownTo(offer: PublishedOffer, reader?: SandboxUser): OfferRecord;
}

/** Trades of the exchange's own tokens are free. */
export const feeOf = (coin: string) =>
  moneySettings.fiat_tokens?.includes(coin) ? 0 : (tradingSettings.original_trading_fee ?? 0);
const countryNames = byCountry((_, code) => nameOf(code, 'en'));

export const offerBook = service((sandbox): OfferBook => {
  const { clock } = sandbox;
  const traders = knownTraders(sandbox);
  const market = marketPrices(sandbox);
  const accounts = linkedAccounts(sandbox);
  const offers = new Map<number, PublishedOffer>();
  let lastId = 1000;

  const prices: OfferBook['prices'] = ({ record }) => {
    const { offer_type, coin_currency: coin, country_code: country } = record;
    const buys = offer_type === 'buy';
    const feeFactor = new Big(1).plus(buys ? -feeOf(coin) : feeOf(coin));
    const marketPrice = () => {
      if (record.price) return market.usd(coin).times(record.price);
      const adsRate = market.adsRate(country, coin, buys ? 'bid' : 'ask');
      return adsRate.times(record.margin || 1).div(feeFactor);
    };
    const limit = buys ? record.max_coin_price : record.min_coin_price;
    let beforeFee = record.fixed_coin_price ? new Big(record.fixed_coin_price) : marketPrice();
    if (limit && !record.fixed_coin_price && (buys ? beforeFee.gt(limit) : beforeFee.lt(limit))) {
      beforeFee = new Big(limit);
    }
    return { beforeFee, withFee: beforeFee.times(feeFactor) };
  };

  /** A range may run over midnight. */
  const isInSchedule = ({
    schedule_enabled,
    schedule_from: from = '',
    schedule_to: to = '',
    ...record
  }: OfferRecord) => {
    if (!schedule_enabled || from === to) return true;
    const timeZone = countries[record.country_code]?.timeZone;
    const now = new Intl.DateTimeFormat('en-GB', { timeStyle: 'short', timeZone }).format(clock.now());
    return from < to ? from <= now && now < to : now >= from || now < to;
  };

  /** Whoever pays was promised that the bank's word releases the coin. */
  const hasAccount = ({ record, owner, payment_details }: PublishedOffer) =>
    !releasesItself(record) || accounts.isTrusted(accounts.namedIn(owner, payment_details));

  const isOn = (offer: PublishedOffer) => {
    const { record, frozen, owner, isPayout } = offer;
    const mayOffer = isPayout ? mayBePaidOut : mayTrade;
    return !record.disabled && !frozen && isInSchedule(record) && hasAccount(offer) && mayOffer(owner);
  };

  const isAttended: OfferBook['isAttended'] = ({ record, owner }) => {
    const { online, auto } = traders.historyOf(owner.id);
    return online || auto || releasesItself(record);
  };

  return {
    all: () => [...offers.values()],
    byId(id) {
      const found = offers.get(Number(id));
      if (!found) missing('This offer no longer exists.', 'Quảng cáo này không còn nữa.');
      return found;
    },
    publish(owner, offer) {
      lastId += 1;
      const published = { ...offer, owner, record: { ...offer.record, id: lastId, ...addressName(offer.record) } };
      offers.set(lastId, published);
      return published;
    },
    withdraw: id => void offers.delete(id),
    prices,
    isOpen: offer => isOn(offer) && new Big(offer.record.total_amount).gte(offer.record.min_amount),
    isAttended,
    shownTo(offer, reader) {
      const { record, owner } = offer;
      const { completionTime } = traders.historyOf(owner.id);
      const { beforeFee, withFee } = prices(offer);
      return {
        ...record,
        // Its owner reads what they have set.
        disabled: reader === owner ? record.disabled : !isOn(offer),
        ...(reader === owner && mayBePaidOut(owner) && !hasAccount(offer) && { lacks_consent: true }),
        verified_documents_required: true,
        country_name: saidCountry(owner.record.country_code ?? 'vn'),
        username: owner.record.username,
        user_id: owner.id,
        user_level: owner.record.level,
        online_or_auto: isAttended(offer),
        user_infos: traders.facts(owner),
        trade_completion_time: completionTime ?? null,
        price_per_coin_before_fee: beforeFee.toFixed(),
        price_per_coin: withFee.toFixed(),
        blocked_by_current_user: !!reader && traders.historyOf(reader.id).blocked.has(owner.record.username),
      };
    },
  };
});

/** What the offer's address says to whoever takes it: "buy-btc-with-vietcombank". */
function addressName({ offer_type, coin_currency, payment_method, bank_name, country_code }: OfferRecord) {
  const way = ['local_bank', 'p2p_banking'].includes(payment_method) ? (bank_name ?? 'bank') : payment_method;
  const words = `${offer_type === 'sell' ? 'buy' : 'sell'} ${coin_currency} with ${way} in ${countryNames[country_code]}`;
  return { canonical_name: words.toLowerCase().replace(/[^a-z0-9]+/g, '-') };
}
