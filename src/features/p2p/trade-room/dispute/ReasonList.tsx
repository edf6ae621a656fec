import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';
import { translate } from '@/i18n';
import { Radio } from '@/ui/classic/Radio';
import { VText } from '@/ui/kit/VText';

export interface DisputeReason {
  value: string;
  label: string;
  /** Belongs to this reason alone. */
  confirmation?: ReactNode;
}

interface ReasonListProps {
  reasons: DisputeReason[];
  chosen?: string;
  onChoose(reason: DisputeReason): void;
}

export interface ReasonsProps {
  /** The trade is paid with a gift card. */
  isCard: boolean;
  /** Told the chosen reason, and nothing as long as something is missing. */
  onReason(reason: string | undefined): void;
}

export const ReasonList = ({ reasons, chosen, onChoose }: ReasonListProps) => (
  <View role="radiogroup" aria-label={translate('dispute_trade_confirm_have_problem')}>
    <VText bold style={heading}>
      {translate('dispute_trade_confirm_have_problem')}
    </VText>
    {reasons.map(reason => (
      <Fragment key={reason.value}>
        <Radio
          testID={reason.value}
          value={reason.value}
          label={reason.label}
          selected={reason.value === chosen}
          onClick={() => onChoose(reason)}
        />
        {reason.confirmation}
      </Fragment>
    ))}
  </View>
);

const heading = { marginBottom: 4 };
