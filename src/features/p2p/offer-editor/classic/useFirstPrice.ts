import { useFormikContext } from 'formik';
import { useEffect } from 'react';
import { useBidAskAdsRate, useExchangeRateByExchange } from '@/core/market';
import { getState } from '@/core/store';
import { assignOfferPrice } from '../editing';
import type { OfferFormValues } from '../records';

/** The form may be open before the market's prices have come: a new offer takes its own from the first of them. */
export function useFirstPrice() {
  const { values, touched, setFieldValue } = useFormikContext<OfferFormValues>();
  const rate = useExchangeRateByExchange(values.reference_exchange ?? '');
  const { bid, ask } = useBidAskAdsRate(values.country_code, values.coin_currency);
  const isMissing = values.price === null && !values.margin && !touched.price && values.coin_price_type === 'dynamic';
  useEffect(() => {
    if (!isMissing) return;
    const { price } = assignOfferPrice({ offer: { ...values }, state: getState() });
    if (price) void setFieldValue('price', price);
  }, [isMissing, rate, bid, ask]);
}
