/*
 * Shows how an offer is paid, in the drawing that fits the reader's generation of the interface.
 * `PaymentInfo` works out the name and the fiat wallet flag once, through `getPaymentMethodName`,
 * and hands them to one of three drawings. Those differ in layout and icons, and each adds
 * `WalletInfo` only for a fiat wallet, whose dialogs are loaded later with a plain info icon in
 * their place.
 */
import { type ComponentType, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectUserP2PV2Enabled, useCurrentUser } from '@/core/session';
import { comma } from '@/i18n';
import { AutoStackedInlineList } from '@/ui/classic/AutoStackedInlineList';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Icon } from '@/ui/kit/Icon';
import { later } from '@/ui/shared/later';
import type { OfferRecord } from '../records';
import { type Generation, useGeneration } from './generation';
import { PaymentWords, PaymentWordsV2Point1 } from './PaymentWords';
import { getPaymentMethodName } from './paymentMethodName';

interface PaymentInfoProps {
  offer: OfferRecord;
  isMdScreen?: boolean;
}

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

/**
 * Ownership is a comparison of usernames, so a reader without a session doesn't count as the owner
 * of an offer that names one.
 */
const WalletInfo = ({ offer }: PaymentInfoProps) => (
  <View testID="fiat-wallet-info" style={styles.row}>
    <FiatWalletInfoView
      offerType={offer.offer_type}
      currency={offer.currency}
      isOwn={useCurrentUser()?.username === offer.username}
    />
  </View>
);

const Classic = ({ offer, paymentName, isFiatWallet }: DrawingProps) => (
  <AutoStackedInlineList itemSpacing="sm">
    <PaymentWords paymentName={paymentName} />
    {isFiatWallet && <WalletInfo offer={offer} />}
  </AutoStackedInlineList>
);

/**
 * The bar goes by the offer's raw `payment_method`, the lightning and the info by the computed
 * `isFiatWallet`. These are separate tests, so a change to one doesn't move the other.
 */
const V2 = ({ offer, paymentName, isFiatWallet, isLgScreen }: DrawingProps) => (
  <View style={[styles.row, styles.centred, isLgScreen && styles.atEnd]}>
    {offer.payment_method !== 'fiat_wallet' && <View style={styles.bar} />}
    {isFiatWallet && <Icon name="lightning" size={16} color="purple" />}
    <View style={styles.name}>
      <PaymentWords isFiatWallet={isFiatWallet} paymentName={paymentName} />
    </View>
    {isFiatWallet && <WalletInfo offer={offer} />}
  </View>
);

const V2Point1 = ({ offer, paymentName, isFiatWallet }: DrawingProps) =>
  isFiatWallet ? (
    <View style={[styles.row, styles.centred]}>
      <Icon name="lightning" size={14} color="purple" />
      <PaymentWordsV2Point1 paymentName={paymentName} />
      <WalletInfo offer={offer} />
    </View>
  ) : (
    <PaymentWordsV2Point1 paymentName={paymentName} />
  );

/**
 * The `Record` type makes the compiler ask for a drawing here as soon as a generation is added.
 */
const drawings: Record<Generation, ComponentType<DrawingProps>> = { classic: Classic, v2: V2, 'v2.1': V2Point1 };

/** How an offer is paid. */
export function PaymentInfo(props: PaymentInfoProps) {
  const { offer } = props;
  // A wallet of the money that the offer is in: in another country's market it is not the reader's usual one.
  const fiatCurrency = offer.currency;
  // Without this flag the name is worked out from a copy of the offer with an empty
  // `payment_info`; the offer itself, which others share, stays untouched.
  const readsAllWays = useSelector(selectUserP2PV2Enabled);
  const generation = useGeneration();
  const separator = generation === 'v2.1' ? comma() : ',';
  const Drawing = drawings[generation];
  // The separator is among the dependencies because it changes with the generation, and the
  // language may change what `comma()` gives.
  const name = useMemo(
    () =>
      getPaymentMethodName({ offer: readsAllWays ? offer : { ...offer, payment_info: [] }, fiatCurrency, separator }),
    [offer, fiatCurrency, readsAllWays, separator],
  );
  // The caller's props are spread last and would win over a computed value of the same name, so
  // keep `paymentName` and `isFiatWallet` out of `PaymentInfoProps`.
  return <Drawing {...name} isLgScreen={useLgScreen()} {...props} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  centred: { alignItems: 'center', gap: 6 },
  atEnd: { justifyContent: 'flex-end' },
  bar: { width: 3, height: 12, backgroundColor: COLORS.purple },
  name: { flexShrink: 1 },
});
