/*
 * Chooses by status what a friend's row offers: buttons while the friend is pending, a coloured
 * label once processed or expired. A press on the reminder dispatches an action to which both the
 * slice and the routine of this list respond. The slice notes the id in reminding, which turns the
 * button to loading, until the routine reports the end.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { selectReferralChatEnabled } from '@/core/env';
import { translate } from '@/i18n';
import { stateGo } from '@/navigation';
import { Lozenge } from '@/ui/classic/Lozenge';
import { Button } from '@/ui/kit/Button';
import type { CoinGiveAwayByStageOperation } from '../records';
import { remindRefereeToTrade } from './actions';
import { referralCampaignReferralList } from './slice';

type Props = Pick<CoinGiveAwayByStageOperation, 'id' | 'username' | 'status' | 'may_remind_referee_now'>;

/** How a friend stands; those who still have to trade can be reminded, and written to. */
export function ActionStatus({ status, ...friend }: Props) {
  if (status === 'pending') return <PendingFriend {...friend} />;
  if (status === 'processed') return <Lozenge variant="success-light">{translate('referralCompleted')}</Lozenge>;
  if (status === 'expired') return <Lozenge variant="danger-light">{translate('invitation_expired')}</Lozenge>;
  // OperationStatus admits any string, so a status unknown here gets no label instead of a wrong
  // one.
  return null;
}

function PendingFriend({ id, username, may_remind_referee_now }: Omit<Props, 'status'>) {
  const dispatch = useDispatch();
  const mayChat = useSelector(selectReferralChatEnabled);
  // Looked up by id, so a reminder on its way turns this friend's button to loading and leaves the
  // others usable.
  const isReminding = useSelector(referralCampaignReferralList.select).reminding.includes(id);
  const remind = () => {
    dispatch(remindRefereeToTrade({ id, username }));
    // Counts the press, whether or not the reminder then succeeds.
    sendEventLog('remind_new_referral_program_friend');
  };
  const chat = () => void dispatch(stateGo({ type: 'root.liveChat', payload: { receiverUsername: username } }));
  return (
    <View style={styles.row}>
      <Button
        type="text"
        size="small"
        title={translate('remind_trade')}
        disabled={!may_remind_referee_now}
        loading={isReminding}
        onPress={remind}
      />
      {mayChat && <Button type="text" size="small" title={translate('chat')} onPress={chat} />}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 } });
