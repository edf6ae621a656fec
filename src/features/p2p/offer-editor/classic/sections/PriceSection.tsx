/*
 * Shows the price fields that fit the form's `coin_price_type`, with what taker and maker get
 * between them. Switching the type in the form swaps the fields at once.
 */
import { useFormikContext } from 'formik';
import { translate } from '@/i18n';
import { Facts } from '@/ui/shared/Facts';
import type { OfferFormValues } from '../../records';
import {
  CoinPriceInput,
  FixedCoinPriceInput,
  MakerInput,
  PriceInput,
  ReferenceExchangeSelection,
  TakerInput,
} from '../fields';
import { Section } from './Section';

export function PriceSection() {
  const { coin_price_type } = useFormikContext<OfferFormValues>().values;
  // Not simply the opposite of fixed: with a type that is neither, just the taker's and maker's
  // figures are left.
  const followsMarket = coin_price_type === 'dynamic';
  return (
    <Section testID="offer-price" title={translate('price')}>
      {coin_price_type === 'fixed' && <FixedCoinPriceInput />}
      {followsMarket && <PriceInput />}
      <Facts>
        <TakerInput />
        <MakerInput />
      </Facts>
      {followsMarket && <CoinPriceInput />}
      {followsMarket && <ReferenceExchangeSelection />}
    </Section>
  );
}
