/*
 * Sorts the ways out of a disputed trade by role: the buyer can cancel, the seller can release or
 * report, and both can remind the partner. Cancel and release only call ask, so the command is
 * given later by the popup that FunctionalButtons opens. The reminder has no such question and
 * goes straight to remind.
 */
import { Col } from '@/ui/kit/Col';
import { Row } from '@/ui/kit/Row';
import { TradeReminding } from '../reminders';
import { TradeReport } from '../report';
import { CancelButton, prefixOf } from './CancelButton';
import type { CommandProps } from './commandProps';
import { ReleaseButton } from './ReleaseButton';

/** While the support team looks at a trade, each side can still end it in the other's favour. */
export function DisputedButtons({ tradeWithRole, commands, ask }: CommandProps) {
  const { tradeProcessing, running, reminding, remind } = commands;
  // useCommandPlace leaves out the same case and answers 'page' for it, so the two conditions have
  // to change together.
  if (tradeWithRole.use_fiat_deposit) return null;
  const reminder = (
    <TradeReminding tradeWithRole={tradeWithRole} reminding={reminding} onReminding={remind} fullWidth />
  );
  if (tradeWithRole.role === 'buyer')
    return (
      <Row alignItems="center">
        <Col xs={6}>
          <CancelButton
            customPrefix={prefixOf(tradeWithRole)}
            type="text"
            titleColor="text600"
            tradeProcessing={tradeProcessing}
            handleOpenCancelTradePopup={() => ask('cancel')}
          />
        </Col>
        <Col xs={6}>{reminder}</Col>
      </Row>
    );
  // ReleaseButton needs both flags: running tells it that its own command is under way,
  // tradeProcessing that some command is.
  return (
    <Row horizontalGutter="4x" verticalGutter="2x">
      <Col>
        <ReleaseButton
          tradeProcessing={tradeProcessing}
          isReleasing={running === 'release'}
          handleOpenReleaseTradePopup={() => ask('release')}
        />
      </Col>
      <Col xs={6}>{reminder}</Col>
      <Col xs={6}>
        <TradeReport tradeWithRole={tradeWithRole} />
      </Col>
    </Row>
  );
}
