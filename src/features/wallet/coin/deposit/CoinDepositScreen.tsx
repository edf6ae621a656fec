/*
 * Lays out the deposit page of one coin: notices, the choice of network, the address and, once
 * there is one, the coins on their way. useDepositAddress is called once here and its result
 * spread to both cards, so a network switched in NetworkCard is the one whose address AddressCard
 * shows. In the native app the cards get a padded page with a heading and the copy button as next
 * step.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { sendEventLog } from '@/core/analytics';
import { setTranslated } from '@/core/env';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { UnseenHeading } from '@/ui/base/UnseenHeading';
import { PageWithNextStep } from '@/ui/shared/PageWithNextStep';
import { AddressCard } from './AddressCard';
import { CopyAddressButton } from './CopyAddressButton';
import { DepositNotices } from './DepositNotices';
import { NetworkCard } from './NetworkCard';
import { useDepositAddress } from './useDepositAddress';
import { Watching } from './Watching';

/** Where to send a coin so that it gets into the wallet: the network first, then the address. */
export function CoinDepositScreen({ currency }: { currency: string }) {
  const shown = useDepositAddress(currency);
  const title = translate('deposit_coin_title', { coin: displayCurrency(currency) });
  // Logged when the page opens and again for another coin, not on each render.
  useEffect(() => sendEventLog('view_deposit_coin', { currency }), [currency]);
  // `void` keeps a returned value from being taken for the effect's cleanup.
  useEffect(() => void setTranslated(title), [title]);
  const cards = (
    <>
      <DepositNotices coinCurrency={currency} />
      <NetworkCard coinCurrency={currency} {...shown} />
      <AddressCard coinCurrency={currency} {...shown} />
      {shown.address && <Watching coinCurrency={currency} />}
    </>
  );
  if (!isNativeApp) return <View>{cards}</View>;
  // On the phone it is a screen of its own.
  return (
    <PageWithNextStep nextStep={shown.address && <CopyAddressButton address={shown.address} coinCurrency={currency} />}>
      <UnseenHeading>{title}</UnseenHeading>
      <View style={styles.screen}>{cards}</View>
    </PageWithNextStep>
  );
}

const styles = StyleSheet.create({ screen: { padding: 16, paddingTop: 12 } });
