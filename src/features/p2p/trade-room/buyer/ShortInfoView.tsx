/*
 * Lists the ref of an unpaid trade and the name of its seller in a part that can be folded.
 * Whether it is open is up to the caller, by showTradeShortInfo.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Collapse } from '@/ui/classic/Collapse';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { Col } from '@/ui/kit/Col';
import { Row } from '@/ui/kit/Row';
import { VText } from '@/ui/kit/VText';
import type { TradeRecord } from '../records';

/** While the buyer pays: which trade, and with whom. */
export function ShortInfoView({ trade, showTradeShortInfo }: { trade: TradeRecord; showTradeShortInfo: boolean }) {
  // ClassicContent renders this at every status, so this test is what removes it once the trade is
  // no longer unpaid.
  if (trade.status !== 'unpaid') return null;
  // The ref is shown with a `#` but handed over for copying without it: `AB12` reads `#AB12` and
  // is passed on as `AB12`.
  const { ref, seller_username } = trade;
  return (
    <Collapse open={showTradeShortInfo}>
      <View style={styles.rows}>
        <Row verticalGutter="2x" alignItems="center">
          <Col xs={5}>
            <VText color="text500">{translate('trade_ref_title')}</VText>
          </Col>
          <Col xs={7}>
            <CopiableArea value={ref} align="right" noBorder>{`#${ref}`}</CopiableArea>
          </Col>
          <Col xs={5}>
            <VText color="text500">{translate('trade_trade_with')}</VText>
          </Col>
          <Col xs={7}>
            <VText align="right">{seller_username}</VText>
          </Col>
        </Row>
      </View>
    </Collapse>
  );
}

const styles = StyleSheet.create({ rows: { paddingHorizontal: 16, paddingBottom: 16 } });
