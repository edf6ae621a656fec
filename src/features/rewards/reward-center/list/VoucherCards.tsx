/*
 * Lays the vouchers out as cards, two to a row on large screens and one on small ones, and turns
 * each record into the texts its card needs. A press on the body hands the id up; the button hands
 * the whole voucher to the shared use hook.
 */
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import type { UserVoucher } from '../../vouchers/records';
import { formatTime } from '../formatTime';
import { promiseOf } from '../promise';
import { useVoucherUse } from '../useVoucherUse';
import { RewardCenterItemContainer } from './RewardCenterItemContainer';

interface Props {
  /**
   * Not read by the cards: the empty state that wraps them picks its text by it.
   */
  tab: number;
  vouchers: UserVoucher[];
  onOpen(id: number): void;
}

export function VoucherCards({ vouchers, onOpen }: Props) {
  // One flag for the whole list: while a voucher is being redeemed, the buttons of all cards are
  // disabled.
  const { use, isRedeeming } = useVoucherUse();
  return (
    <Row verticalSpacing="md">
      {vouchers.map(voucher => (
        <Col key={voucher.id} xs={12} lg={6}>
          <RewardCenterItemContainer
            testID={`reward_center_voucher_${voucher.id}`}
            title={voucher.title}
            promise={promiseOf(voucher)}
            status={voucher.status}
            startDate={formatTime(voucher.started_at_timestamp)}
            expirationDate={formatTime(voucher.expired_at_timestamp)}
            iconType={voucher.type}
            isBusy={isRedeeming}
            handleClick={() => onOpen(voucher.id)}
            handleUse={() => use(voucher)}
          />
        </Col>
      ))}
    </Row>
  );
}
