import { useState } from 'react';
import { translate } from '@/i18n';
import { Box } from '@/ui/classic/Box';
import { VButton } from '@/ui/classic/VButton';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { CheckBox } from '@/ui/kit/CheckBox';
import { VText } from '@/ui/kit/VText';

interface TermsOfTradeProps {
  /** In the words of whoever wrote the offer. */
  termsOfTrade?: string;
  onConfirm(): void;
}

/** What the other one asks for. Whoever has read it goes on to the payment. */
export function TermsOfTrade({ termsOfTrade, onConfirm }: TermsOfTradeProps) {
  const [hasAgreed, setAgreed] = useState(false);
  return (
    <Box variant="ghost-dark" noBorder testID="term-of-trade">
      <VerticalLayout itemSpacing="md">
        <VText heading={2} bold>{`${translate('offer_terms')}:`}</VText>
        <VText selectable>{termsOfTrade}</VText>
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
