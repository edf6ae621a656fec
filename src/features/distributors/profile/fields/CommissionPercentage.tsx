/*
 * Shows the commission percentage as a labelled row, with a link to the table of levels beside it.
 */
import { formatFixedNumber } from '@/core/amounts';
import { inPercent, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { LabelValueRow } from './LabelValueRow';
import { LevelsDetails } from './LevelsDetails';

interface Props {
  commissionPercentage?: number;
  currentLevel?: number;
}

/**
 * A missing percentage and a 0 both give an empty text; without a level, LevelsDetails draws no
 * link either.
 */
export const CommissionPercentage = ({ commissionPercentage, currentLevel }: Props) => (
  <LabelValueRow
    testID="commission-percentage"
    label={translate('commission_percentage')}
    value={
      <>
        <VText>{commissionPercentage ? inPercent(formatFixedNumber(commissionPercentage, undefined, 0)) : ''}</VText>
        <LevelsDetails currentLevel={currentLevel} />
      </>
    }
  />
);
