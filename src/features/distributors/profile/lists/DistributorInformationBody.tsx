/*
 * Shows one person's figures in a dialog: a link to their profile, then rows for profit values and
 * levels. The rows are first gathered as pairs of label and value and then drawn alike, with a
 * rule after each.
 */
import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';
import { formatNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import { Hr } from '@/ui/classic/Hr';
import { RootLink } from '@/ui/shared/RootLink';
import { LabelValueRow } from '../fields/LabelValueRow';
import { namesAround } from '../months';
import type { DirectDistributor } from '../records';

interface Props {
  distributor: DirectDistributor;
  month?: string;
  /** Their profile opens: what shows this must not stay above it. */
  onLeave(): void;
}

/** One of the distributor's people, and how their month went. */
export function DistributorInformationBody({ distributor, month, onLeave }: Props) {
  // A level that is missing counts as 0, in its own row as well as in the final level.
  const {
    username,
    profit_value,
    total_profit_value,
    mlm_level = 0,
    mlm_level_on_last_month: before = 0,
  } = distributor;
  // The record's own month goes before the page's: "2026-02-01" names February and January,
  // whatever month was passed in.
  const { thisMonth, previousMonth } = namesAround(distributor.month ?? month);
  // The final level is the higher of the two, so 1 before and 2 now give 2, and 2 before and 1 now
  // give 2 as well. The labels serve as keys below and must differ from one another.
  const rows: [label: string, value: ReactNode][] = [
    [translate('own_profit_value'), formatNumber(profit_value)],
    [translate('total_profit_value'), formatNumber(total_profit_value)],
    [translate('level_in_month', { month: previousMonth }), before],
    [translate('level_in_month', { month: thisMonth }), mlm_level],
    [translate('final_level'), Math.max(before, mlm_level)],
  ];
  return (
    <View>
      <LabelValueRow
        label={translate('username')}
        value={
          <RootLink isTarget to={{ type: 'root.profile', payload: { username } }} onClick={onLeave}>
            {username}
          </RootLink>
        }
      />
      <Hr size="none" />
      {rows.map(([label, value]) => (
        <Fragment key={label}>
          <LabelValueRow label={label} value={value} />
          <Hr size="none" />
        </Fragment>
      ))}
    </View>
  );
}
