import { StyleSheet, View } from 'react-native';
import { type Amount, displayCurrency, divide, subtract } from '@/core/amounts';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { VText } from '@/ui/kit/VText';
import { inCoin } from '../../coin-input';
import { percentText, RiskBar } from '../../lending/health';
import { useUnitPrice } from './useUnitPrice';

interface Props {
  collateralCurrency: string;
  borrowCurrency: string;
  /** Of one unit of the collateral, in the borrowed currency. */
  liquidationPrice: Amount;
  /** The loan runs: whoever is near the end of it can still do something. */
  isRunning?: boolean;
}

/** Below this part of the price the end is near. */
const NEAR = 0.1;

/** How far the price of the collateral is from the one at which it is sold: as a figure and as a picture, both live. */
export function ClosingDistance({ collateralCurrency, borrowCurrency, liquidationPrice, isRunning }: Props) {
  const price = divide(useUnitPrice(collateralCurrency), useUnitPrice(borrowCurrency));
  const used = divide(liquidationPrice, price);
  const room = Math.max(0, subtract(1, used));
  const isKnown = price > 0;
  return (
    <View style={styles.distance}>
      <View>
        <VText>{translate('lending_risk_can_fall', { coin: displayCurrency(collateralCurrency) })}</VText>
        <VText type="h4" style={styles.figure}>
          {isKnown ? percentText(room) : '--'}
        </VText>
        <VText testID="liquidation-price" color="text600">
          {translate('lending_risk_fall_to', {
            price: inCoin(liquidationPrice, borrowCurrency),
            now: inCoin(isKnown ? price : undefined, borrowCurrency),
          })}
        </VText>
      </View>
      {isKnown && (
        <>
          <RiskBar room={room} status={room < NEAR ? 'danger' : 'success'} />
          {isRunning && room < NEAR && (
            <Alert variant="danger">
              <View role="alert">
                <VText>{translate('fixed_lending_near_sale')}</VText>
              </View>
            </Alert>
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ distance: { gap: 8 }, figure: { fontVariant: ['tabular-nums'] } });
