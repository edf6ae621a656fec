/*
 * Works out how an offer is paid and draws it in the reader's generation. PaymentInfo gets the
 * name and the wallet flag from getPaymentMethodName and hands them to Drawn, which picks one of
 * three layouts. The layouts share PaymentMethod for the name and WalletInfo for the details of a
 * fiat wallet, whose code is loaded separately.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { selectUserP2PV2Enabled } from '@/core/session';
import { AutoStackedInlineList } from '@/ui/components/AutoStackedInlineList';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Icon } from '@/ui/kit/Icon';
import { later } from '@/ui/shared/later';
import type { OfferRecord } from '../records';
import { inGenerations, useGeneration } from './generation';
import { PaymentMethod } from './PaymentMethod';
import { getPaymentMethodName } from './paymentMethodName';

interface PaymentInfoProps {
  offer: OfferRecord;
  isMdScreen?: boolean;
}

/**
 * What PaymentInfo adds to the caller's props before a layout is drawn, so that no layout has to
 * work out the name or the wallet flag again.
 */
interface DrawingProps extends PaymentInfoProps {
  paymentName: string;
  isFiatWallet: boolean;
  isLgScreen: boolean;
}

/** Its dialogs come after the offers. */
const FiatWalletInfoView = later(
  async () => (await import('./FiatWalletInfo')).FiatWalletInfoView,
  <Icon name="info" size={16} color="secondary-light" />,
);

const WalletInfo = ({ offer }: PaymentInfoProps) => (
  <View testID="fiat-wallet-info" style={styles.row}>
    <FiatWalletInfoView offerType={offer.offer_type} currency={offer.currency} />
  </View>
);

const Classic = ({ offer, paymentName, isFiatWallet }: DrawingProps) => (
  <AutoStackedInlineList itemSpacing="sm">
    <PaymentMethod paymentName={paymentName} />
    {isFiatWallet && <WalletInfo offer={offer} />}
  </AutoStackedInlineList>
);

/**
 * The bar depends on the offer's own payment_method, the lightning and the details on isFiatWallet
 * from getPaymentMethodName. They are separate tests, so a change to one doesn't move the other.
 */
const V2 = ({ offer, paymentName, isFiatWallet, isLgScreen }: DrawingProps) => (
  <View style={[styles.row, styles.centred, isLgScreen && styles.atEnd]}>
    {offer.payment_method !== 'fiat_wallet' && <View style={styles.bar} />}
    {isFiatWallet && <Icon name="lightning" size={16} color="purple" />}
    <View style={styles.name}>
      <PaymentMethod isFiatWallet={isFiatWallet} paymentName={paymentName} />
    </View>
    {isFiatWallet && <WalletInfo offer={offer} />}
  </View>
);

/**
 * Only a fiat wallet needs a row around it, for its icon and details; any other way to pay is the
 * bare name.
 */
const V2Point1 = ({ offer, paymentName, isFiatWallet }: DrawingProps) =>
  isFiatWallet ? (
    <View style={[styles.row, styles.centred]}>
      <Icon name="lightning" size={14} color="purple" />
      <PaymentMethod isFiatWallet paymentName={paymentName} />
      <WalletInfo offer={offer} />
    </View>
  ) : (
    <PaymentMethod paymentName={paymentName} />
  );

const Drawn = inGenerations('PaymentInfo', { classic: Classic, v2: V2, 'v2.1': V2Point1 });

/** How an offer is paid. */
export function PaymentInfo(props: PaymentInfoProps) {
  const { offer } = props;
  const fiatCurrency = useServerEnv('current_currency');
  // Read apart from the generation: a reader with v2.1 but without v2 gets the v2.1 layout, and
  // still a name made without payment_info.
  const readsAllWays = useSelector(selectUserP2PV2Enabled);
  const separator = useGeneration() === 'v2.1' ? ', ' : ',';
  // Without the flag the name is made from a copy with an empty payment_info, so the offer in the
  // store stays as it is. The copy is made inside the memo: made outside, it would be a new object
  // in each render and the name would be worked out every time.
  const name = useMemo(
    () =>
      getPaymentMethodName({ offer: readsAllWays ? offer : { ...offer, payment_info: [] }, fiatCurrency, separator }),
    [offer, fiatCurrency, readsAllWays, separator],
  );
  // The caller's props are spread last, so they win over a value of the same name that was worked
  // out here.
  return <Drawn {...name} isLgScreen={useLgScreen()} {...props} />;
}

/**
 * The name may shrink, so a long one gives way to the icons beside it instead of pushing them out
 * of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  centred: { alignItems: 'center', gap: 6 },
  atEnd: { justifyContent: 'flex-end' },
  bar: { width: 3, height: 12, backgroundColor: COLORS.purple },
  name: { flexShrink: 1 },
});
