/*
 * Settles what an offer is about: edit mode states its side and coin as text, create mode lets the
 * user pick them with a tab and a dropdown. A pick does not set single form fields. Instead
 * `choose` builds a whole offer from the current values, dispatches it as a loaded one, and then
 * goes to the address for the new coin and side.
 */
import { useFormikContext } from 'formik';
import { useDispatch } from 'react-redux';
import { currentFiatToken, displayCurrencyName, getP2pSupportedCoins, spokenCurrencyName } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Dropdown } from '@/ui/kit/Dropdown';
import { SegmentTab } from '@/ui/kit/SegmentTab';
import { VText } from '@/ui/kit/VText';
import type { OfferType } from '../../../offers/records';
import { loadOfferForEditSuccess } from '../../actions';
import { ofCoin } from '../../editing';
import type { OfferFormValues } from '../../records';
import { CoinPriceTypeSelection, FixedCoinPriceInput } from '../fields';
import { useOfferCreateEdit } from '../OfferCreateEditContext';
import { Section } from './Section';

/** What the offer is about. */
export function HeaderSection() {
  const { mode, isFiatToken } = useOfferCreateEdit();
  // Counts for coins alone: a token gets the fixed price field whatever this switch says.
  const choosesPriceType = useServerEnv('new_offer_forms_fixed_coin_price_selection_field_enabled');
  return (
    <Section testID="offer-header">
      {mode === 'edit' ? <EditHeader /> : <CreateHeader />}
      {/* A token is traded near to what it stands for: its price is all there is to say. */}
      {isFiatToken ? <FixedCoinPriceInput /> : choosesPriceType && <CoinPriceTypeSelection />}
    </Section>
  );
}

/** An offer that others have seen stays what it is. */
function EditHeader() {
  const { offer_type: side, coin_currency: coin = '' } = useFormikContext<OfferFormValues>().values;
  return (
    <VText type="h5" heading={2} color={side === 'sell' ? 'red500' : 'green500'}>
      {translate(side === 'sell' ? 'offer_sell_coin' : 'offer_buy_coin', { coin: spokenCurrencyName(coin) })}
    </VText>
  );
}

/**
 * The order is that of the tabs: `indexOf` turns a side into a tab and `sides[index]` turns a tab
 * back into a side, so 0 is sell and 1 is buy.
 */
const sides = ['sell', 'buy'] as const;

function CreateHeader() {
  const { values } = useFormikContext<OfferFormValues>();
  const { offer_type: side, coin_currency: coin = '' } = values;
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  // The address says what the offer is about. What was written goes along, but for the price: each side has its own.
  const choose = (mode: string, type: OfferType) => {
    // Later spreads win. From btc to usdt, `ofCoin('usdt')` replaces the coin, its reference
    // exchange, the amounts and the price type. From sell to buy with the same coin, `false` is
    // spread, which adds nothing, so the amounts stay. The null price is what `useFirstPrice`
    // looks for before it fills in the market's.
    const offer = { ...values, offer_type: type, price: null, ...(mode !== coin && ofCoin(mode)) };
    dispatch(loadOfferForEditSuccess({ offer }));
    stateGo({ type: 'root.offerCreate', payload: { mode, type, noScrollTop: true, redirect: true } });
  };
  return (
    <>
      <SegmentTab
        testID="offer-type"
        activeTextColor={side === 'buy' ? 'green600' : 'red500'}
        currentTab={sides.indexOf(side)}
        tabs={sides.map(one => ({ name: translate(one), testID: `offer-type-${one}` }))}
        onChangeTab={index => choose(coin, sides[index] ?? side)}
      />
      <Dropdown
        testID="coin"
        size="lg"
        label={translate('ui_coin')}
        value={coin}
        options={[...getP2pSupportedCoins(), currentFiatToken()]
          .filter(Boolean)
          .map(one => ({ value: one, label: displayCurrencyName(one) }))}
        onSelect={one => choose(one, side)}
      />
    </>
  );
}
