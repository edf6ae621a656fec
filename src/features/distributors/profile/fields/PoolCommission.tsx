/*
 * Shows the estimated pool commission in US dollars as a labelled row, with a link to the table of
 * levels beside it.
 */
import { type Amount, formatFiatAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { LabelValueRow } from './LabelValueRow';
import { LevelsDetails } from './LevelsDetails';

interface Props {
  estimatedPoolCommission?: Amount;
  currentLevel?: number;
}

/**
 * The label says "if qualified" because MlmProfileFields also shows this row for a running month
 * that has not qualified yet.
 */
export const PoolCommission = ({ estimatedPoolCommission, currentLevel }: Props) => (
  <LabelValueRow
    testID="estimated-pool-commission-if-qualified"
    label={translate('estimated_pool_commission_if_qualified')}
    value={
      <>
        <VText>{formatFiatAmount(estimatedPoolCommission, 'usd', { unitFormat: 'unit' })}</VText>
        <LevelsDetails currentLevel={currentLevel} />
      </>
    }
  />
);
