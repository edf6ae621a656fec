/*
 * Loads and shows the vouchers of the current tab, and opens the details of one that is pressed.
 * The list comes from the store, while the id of the opened voucher is kept here. Coming to the
 * front, missed messages and the vouchers' own times lead to the same load. A reload counts as
 * loading just while the list is empty, so vouchers that are already drawn don't give way to the
 * skeleton.
 */
import { useContext, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useMissedMessages } from '@/core/socket';
import { translate } from '@/i18n';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { Skeleton } from '@/ui/shared';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import {
  selectCurrentTab,
  selectRewardCenterItems,
  selectRewardCenterItemsError,
  selectRewardCenterItemsLoading,
  useVoucherTimes,
} from '../../vouchers';
import { loadRewardCenterItems } from '../../vouchers/actions';
import { VoucherDetailModal } from '../detail/VoucherDetailModal';
import { scopeOf } from '../scopeOf';
import { VoucherCards } from './VoucherCards';

/**
 * Made once, outside the component: wrapping during a render would give a new component type each
 * time and mount the cards afresh.
 */
const Cards = withSimpleLoading(VoucherCards, {
  skeleton: <Skeleton rows={3} rowHeight={104} />,
  whenEmpty: ({ vouchers, tab }) =>
    vouchers.length === 0 && (
      <EmptyBox title={translate(tab === 1 ? 'reward_center_none_expired' : 'reward_center_none')} />
    ),
});

/** The vouchers of the open tab. */
export function RewardCenterVoucherList() {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  const [openId, setOpenId] = useState<number>();
  const tab = useSelector(selectCurrentTab);
  const vouchers = useSelector(selectRewardCenterItems);
  const load = () => void dispatch(loadRewardCenterItems({ scoped: scopeOf(tab) }));
  // Depends on the focus alone, so a change of tab doesn't load a second time from here.
  useEffect(() => {
    if (isInFront) load(); // the tabs themselves load what they change to
  }, [isInFront]);
  useMissedMessages(load);
  useVoucherTimes(vouchers, load);
  return (
    <>
      <Cards
        loading={useSelector(selectRewardCenterItemsLoading) && vouchers.length === 0}
        error={useSelector(selectRewardCenterItemsError)}
        onReload={load}
        tab={tab}
        vouchers={vouchers}
        onOpen={setOpenId}
      />
      {openId !== undefined && <VoucherDetailModal voucherId={openId} onClose={() => setOpenId(undefined)} />}
    </>
  );
}
