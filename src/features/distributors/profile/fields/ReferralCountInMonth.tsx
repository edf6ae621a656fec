/*
 * Shows how many joined in the month, with a link that opens their list in a dialog. That list
 * keeps its page in the address, which outlives the dialog, so closing it has to clear the page as
 * well.
 */
import { translate } from '@/i18n';
import { updateUrlQuery, useRouteLocation } from '@/navigation';
import { VText } from '@/ui/kit/VText';
import { InMonthDistributorsContainer, JOINED_PAGE } from '../lists/InMonthDistributors';
import { LabelValueRow } from './LabelValueRow';
import { MoreDetails } from './MoreDetails';

interface Props {
  referrals_in_month_count?: number;
  month?: string;
}

export function ReferralCountInMonth({ referrals_in_month_count, month }: Props) {
  const location = useRouteLocation();
  // The next look begins at the first page again.
  const forgetPage = () => {
    // Without a page in the address there is nothing to clear, and the navigation is spared.
    if (location.query[JOINED_PAGE]) updateUrlQuery(location, JOINED_PAGE, undefined);
  };
  return (
    <LabelValueRow
      testID="referrals-in-month"
      label={translate('referrals_in_month')}
      value={
        <>
          <VText>{referrals_in_month_count}</VText>
          <MoreDetails onClose={forgetPage}>
            <InMonthDistributorsContainer month={month} />
          </MoreDetails>
        </>
      }
    />
  );
}
