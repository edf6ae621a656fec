/*
 * Shows one tier's friends with a button that asks them to verify. The wrapper from withLoading
 * takes part in the loading, while the parent supplies the list, its meta and whether the button
 * is disabled. A press logs the event, dispatches the request and tells the parent, in that order.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { Hr } from '@/ui/classic/Hr';
import { Message } from '@/ui/classic/Message';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import type { Downliner, DownlinerTier } from '../records';
import { requestRemindDownlinersKyc } from './actions';
import { DownlinerItem } from './DownlinerItem';

interface Props extends LoadedList {
  tier: DownlinerTier;
  downlinersCount: number;
  downlinersList: Downliner[];
  isRemindDisabled: boolean;
  onRemind(): void;
}

export const DownlinersList = withLoading({ displayWhileLoading: false })((props: Props) => {
  const { tier, meta, downlinersCount, downlinersList, isRemindDisabled, onRemind } = props;
  const dispatch = useDispatch();
  // Read before the early returns below, since hooks must run in the same order at each draw.
  const from = useServerEnv('kovra_ambassador_launch_date') || '--';
  // The slice clears meta when a load starts and when it fails, so an empty list isn't mistaken
  // for having no friends then.
  if (!meta) return null; // nobody knows yet
  // With nobody to remind, the button is left out as well.
  if (downlinersList.length === 0) return <Message type="info" message={translate('referral_no_friend')} />;
  // The parent hears of the press at once, without waiting for the request to succeed.
  const remind = () => {
    sendEventLog('click_request_downliners_kyc');
    dispatch(requestRemindDownlinersKyc());
    onRemind();
  };
  // The count covers all pages while the list holds one: 23 may stand above ten entries.
  return (
    <View>
      <VText>{translate('count_downliners_with_tier', { downliners_count: downlinersCount, tier, from })}</VText>
      <Hr />
      <Button
        testID="remind-downliners-kyc"
        fullWidth
        title={translate('remind_downliners_kyc')}
        disabled={isRemindDisabled}
        onPress={remind}
      />
      <Hr />
      {downlinersList.map(downliner => (
        <Fragment key={downliner.buyer_id}>
          <DownlinerItem downliner={downliner} />
          <Hr />
        </Fragment>
      ))}
    </View>
  );
});
