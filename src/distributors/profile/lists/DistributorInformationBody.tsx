/*
 * Lists one distributor's figures as labelled rows, with a link to their profile and a button that
 * leads to a withdrawal to them. Nothing is fetched here: the figures come with the record passed
 * in, and only the month names are worked out. The button takes its currency from the server's
 * environment and leaves through stateGo.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { formatNumber, toUpperCase } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { stateGo } from '@/navigation';
import { Hr } from '@/ui/atoms/Hr';
import { VButton } from '@/ui/components/VButton';
import { RootLink } from '@/ui/shared/RootLink';
import { LabelValueRow } from '../fields/LabelValueRow';
import { namesAround } from '../months';
import type { DirectDistributor } from '../records';

/** One of the distributor's people: how their month went, and the way to send them money. */
export function DistributorInformationBody({ distributor, month }: { distributor: DirectDistributor; month?: string }) {
  // The levels default to 0 because Math.max below would give NaN for undefined.
  const {
    username,
    profit_value,
    total_profit_value,
    mlm_level = 0,
    mlm_level_on_last_month: before = 0,
  } = distributor;
  // The record's own month goes first, since the figures belong to it; the page's month is the
  // fallback.
  const { thisMonth, previousMonth } = namesAround(distributor.month ?? month);
  // The labels are also the React keys below, so they must differ; the two level rows do so by
  // their month. Level 2 before and 3 now give a final level of 3.
  const rows = [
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
          <>
            <View>
              <RootLink isTarget to={{ type: 'root.profile', payload: { username } }}>
                {username}
              </RootLink>
            </View>
            <SendMoneyButton username={username} />
          </>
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

/** To one's own people it costs nothing. */
function SendMoneyButton({ username }: { username: string }) {
  const dispatch = useDispatch();
  const currency = useServerEnv('current_currency');
  // The currency goes into the address as the server gives it; only the button's label puts it in
  // capitals. The receiver travels apart from it, in the query.
  const payload = { currency, action: 'withdrawal', noScrollTop: false };
  return (
    <VButton
      testID="send-fiat-to-downline-button"
      size="xs"
      variant="tertiary"
      outline
      onClick={() => void dispatch(stateGo({ type: 'root.dashboard.wallets', payload, query: { downline: username } }))}
    >
      {translate('send_fiat_to_direct_downline', { fiatCurrency: toUpperCase(currency) })}
    </VButton>
  );
}
