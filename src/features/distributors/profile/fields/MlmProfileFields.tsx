/*
 * Puts together the fields for one month of a profile, with a rule between neighbours. The profile
 * is split up here and its parts handed down, while the month goes to the fields that word or load
 * things by it. Which fields appear is settled before anything is drawn.
 */
import { Fragment } from 'react';
import { Hr } from '@/ui/classic/Hr';
import { Box } from '@/ui/kit/Box';
import { isOver } from '../months';
import type { MlmProfile } from '../records';
import { CommissionPercentage } from './CommissionPercentage';
import { DistributorLevel } from './DistributorLevel';
import { PoolCommission } from './PoolCommission';
import { QualifiedForCommission } from './QualifiedForCommission';
import { ReferralCountInMonth } from './ReferralCountInMonth';
import { ReferrerField } from './ReferrerField';

/** One month of the distributor: first what it is about, then what follows from it. */
export function MlmProfileFields({ profile, month }: { profile: MlmProfile; month?: string }) {
  const { level: currentLevel, referrals_in_month_count } = profile;
  // A field that may be absent has to be left out of this array, since one that merely rendered
  // nothing would still get its rule. With current_month "2026-03-01", an unqualified "2026-02" is
  // over and loses the pool commission; "2026-03" or no month keeps it.
  const fields = [
    <QualifiedForCommission key="qualified" profile={profile} month={month} />,
    <DistributorLevel key="level" currentLevel={currentLevel} />,
    <CommissionPercentage
      key="commission"
      commissionPercentage={profile.commission_percentage}
      currentLevel={currentLevel}
    />,
    // Who did not qualify while the month ran never will.
    ...(profile.qualified || !isOver(month, profile.current_month)
      ? [
          <PoolCommission
            key="pool"
            estimatedPoolCommission={profile.estimated_pool_commission}
            currentLevel={currentLevel}
          />,
        ]
      : []),
    <ReferralCountInMonth key="referrals" referrals_in_month_count={referrals_in_month_count} month={month} />,
    <ReferrerField key="referrer" referrer={profile.referrer} referrerEditable={profile.referrer_editable} />,
  ];
  // The rule goes before a field unless it is the first, so six fields get five rules. The
  // element's own key serves its Fragment, hence the keys above.
  return (
    <Box padding="4x" backgroundColor="white">
      {fields.map((field, at) => (
        <Fragment key={field.key}>
          {at > 0 && <Hr size="xs" />}
          {field}
        </Fragment>
      ))}
    </Box>
  );
}
