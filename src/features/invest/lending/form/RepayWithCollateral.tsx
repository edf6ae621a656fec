/*
 * Offers two ways to repay, from the wallet or by selling collateral, and shows the form for the
 * chosen one. The wallet form comes in ready-made as children, while the collateral form is built
 * here from the same coin and limits.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { InlineSelect } from '@/ui/kit/InlineSelect';
import { VText } from '@/ui/kit/VText';
import { CollateralRepayment } from './CollateralRepayment';
import type { Limits } from './useLimits';

type RepayOption = 'wallet' | 'collateral';

interface Props {
  currency: string;
  limits: Limits;
  /** The form that takes the money from the wallet. */
  children: ReactNode;
}

/** Whoever has collateral in the pool can repay with it. */
export function RepayWithCollateral({ currency, limits, children }: Props) {
  // Starts with the wallet. Switching away only takes that form off the screen: its amount lives
  // in LendingTabContainer above, so it is still there on return.
  const [option, setOption] = useState<RepayOption>('wallet');
  return (
    <View style={styles.form}>
      <View style={styles.choice}>
        <VText bold>{translate('lending_repay_with')}</VText>
        <InlineSelect<RepayOption>
          testID="repay-option"
          value={option}
          onChange={setOption}
          items={[
            { value: 'wallet', label: translate('lending_repay_from_wallet') },
            { value: 'collateral', label: translate('lending_repay_from_collateral') },
          ]}
        />
      </View>
      {option === 'wallet' ? children : <CollateralRepayment {...{ currency, limits }} />}
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 16 }, choice: { gap: 8 } });
