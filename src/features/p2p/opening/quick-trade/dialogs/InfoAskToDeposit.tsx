import { StyleSheet, View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

export interface InfoAskToDepositProps {
  /** Of which there is too little. */
  sourceCoin: string;
  /** Not while deposits of it are closed. */
  canDeposit: boolean;
  /** What has to be deposited, with its unit. */
  totalAmountFormatted: string;
  /** What the reader wants to have. */
  destinationCoinFormat: string;
}

export const InfoAskToDeposit = ({
  sourceCoin,
  canDeposit,
  totalAmountFormatted: totalAmount,
  destinationCoinFormat: coin,
}: InfoAskToDepositProps) => (
  <View style={styles.body}>
    <Icon name="coin-swap" size={48} color="primaryA" />
    <VText type="h5" align="center">
      {translate('dont_have_enough_balance', { coin: displayCurrency(sourceCoin) })}
    </VText>
    {canDeposit && (
      <VText align="center">{translate('explain_deposit_not_enough_blance', { totalAmount, coin })}</VText>
    )}
  </View>
);

const styles = StyleSheet.create({ body: { alignItems: 'center', gap: 12 } });
