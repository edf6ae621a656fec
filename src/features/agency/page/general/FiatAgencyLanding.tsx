/*
 * Builds the landing page of the agents' programme from translated texts: a heading with the
 * country's figures, the section for creating offers, three illustrated step sections and the
 * frequently asked questions. The names of token and currency are worked out once and passed to
 * the texts that mention them. The screen width changes only the gaps here; each step section
 * measures the width for itself.
 */
import { StyleSheet, View } from 'react-native';
import { currentFiatToken, fiatTokenToCurrency, toUpperCase } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { FrequentlyAskedQuestion } from '@/features/company/questions';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { CreateFiatAdsSection } from '../CreateFiatAdsSection';
import { AgentsTogether } from './AgentsTogether';
import { pictures } from './pictures';
import { StepSection } from './StepSection';

/** What an agent does, step by step, and what they get for it. */
export function FiatAgencyLanding() {
  const stateGo = useStateGo();
  const isWide = useLgScreen();
  // Decides only whether the last step section gets its link. Someone signed out would meet a
  // login prompt behind it.
  const isSignedIn = useCurrentUser() !== undefined;
  const token = currentFiatToken();
  // With the token ngnk the texts get NGNK as fiat_token and NGN as currency.
  const words = { fiat_token: toUpperCase(token), currency: fiatTokenToCurrency(token) };
  // Goes to the income tab of this same page by changing the group in the address.
  const showIncome = () => stateGo({ type: 'root.fiatAgency', payload: { fiatAgencyGroup: 'income' } });
  // Two useServerEnv calls sit inside this JSX. They are hooks and must run in the same order on
  // each render, so no early return or condition may be put before or around them.
  return (
    <Container>
      <View style={[styles.page, isWide && styles.wide]}>
        <View style={styles.head}>
          <VText type="h4" heading={2}>
            {translate('agency_landing_title', words)}
          </VText>
          <VText type="l2">{translate('agency_landing_text', words)}</VText>
          <AgentsTogether />
        </View>
        <CreateFiatAdsSection />
        <StepSection
          image={pictures.deposit}
          title={translate('agency_help_deposit')}
          steps={[
            translate('agency_deposit_step_1', words),
            translate('agency_deposit_step_2', words),
            translate('agency_deposit_step_3', words),
          ]}
          showStepLabel
        />
        <StepSection
          image={pictures.withdrawal}
          title={translate('agency_help_withdraw')}
          steps={[
            translate('agency_withdrawal_step_1', words),
            translate('agency_withdrawal_step_2', words),
            translate('agency_withdrawal_step_3', words),
          ]}
          showStepLabel
          reverse
        />
        <StepSection
          image={pictures.income}
          title={translate('agency_what_you_get')}
          steps={[
            translate('agency_get_difference', words),
            translate('agency_get_points'),
            translate('agency_get_bonus'),
          ]}
          readMore={isSignedIn ? showIncome : undefined}
        />
        <FrequentlyAskedQuestion
          pageId="p2p_fiat_landing"
          boxWrapper={false}
          lang={useServerEnv('locale', '')}
          countryCode={useServerEnv('current_country')}
        />
      </View>
    </Container>
  );
}

/**
 * The wide style comes second in the list above, so its gap of 48 overrides the 24.
 */
const styles = StyleSheet.create({
  page: { gap: 24 },
  wide: { gap: 48 },
  head: { gap: 12, maxWidth: 720 },
});
