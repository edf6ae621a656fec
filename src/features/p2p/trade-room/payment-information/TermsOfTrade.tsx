import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { translate, withColon } from '@/i18n';
import { Box } from '@/ui/classic/Box';
import { VButton } from '@/ui/classic/VButton';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { CheckBox } from '@/ui/kit/CheckBox';
import { VText } from '@/ui/kit/VText';

interface TermsOfTradeProps {
  /** In the words of whoever wrote the offer. */
  termsOfTrade?: string;
  onConfirm(): void;
  /** At the lower edge of the screen, where long terms must leave room for the rest. */
  isDocked?: boolean;
}

/** What the other one asks for. Whoever has read it goes on to the payment. */
export function TermsOfTrade({ termsOfTrade, onConfirm, isDocked }: TermsOfTradeProps) {
  const [hasAgreed, setAgreed] = useState(false);
  return (
    <Box variant="ghost-dark" noBorder roundCorners={!isDocked} testID="term-of-trade">
      <VerticalLayout itemSpacing="md">
        <VText heading={2} bold>
          {withColon(translate('offer_terms'))}
        </VText>
        <ScrollView style={isDocked && styles.fiveLines}>
          <VText selectable>{termsOfTrade}</VText>
        </ScrollView>
        <CheckBox
          testID="terms-of-trade-checkbox"
          title={translate('i_have_read_and_agree')}
          checked={hasAgreed}
          onPress={() => setAgreed(!hasAgreed)}
        />
        <VButton block size="lg" variant="primary" testID="ready-to-transfer" disabled={!hasAgreed} onClick={onConfirm}>
          {translate('ready_to_transfer')}
        </VButton>
      </VerticalLayout>
    </Box>
  );
}

const styles = StyleSheet.create({ fiveLines: { maxHeight: 100 } });
