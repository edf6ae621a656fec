/*
 * Names the fiat wallet as the way to pay, in one look for each generation of the screens. The
 * three variants take the same props, so inGenerations can put any of them behind one component,
 * and callers need not know which is shown. Only the classic one looks at isMdScreen.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { PlainText } from '@/ui/classic/PlainText';
import { Icon } from '@/ui/kit/Icon';
import { Status } from '@/ui/kit/Status';
import { VText } from '@/ui/kit/VText';
import { getPaymentMethodFiatWalletName, inGenerations } from '../../../offers/offer-row';

interface FiatWalletPaymentMethodProps {
  isMdScreen: boolean;
  fiatCurrency: string;
}

/**
 * From the medium width on this text follows the price on the same line, and the dash parts the
 * two. In narrow windows it stands by itself and needs none.
 */
const Classic = memo(function Classic({ isMdScreen, fiatCurrency }: FiatWalletPaymentMethodProps) {
  return (
    <PlainText>
      {isMdScreen && <PlainText color="base-light">{' – '}</PlainText>}
      <PlainText bold>{getPaymentMethodFiatWalletName({ fiatCurrency })}</PlainText>
    </PlainText>
  );
});

const V2 = memo(function V2({ fiatCurrency }: FiatWalletPaymentMethodProps) {
  return (
    <VText type="l4" color="gray600" numberOfLines={1}>
      {getPaymentMethodFiatWalletName({ fiatCurrency })}
    </VText>
  );
});

const V2Point1 = memo(function V2Point1({ fiatCurrency }: FiatWalletPaymentMethodProps) {
  return (
    <View style={styles.row}>
      <Icon name="vantorix-round" size={16} color="purple" />
      <VText type="l4" bold color="purple">
        {translate('menu_fiat_wallet', { currency: fiatCurrency })}
      </VText>
      <Status type="running" text={translate('secure')} />
    </View>
  );
});

/** The wallet's name as a way to pay. */
export const FiatWalletPaymentMethod = inGenerations('FiatWalletPaymentMethod', {
  classic: Classic,
  v2: V2,
  'v2.1': V2Point1,
});

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 } });
