/*
 * Shows one tier of referred friends at a time, with two tabs to change the tier. The chosen tier
 * lives in local state, while the rows, page, loading flag and error come from the
 * friendsAndEarningList slice. Changing the tab sends no request from here: the new tier goes down
 * to FriendList as a filter, and the fetch is dispatched when that list calls onLoad.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { SegmentTab } from '@/ui/kit/SegmentTab';
import { useOnReward } from '../useOnReward';
import { fetchFriendsAndEarning } from './actions';
import { FriendList } from './FriendList';
import { friendsAndEarningList } from './slice';

/**
 * A tab's index is its tier less one: tier 2 is currentTab 1, and index 1 gives TIERS[1], which is
 * 2 again. An index outside the array falls back to tier 1.
 */
const TIERS = [1, 2] as const;

/** The user's own friends, and those whom they have brought in turn. */
export function FriendsAndEarning() {
  const dispatch = useDispatch();
  const [tier, setTier] = useState<1 | 2>(1);
  const { friendsAndEarning, page, ...state } = useSelector(friendsAndEarningList.select);
  // Asks again for the page that was requested last, so the user is not sent back to page 1.
  useOnReward('usdt', () => void dispatch(fetchFriendsAndEarning({ tier, page })));
  return (
    <View style={styles.column}>
      <View style={styles.tiers}>
        <SegmentTab
          tabs={TIERS.map(one => ({ name: translate(`referral_tier_${one}`), testID: `tier-${one}` }))}
          currentTab={tier - 1}
          onChangeTab={index => setTier(TIERS[index] ?? 1)}
        />
      </View>
      <FriendList
        {...state}
        friends={friendsAndEarning}
        filters={{ tier }}
        onLoad={({ page }) => dispatch(fetchFriendsAndEarning({ tier, page: Number(page) }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 }, tiers: { maxWidth: 480 } });
