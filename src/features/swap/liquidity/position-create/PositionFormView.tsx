/*
 * Joins price range, amounts, slippage and submit button into the form for one pool.
 * usePositionForm holds what is typed and decides which coins are shown and needed. A press on the
 * button asks it for a plan, which the dialog then shows; the dialog does the dispatching. Results
 * come back through two slices, one for positions created directly and one for swap orders.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useIsLoggedIn } from '@/core/session';
import { selectQuickTrade } from '@/features/p2p/offers/best-offers';
import { translate } from '@/i18n';
import { useLoginWithAmount } from '@/navigation/location/useAmountBeforeLogin';
import { Alert } from '@/ui/classic/Alert';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import type { ListedPool } from '../records';
import { AmmPositionConfirmDialog } from './AmmPositionConfirmDialog';
import { useAmmPositionCreate } from './AmmPositionCreateContext';
import { resetAmmPositionCreateResult } from './actions';
import { FORM_FIELDS } from './constants';
import { LiquidityTypeSelection } from './LiquidityTypeSelection';
import { PriceRange } from './PriceRange';
import { digitsOf, type Plan } from './plan';
import { SlippageSetting } from './SlippageSetting';
import { ammPositionCreate } from './slice';
import { isTooMuchFor, Token } from './Token';
import { useBalances } from './useBalances';
import { usePositionForm } from './usePositionForm';

const inputNames = { token0: FORM_FIELDS.AMOUNT_0_DESIRED, token1: FORM_FIELDS.AMOUNT_1_DESIRED } as const;

/** Puts coins into one pool. Nothing leaves the wallet before the last look. */
export function PositionFormView({ pool }: { pool: ListedPool }) {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const { setConfirming } = useAmmPositionCreate();
  const { creating, error } = useSelector(ammPositionCreate.select);
  // Ordering belongs to the way with a swap and creating to the one without; the button shows
  // loading for either.
  const { ordering } = useSelector(selectQuickTrade);
  const balances = useBalances(pool);
  const form = usePositionForm(pool);
  // Hands the first coin's amount and the pair to the login.
  const logIn = useLoginWithAmount(form.amounts.token0, { query: { token0: pool.token0, token1: pool.token1 } });
  // A snapshot taken at the press: the dialog shows this plan, not what the form holds later.
  const [plan, setPlan] = useState<Plan>();
  const [hasNoPrice, setHasNoPrice] = useState(false);
  // Clears the result at mount, so an error from an earlier position does not greet a new form.
  useEffect(() => void dispatch(resetAmmPositionCreateResult()), [dispatch]);

  const submit = () => {
    // Comes first because the button is enabled for a visitor even while the form is incomplete.
    if (!isLoggedIn) return logIn();
    const next = form.plan();
    // No plan means no price: the alert appears and the dialog stays shut. The next press that
    // yields a plan removes the alert.
    setHasNoPrice(!next);
    setPlan(next);
    setConfirming(!!next);
  };
  // Only the coins on show are checked against their balance, so a hidden side cannot block the
  // button. One that is short is enough to do so.
  const isShort = form.shown.some(side => isTooMuchFor(form.amounts[side], balances[side]));
  return (
    <Card size="lg" style={styles.form}>
      <PriceRange pool={pool} prices={form.prices} />
      <View style={styles.amounts}>
        {form.takesOneCoin && <LiquidityTypeSelection pool={pool} range={form.prices.range} onChange={form.empty} />}
        {form.shown.map(side => (
          <Token
            key={side}
            name={side}
            inputName={inputNames[side]}
            coin={pool[side]}
            value={form.amounts[side]}
            maxAmount={balances[side]}
            maxPrecisions={digitsOf(pool[side])}
            disabled={!form.needed.includes(side)}
            onAmountChange={text => form.type(side, text)}
            onMax={() => form.fill(side, balances)}
          />
        ))}
      </View>
      <SlippageSetting value={form.slippagePercentage} onChange={form.setSlippagePercentage} />
      {(error || hasNoPrice) && (
        <Alert variant="danger">
          <View role="alert">
            <VText>{error || translate('pool_no_price')}</VText>
          </View>
        </Alert>
      )}
      <Button
        testID="submit-amm-position"
        takesEnter
        fullWidth
        title={translate('add_liquidity')}
        disabled={isLoggedIn && (!form.isComplete || isShort)}
        loading={creating || ordering}
        onPress={submit}
      />
      {plan && <AmmPositionConfirmDialog plan={plan} />}
    </Card>
  );
}

const styles = StyleSheet.create({ form: { gap: 20 }, amounts: { gap: 16 } });
