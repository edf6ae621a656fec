/*
 * A labelled row with the count of the month's referrals and, inside MoreDetails, the list of the
 * distributors of that same month.
 */
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { InMonthDistributorsContainer } from '../lists/InMonthDistributors';
import { LabelValueRow } from './LabelValueRow';
import { MoreDetails } from './MoreDetails';

interface Props {
  /**
   * Both values are optional, and the row is drawn without them too.
   */
  referrals_in_month_count?: number;
  month?: string;
}

export const ReferralCountInMonth = ({ referrals_in_month_count, month }: Props) => (
  <LabelValueRow
    testID="referrals-in-month"
    label={translate('referrals_in_month')}
    value={
      <>
        <VText>{referrals_in_month_count}</VText>
        <MoreDetails>
          <InMonthDistributorsContainer month={month} />
        </MoreDetails>
      </>
    }
  />
);
