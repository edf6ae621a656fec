import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { displayCurrency } from '@/core/amounts';
import { useIntervalEffect } from '@/core/hooks';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { VText } from '@/ui/kit/VText';
import { fetchMyAssetList } from '../my-assets/actions';
import type { LendingPosition } from '../records';
import { LiquidationPrices, priceText } from './LiquidationPrices';
import { percentText } from './percentText';
import { RiskBar } from './RiskBar';
import { useRisk } from './useRisk';

const ASK_EVERY = 2000;

interface Props {
  position: LendingPosition;
  /** The same once what somebody typed is carried out. */
  after?: LendingPosition;
}

/** How far somebody is from losing collateral: as a figure, as a picture and as a price. All of it moves with the market. */
export function LoanRisk({ position, after }: Props) {
  const now = useRisk(position);
  const next = useRisk(after);
  const shown = next ?? now;
  const dispatch = useDispatch();
  // The exchange sells at once: what is left is not waited for.
  useIntervalEffect(() => void dispatch(fetchMyAssetList({ isQuiet: true })), {
    interval: ASK_EVERY,
    leading: true,
    shouldRunEffect: now?.isSold,
  });
  if (!shown) return <VText color="text600">{translate('lending_risk_unknown')}</VText>;
  if (!shown.hasLoan)
    return (
      <VText color="text600">{translate(now?.hasLoan ? 'lending_risk_no_loan_after' : 'lending_risk_no_loan')}</VText>
    );
  // A small loan against several coins outlives the fall of each of them.
  const hangsOnOnePrice = shown.prices.length > 0;
  const { onlyPrice } = shown;
  // How far one price can fall and how far another can rise are no two ends of one way.
  const isComparable = next && now?.hasLoan && now.onlyPrice?.move === onlyPrice?.move;
  const before = isComparable ? `${percentText(now.way)} → ` : '';
  return (
    <View testID="lending-risk" style={styles.risk}>
      <View>
        <VText type="l2">
          {onlyPrice
            ? translate(onlyPrice.move === 'falls' ? 'lending_risk_can_fall' : 'lending_risk_can_rise', {
                coin: displayCurrency(onlyPrice.coin),
              })
            : translate('lending_risk_can_lose')}
        </VText>
        <VText type="d4" testID="lending-risk-room" style={styles.figure}>
          {`${before}${percentText(shown.way)}`}
        </VText>
        {onlyPrice && (
          <VText color="text600" testID={`liquidation-price-${onlyPrice.coin}`}>
            {translate('lending_risk_fall_to', {
              price: priceText(onlyPrice.coin, onlyPrice.price),
              now: priceText(onlyPrice.coin, onlyPrice.now),
            })}
          </VText>
        )}
      </View>
      <RiskBar room={shown.room} status={shown.status} />
      {shown.isWarned && (
        <Alert variant="danger">
          <View role="alert">
            <VText>{translate(shown.isSold ? 'lending_risk_sold_now' : 'lending_risk_warning')}</VText>
          </View>
        </Alert>
      )}
      {hangsOnOnePrice && !onlyPrice && <LiquidationPrices prices={shown.prices} />}
      {!hangsOnOnePrice && !shown.isSold && <VText>{translate('lending_risk_no_single_price')}</VText>}
      <VText type="l4" color="text600">
        {translate(
          shown.hasSeveralCoins && hangsOnOnePrice ? 'lending_risk_what_happens_several' : 'lending_risk_what_happens',
        )}
      </VText>
    </View>
  );
}

const styles = StyleSheet.create({ risk: { gap: 12 }, figure: { fontVariant: ['tabular-nums'] } });
