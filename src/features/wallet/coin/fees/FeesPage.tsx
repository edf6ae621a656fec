/*
 * Builds the fees page from a list of section components. A condition that fails leaves a falsy
 * value in the list, which the filter removes before anything is numbered, so the headings count
 * from 1 without gaps. All sections are handed the same two props, though only the fiat one reads
 * the currency.
 */
import { StyleSheet, View } from 'react-native';
import { isFiatWalletTechnicallyPossible, toUpperCase } from '@/core/amounts';
import { isPublishedFeature, useServerEnv } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { DepositWithdrawalCoinFee } from './coins/DepositWithdrawalCoinFee';
import { DepositWithdrawalFiatFee } from './DepositWithdrawalFiatFee';
import { FundFee } from './FundFee';
import { SwapFee } from './SwapFee';
import { TradingFee } from './TradingFee';
import { useP2PExchangeEnabled } from './useP2PExchangeEnabled';

/** What people do most comes first, the long tables last. */
export function FeesPage() {
  const money = useServerEnv('current_currency');
  // The hooks stand where they run on every render, on the left of `&&`; moved behind a condition,
  // they would break React's fixed order of hooks.
  const sections = [
    useP2PExchangeEnabled() && TradingFee,
    SwapFee,
    isPublishedFeature('earn', useCurrentUser()) && FundFee,
    money && isFiatWalletTechnicallyPossible() && DepositWithdrawalFiatFee,
    DepositWithdrawalCoinFee,
  ].filter(section => !!section);
  return (
    <Container>
      <PageHead title={translate('fees_title')} />
      <View style={styles.sections}>
        {sections.map((Section, index) => (
          <Section key={index} sortedOrder={index + 1} fiatCurrency={toUpperCase(money)} />
        ))}
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({ sections: { width: '100%', maxWidth: 720, gap: 32 } });
