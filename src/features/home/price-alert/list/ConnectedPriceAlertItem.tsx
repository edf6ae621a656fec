/*
 * Prepares one alert for display: writes its price in its own money and in USDT, finds out whether
 * it is busy, and ties the switch and the delete button to the store by the alert's id.
 */
import { useDispatch, useSelector } from 'react-redux';
import { divide, multiply } from '@/core/amounts';
import { deletePriceAlert, toggleActivePriceAlert } from '../actions';
import { unitsPerDollar } from '../currentPrice';
import { priceText } from '../priceText';
import type { KeptPriceAlert } from '../records';
import { priceAlertSlice, selectUSDTRate } from '../slice';
import { PriceAlertItem } from './PriceAlertItem';

/** From here on the cents only take room. */
const WHOLE_FROM = 1000;

/** The alert's price in USDT; nothing while a rate is unknown, or where it is in USDT anyway. */
function useAmountInUSDT({ fiat_amount, fiat_currency, coin_currency }: KeptPriceAlert) {
  const usdtRate = useSelector(selectUSDTRate);
  // Both numbers are units for one US dollar, so their ratio leads from the one money to the
  // other.
  const [fiat, usdt] = [fiat_currency, 'usdt'].map(currency => Number(unitsPerDollar(currency, usdtRate)));
  // A rate of 0 means unknown. Going on would divide by zero or show a price of nothing.
  if (fiat_currency === 'usdt' || !fiat || !usdt) return '';
  // At 25,400 VND and 1 USDT to the dollar, 1,270,000,000 VND × 1 / 25,400 = 50,000 USDT. That is
  // over WHOLE_FROM, so it is written without decimals.
  const amount = divide(multiply(fiat_amount, usdt), fiat);
  return priceText(amount, 'usdt', {
    coinCurrency: coin_currency,
    unitFormat: 'unit',
    ...(Number(amount) >= WHOLE_FROM && { precision: 0 }),
  });
}

export function ConnectedPriceAlertItem({ alert }: { alert: KeptPriceAlert }) {
  const dispatch = useDispatch();
  const { id, active, price_type, coin_currency, fiat_currency, fiat_amount } = alert;
  // Holds ids, so one alert being changed does not lock the other rows.
  const { busyIds } = useSelector(priceAlertSlice.select);
  return (
    <PriceAlertItem
      active={active}
      priceType={price_type}
      firstAmount={priceText(fiat_amount, fiat_currency, { coinCurrency: coin_currency, unitFormat: 'none' })}
      secondAmount={useAmountInUSDT(alert)}
      coinCurrency={coin_currency}
      fiatCurrency={fiat_currency}
      isBusy={busyIds.includes(id)}
      toggleActivePriceAlert={isOn => dispatch(toggleActivePriceAlert({ id, active: isOn }))}
      deletePriceAlert={() => dispatch(deletePriceAlert({ id }))}
    />
  );
}
