/*
 * Opens a sheet for one voucher and loads it anew from the server by its id. The request goes
 * through the store, and the detail slice hands back data, loading and error, from which the sheet
 * picks skeleton, error, "not found" or the voucher itself.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { Skeleton } from '@/ui/shared';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import { loadRewardCenterItemDetail } from './actions';
import { rewardCenterItemDetailSlice } from './slice';
import { VoucherDetail } from './VoucherDetail';

interface Props {
  /** The `id` of the user's own voucher. */
  voucherId: number;
  onClose(): void;
}

/**
 * Created once outside the component: made during a render, it would be a new type each time and
 * React would mount it afresh.
 */
const Detail = withSimpleLoading(VoucherDetail, { skeleton: <Skeleton rows={4} rowHeight={44} /> });

/** One voucher, as the server has it now. */
export function VoucherDetailModal({ voucherId, onClose }: Props) {
  const dispatch = useDispatch();
  const { data, loading, error } = useSelector(rewardCenterItemDetailSlice.select);
  // The voucher that was open before is still held.
  const voucher = data && 'id' in data && data.id === voucherId ? data : undefined;
  // Serves the effect and the reload button alike. `void` makes it return nothing, as an effect
  // may return only a cleanup function.
  const load = () => void dispatch(loadRewardCenterItemDetail({ voucherId }));
  // If voucher 7 is still held when 9 is opened, the id check above yields undefined until 9 has
  // arrived.
  useEffect(load, [voucherId]);
  return (
    <BottomSheet
      ref={useSheet(true)}
      testID="voucher-detail"
      title={translate('reward_center_voucher')}
      scroll
      animation={!isTestEnv}
      onClose={onClose}
    >
      <Detail
        loaded={voucher}
        notFound={Array.isArray(data) && !loading && !error}
        error={error}
        onReload={load}
        voucher={voucher}
        onClose={onClose}
      />
    </BottomSheet>
  );
}
