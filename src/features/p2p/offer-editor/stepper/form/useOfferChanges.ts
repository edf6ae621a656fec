import { ofCoin } from '../../editing';
import { priceDecimalsOf } from '../../rules';
import type { CreateEditOffer } from './CreateEditOfferContext';
import type { CreateAdsValues } from './records';

interface Known {
  values: CreateAdsValues;
  updateKey: CreateEditOffer['updateKey'];
  /** What the owner pays or gets for one coin, as the offer stands. */
  priceNow: number;
}

/** What somebody can change in the offer. What no longer fits a choice goes with it, and nothing else. */
export function useOfferChanges({ values, updateKey, priceNow }: Known) {
  const { quantity, orderLimitMax, selectedOfferTags } = values;
  const setter =
    <Key extends keyof CreateAdsValues>(key: Key) =>
    (value: CreateAdsValues[Key]) =>
      updateKey(key, value);
  const forgetPrices = () => {
    updateKey('unitPrice', '');
    updateKey('price', '');
    updateKey('priceType', 'dynamic');
  };
  return {
    setOfferType: setter('offerType'),
    setAssetValue: (coin: string) => {
      updateKey('assetValue', coin);
      updateKey('quantity', '');
      updateKey('orderLimitMin', String(ofCoin(coin).min_amount));
      updateKey('orderLimitMax', '');
      forgetPrices();
    },
    setWithFiatValue: (currency: string) => {
      updateKey('withFiatValue', currency);
      updateKey('paymentMethod', { group: 'local_bank', options: [] });
      updateKey('paymentAccount', {});
      forgetPrices();
    },
    /** A price that stays begins where the market is now. */
    setPriceType: (type: CreateAdsValues['priceType']) => {
      updateKey('priceType', type);
      if (type === 'fixed' && !values.unitPrice && priceNow > 0)
        updateKey('unitPrice', priceNow.toFixed(priceDecimalsOf(values.withFiatValue, values.assetValue)));
    },
    setUnitPrice: setter('unitPrice'),
    setMargin: (margin: CreateAdsValues['margin']) => {
      updateKey('margin', margin);
      updateKey('price', '');
    },
    /** Until somebody says otherwise, one trade may be about all of it. */
    setQuantity: (text: string) => {
      updateKey('quantity', text);
      if (!orderLimitMax || orderLimitMax === quantity) updateKey('orderLimitMax', text);
    },
    setOrderLimitMin: setter('orderLimitMin'),
    setOrderLimitMax: setter('orderLimitMax'),
    setTerms: setter('terms'),
    setAutoReplyMessage: setter('autoReplyMessage'),
    setSelectedOfferTag: setter('selectedOfferTags'),
    removeOfferTag: (tag: string) =>
      updateKey(
        'selectedOfferTags',
        selectedOfferTags.filter(one => one !== tag),
      ),
  };
}
