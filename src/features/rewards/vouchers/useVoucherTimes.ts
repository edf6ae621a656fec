import { useContext, useMemo } from 'react';
import { serverNow } from '@/core/clock';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { useTimeLeft } from '@/ui/base/timers';
import type { UserVoucher } from './records';

/** By now the servers know it, too. */
const PATIENCE = 1000;

/** Loads vouchers anew when the next one of them begins or ends: until then they are as they were told. */
export function useVoucherTimes(vouchers: UserVoucher[], load: () => void) {
  // On the phone another screen can lie above, with vouchers of its own.
  const isInFront = useContext(FocusedContext);
  const left = useMemo(() => {
    const times = vouchers.flatMap(voucher => [voucher.started_at_timestamp, voucher.expired_at_timestamp]);
    return Math.min(...times.map(time => time * 1000 + PATIENCE - serverNow()).filter(wait => wait > 0));
  }, [vouchers]);
  useTimeLeft(left, { interval: 60_000, isRunning: isInFront && left < Number.POSITIVE_INFINITY, onComplete: load });
}
