import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { DEFAULT_DESTINATION_COIN, regenerateDestinationCoinIfConflict } from '@/features/swap/quote';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { useCheckIsOperationDisabled } from '../wallets';

interface Props {
  currency: string;
  /** Of an NFT: where it is bought and sold. */
  projectId?: string;
  isLearnKovraAllowed: boolean;
  isSwapAllowed: boolean;
  isSupplyAllowed: boolean;
}

/** Up to three lines of buttons; nothing where nothing is allowed. */
export function DetailActionsView({ currency, projectId, ...allowed }: Props) {
  const stateGo = useStateGo();
  const isDisabled = useCheckIsOperationDisabled();
  const { isLearnKovraAllowed, isSwapAllowed, isSupplyAllowed } = allowed;
  if (!projectId && !Object.values(allowed).includes(true)) return null;
  const destinationCurrency = regenerateDestinationCoinIfConflict(currency, DEFAULT_DESTINATION_COIN);
  const swap = { type: 'root.swapForm', payload: { mode: 'swap', currency, destinationCurrency } };
  return (
    <View style={styles.lines}>
      {projectId && (
        <View style={styles.line}>
          <ActionButton
            testID="detail-project"
            icon="artuvo"
            title={translate('coin_detail_project')}
            onPress={() => stateGo({ type: 'root.artuvo.project', payload: { id: projectId } })}
          />
        </View>
      )}
      {isLearnKovraAllowed && (
        <View style={styles.line}>
          <ActionButton
            testID="detail-learn-kovra"
            icon="reward"
            title={`${translate('coin_detail_learn_and_earn')} KOVRA`}
            onPress={() => stateGo({ type: 'root.mlm', payload: { group: 'learn-and-earn' } })}
          />
        </View>
      )}
      {isSwapAllowed && (
        <View style={styles.line}>
          <ActionButton
            testID={`detail-swap-${currency}`}
            icon="swap"
            title={translate('dashboard_swap')}
            disabled={isDisabled('swap', currency) && isDisabled('amm', currency)}
            onPress={() => stateGo(swap)}
          />
        </View>
      )}
      {isSupplyAllowed && (
        <View style={styles.line}>
          <ActionButton
            testID={`detail-supply-${currency}`}
            icon="lending"
            title={translate('supply')}
            onPress={() => stateGo({ type: 'root.lending.forms', payload: { currency }, query: { type: 'supply' } })}
          />
        </View>
      )}
    </View>
  );
}

interface ActionButtonProps {
  icon: string;
  title: ReactNode;
  disabled?: boolean;
  onPress(): void;
  testID: string;
}

const ActionButton = ({ icon, ...button }: ActionButtonProps) => (
  <View style={styles.button}>
    <Button {...button} fullWidth type="light" left={<Icon name={icon} size={24} color="primaryA" />} />
  </View>
);

const styles = StyleSheet.create({
  lines: { gap: 8, marginBottom: 12 },
  line: { flexDirection: 'row', gap: 8 },
  button: { flexGrow: 1, flexBasis: 0 },
});
