import { StyleSheet, View } from 'react-native';
import { type Amount, displayCurrency, divide, subtract } from '@/core/amounts';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { ProgressBar } from '@/ui/classic/ProgressBar';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { inCoin } from '../../coin-input';
import { percentText } from '../../lending/health';
import { useUnitPrice } from './useUnitPrice';

interface Props {
  collateralCurrency: string;
  borrowCurrency: string;
  /** Of one unit of the collateral, in the borrowed currency. */
  liquidationPrice: Amount;
  /** The loan runs: whoever is near the end of it can still do something. */
  isRunning?: boolean;
}

/** Below these parts of the price the end is near, and very near. */
const NEAR = 0.2;
const VERY_NEAR = 0.1;

/** How far the price of the collateral is from the one at which it is sold: as a figure and as a picture, both live. */
export function ClosingDistance({ collateralCurrency, borrowCurrency, liquidationPrice, isRunning }: Props) {
  const price = divide(useUnitPrice(collateralCurrency), useUnitPrice(borrowCurrency));
  const used = divide(liquidationPrice, price);
  const room = Math.max(0, subtract(1, used));
  const isKnown = price > 0;
  return (
    <View style={styles.distance}>
      <Facts>
        <Fact label={translate('fixed_lending_price_now', { coin: displayCurrency(collateralCurrency) })}>
          {inCoin(isKnown ? price : undefined, borrowCurrency)}
        </Fact>
        <Fact testID="liquidation-price" label={translate('fixed_lending_sold_at')}>
          {inCoin(liquidationPrice, borrowCurrency)}
        </Fact>
      </Facts>
      {isKnown && (
        <>
          <ProgressBar
            value={used * 100}
            color={room < VERY_NEAR ? 'red500' : room < NEAR ? 'yellow500' : 'green500'}
            testID="closing-distance"
          />
          <VText type="l4" color="text600">
            {translate('fixed_lending_room', { percent: percentText(room) })}
          </VText>
          {isRunning && room < VERY_NEAR && (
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

const styles = StyleSheet.create({ distance: { gap: 8 } });
