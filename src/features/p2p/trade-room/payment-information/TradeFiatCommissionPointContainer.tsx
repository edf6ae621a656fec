/*
 * Shows a single row with a label and the amount in supported_fiat_point, laid out for the newer
 * or the older design. It doesn't check whether there is such an amount, so the caller must render
 * it only when the trade has one.
 */
import { useSelector } from 'react-redux';
import { formatFiatAmount } from '@/core/amounts';
import { selectUserP2PV2Enabled } from '@/core/session';
import { translate, withColon } from '@/i18n';
import { Col } from '@/ui/kit/Col';
import { Row } from '@/ui/kit/Row';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';
import type { TradeRecord } from '../records';

/** The money that somebody gets for paying out another one's withdrawal. */
export function TradeFiatCommissionPointContainer({ trade }: { trade: TradeRecord }) {
  const isNewer = useSelector(selectUserP2PV2Enabled);
  const label = withColon(translate('supported_fiat_point'));
  // Formatted as money in the trade's own currency: 5000 in a VND trade reads 5,000.00 VND.
  const value = formatFiatAmount(trade.supported_fiat_point, trade.fiat_currency, { unitFormat: 'unit' });
  return (
    <>
      <Row>
        <Col xs={5}>
          {isNewer ? (
            <VText type="l3" color="text500">
              {label}
            </VText>
          ) : (
            <VText bold>{label}</VText>
          )}
        </Col>
        <Col xs={7}>
          <VText align={isNewer ? 'right' : undefined}>{value}</VText>
        </Col>
      </Row>
      {isNewer && <Space size="4x" />}
    </>
  );
}
TradeFiatCommissionPointContainer.displayName = 'TradeFiatCommissionPointContainer';
