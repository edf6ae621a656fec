/*
 * Lets the user switch between two tiers and joins the list to the store. The chosen tier goes to
 * the list as a filter and into each fetch, and the slice's state comes back as the list's props.
 * Whether reminding is allowed depends on the current user and on what was pressed during this
 * visit.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Tabs } from '@/ui/classic/Tabs';
import { COLORS } from '@/ui/kit/config/colors';
import type { DownlinerTier } from '../records';
import { fetchDownliners } from './actions';
import { DownlinersList } from './DownlinersList';
import { downlinersListSlice } from './slice';

/**
 * Each value also makes a translation key: 1 becomes tier_1.
 */
const TIERS: DownlinerTier[] = [1, 2];

export function DownlinersTierBlock() {
  const dispatch = useDispatch();
  const [tier, setTier] = useState<DownlinerTier>(1);
  const list = useSelector(downlinersListSlice.select);
  // Without a user this is undefined, which disables the button just as false does.
  const canRemind = useCurrentUser()?.can_remind_friend_kyc;
  // One press a visit, whatever comes of it: the other tier's list doesn't bring the button back.
  const [isReminded, setReminded] = useState(false);
  // The slice's state is spread first, so the props written after it win. The remembered press
  // matters when a request fails: the user may still remind, yet the button stays disabled for
  // this visit.
  return (
    <View style={styles.box}>
      <Tabs items={TIERS.map(value => ({ value, text: translate(`tier_${value}`) }))} value={tier} onChange={setTier} />
      <DownlinersList
        {...list}
        filters={{ tier }}
        onLoad={({ page }) => dispatch(fetchDownliners({ tier, page: Number(page) }))}
        isRemindDisabled={isReminded || !canRemind}
        onRemind={() => setReminded(true)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 16, padding: 16, borderRadius: 4, backgroundColor: COLORS.white },
});
