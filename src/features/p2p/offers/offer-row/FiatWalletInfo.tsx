import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { displayCurrency } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { selectUserP2PV2Enabled } from '@/core/session';
import { DEFAULT_BANK_ICON, getBankIcon } from '@/features/wallet/bank-accounts/bankIcon';
import { isOpenForDeposit } from '@/features/wallet/dashboard/networks';
import { translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Icon } from '@/ui/classic/Icon';
import { InfoPopup } from '@/ui/classic/InfoPopup';
import { PlainText } from '@/ui/classic/PlainText';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { VText } from '@/ui/kit/VText';
import { Li, Ul } from '@/ui/markup/lists';
import type { OfferType } from '../records';
import { getPaymentMethodFiatWalletName } from './paymentMethodName';

interface CurrencyProps {
  /** Of the wallet. */
  currency?: string;
}

const NO_BANKS: string[] = [];
/** Those that the wallet works with. */
const useBanks = (currency = '') => useServerEnv('fiat_wallet_banks')?.[currency.toLowerCase()] ?? NO_BANKS;

/** A bank with its icon; two of them fill a row. */
export const BankItem = withComponentMemo(
  ({ bank }: { bank: string }) => (
    <View style={styles.bank}>
      <Icon icon={getBankIcon(bank)} defaultIcon={DEFAULT_BANK_ICON} size={28} />
      <View style={styles.bankName}>
        <VText type="l3" color="text800">
          {bank}
        </VText>
      </View>
    </View>
  ),
  'BankItem',
);

/** Money that has come into the wallet may have to wait there. */
function ClosedForWithdrawal({ currency = '' }: CurrencyProps) {
  const isClosed = useServerEnv('fiat_restrictions')?.withdrawal?.includes(currency.toLowerCase());
  return (
    isClosed && <PlainText size={16}>{translate('withdrawal_closed', { coin: displayCurrency(currency) })}</PlainText>
  );
}

/** Who sells is paid into their wallet, and can take the money on to these banks. */
export const BuyOfferInfoView = withComponentMemo(({ currency }: CurrencyProps) => {
  const banks = useBanks(currency);
  const message = (
    <VerticalLayout itemSpacing="lg" testID="fiat-wallet-info buy-offer-info">
      <PlainText size={16}>
        {translate('buy_offer_item_fiat_wallet_info', { currency: displayCurrency(currency) })}
      </PlainText>
      <Ul testID="buy-offer-bank-list">
        {banks.map(bank => (
          <Li key={bank}>{bank}</Li>
        ))}
      </Ul>
      <ClosedForWithdrawal currency={currency} />
    </VerticalLayout>
  );
  return <InfoPopup title={getPaymentMethodFiatWalletName({ fiatCurrency: currency })} message={message} />;
}, 'BuyOfferInfoView');

/** The same with the banks' icons. */
const BuyOfferInfoV2 = withComponentMemo(({ currency }: CurrencyProps) => {
  const banks = useBanks(currency);
  const message = (
    <VerticalLayout itemSpacing="lg" testID="fiat-wallet-info buy-offer-info">
      <VText type="l2">{translate('buy_offer_item_fiat_wallet_info', { currency: displayCurrency(currency) })}</VText>
      <View style={styles.banks}>
        {banks.map(bank => (
          <BankItem key={bank} bank={bank} />
        ))}
      </View>
      <ClosedForWithdrawal currency={currency} />
    </VerticalLayout>
  );
  return <InfoPopup title={getPaymentMethodFiatWalletName({ fiatCurrency: currency })} message={message} />;
}, 'BuyOfferInfoV2');

export const BuyOfferInfoContainer = withComponentMemo(
  (props: CurrencyProps) =>
    useSelector(selectUserP2PV2Enabled) ? <BuyOfferInfoV2 {...props} /> : <BuyOfferInfoView {...props} />,
  'BuyOfferInfoContainer',
);

/** Who buys pays from their wallet, and fills it from any bank. Whose offer it is opens no trade: others do. */
export const SellOfferInfo = withComponentMemo(({ currency = '', isOwn }: CurrencyProps & { isOwn?: boolean }) => {
  const shown = { currency: displayCurrency(currency) };
  const howToFill = isOpenForDeposit(currency)
    ? translate('fiat_wallet_receive_deposit_from_all_banks', shown)
    : translate('deposit_closed', { coin: shown.currency });
  const message = (
    <VerticalLayout itemSpacing="lg" testID="fiat-wallet-info sell-offer-info">
      {!isOwn && <PlainText size={16}>{translate('sell_offer_item_fiat_wallet_info', shown)}</PlainText>}
      <PlainText size={16}>{`${isOwn ? '' : '• '}${howToFill}`}</PlainText>
    </VerticalLayout>
  );
  return <InfoPopup title={getPaymentMethodFiatWalletName({ fiatCurrency: currency })} message={message} />;
}, 'SellOfferInfo');

interface FiatWalletInfoProps extends CurrencyProps {
  offerType?: OfferType;
  /** It is the reader's offer: their side is the one that it names, not the other. */
  isOwn?: boolean;
}

/** Explains offers that are paid from wallet to wallet, to whoever pays or is paid. */
export const FiatWalletInfoView = withComponentMemo(
  ({ offerType, currency, isOwn = false }: FiatWalletInfoProps) =>
    offerType === (isOwn ? 'sell' : 'buy') ? (
      <BuyOfferInfoContainer currency={currency} />
    ) : (
      <SellOfferInfo currency={currency} isOwn={isOwn} />
    ),
  'FiatWalletInfo',
);

const styles = StyleSheet.create({
  banks: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  bank: { flexBasis: '50%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  bankName: { flexShrink: 1 },
});
