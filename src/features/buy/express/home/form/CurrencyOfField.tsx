/*
 * Shows the currency beside an amount: plain text for fiat money, a button that opens the coin
 * list for a coin. Only whether the popup is open is kept here. The popup gets no callback for the
 * choice, so the coin shown is always the one in the currency prop.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { displayCurrency, isFiatCurrency } from '@/core/amounts';
import { getStore } from '@/core/store';
import { loadWords, translate } from '@/i18n';
import { popupOnDemand } from '@/ui/base/popupOnDemand';
import { Icon } from '@/ui/classic/Icon';
import { CoinIcon } from '@/ui/kit/CoinIcon';
import { VText } from '@/ui/kit/VText';

const CoinListExpressPopup = popupOnDemand(async () => {
  const [{ CoinListExpressPopup: Popup }, { coinListFeature }] = await Promise.all([
    import('../../coins/CoinListExpressPopup'),
    import('@/features/home/coin-list/feature'),
    loadWords('home', 'p2pTrading'),
  ]);
  // The popup is handed over only after its feature has been added to the store, so it is not
  // drawn before the state it works with is there. This must stay awaited and ahead of the return.
  await getStore()?.addFeature(coinListFeature);
  return Popup;
});

/** What an amount is in. A coin can be changed for another. */
export function CurrencyOfField({ currency }: { currency: string }) {
  const [isChoosing, setChoosing] = useState(false);
  const code = displayCurrency(currency);
  if (isFiatCurrency(currency)) return <VText bold>{code}</VText>;
  return (
    <>
      <Pressable
        testID="express-coin"
        role="button"
        aria-label={`${code}. ${translate('change_coin')}`}
        onPress={() => setChoosing(true)}
        style={styles.coin}
      >
        <CoinIcon coin={currency} size={22} />
        <VText bold>{code}</VText>
        <Icon icon="down-open-big" size={14} color="text500" />
      </Pressable>
      <CoinListExpressPopup isOpened={isChoosing} closeModal={() => setChoosing(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  coin: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
});
