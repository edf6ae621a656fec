/*
 * Shows a finished plan for a last check and, on confirmation, dispatches it. A plan without a
 * swap creates the position directly. A plan with a swap, paid with a single coin, becomes one
 * swap order whose payable_info carries the whole position. The price limits shown are worked out
 * from the request's ticks, so they are those of the position itself and not the text typed in the
 * form.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { exactly } from '@/core/amounts/decimals';
import { sendEventLog } from '@/core/analytics';
import { createQuickTradeAmmSwap } from '@/features/p2p/offers/best-offers/actions';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { useAfterTaxHere } from '../../quote';
import { usePriceImpactConsent } from '../../quote/at-market';
import { PAYABLE_TYPES } from '../../quote/create/records';
import { formatAmmSwapFee } from '../../quote/engines';
import { coinText, Price } from '../position';
import { priceOfTick } from '../tick-maths';
import { useAmmPositionCreate } from './AmmPositionCreateContext';
import { createAmmPosition } from './actions';
import type { Plan } from './plan';

/** What leaves the wallet, by coin: all of a single coin, also the part that is swapped. */
function leaving({ request, swap }: Plan) {
  const { token0, token1, amount0Desired, amount1Desired } = request;
  // With no swap both amounts leave as they are, and a coin with nothing to pay gets no line.
  if (!swap)
    return [
      { coin: token0, amount: amount0Desired },
      { coin: token1, amount: amount1Desired },
    ].filter(({ amount }) => Number(amount) > 0);
  // The request holds only what is left of the coin after the swap, so the sold part is added
  // back. With 60 kept and 40 swapped, 100 leaves the wallet.
  const kept = swap.source_coin === token0 ? amount0Desired : amount1Desired;
  return [
    {
      coin: swap.source_coin,
      amount: exactly(kept)
        ?.plus(exactly(swap.source_amount) ?? 0)
        .toFixed(),
    },
  ];
}

/** The last look: what leaves the wallet, and between which prices it earns. */
export function AmmPositionConfirmDialog({ plan }: { plan: Plan }) {
  const dispatch = useDispatch();
  const { confirming, setConfirming } = useAmmPositionCreate();
  const { request, swap } = plan;
  const { token0, token1 } = request;
  // Without a swap there is no price impact to hand over; otherwise the confirm button stays
  // disabled while isMissing is true.
  const price = usePriceImpactConsent(swap?.estimated_price_impact);
  // Runs at mount and with each new plan, so that a consent given to one price impact does not
  // count for another.
  useEffect(price.withdraw, [plan]);
  // Hooks have to run on every render, so this one is called without a swap too, with fallbacks;
  // its result is shown only when there is a swap.
  const bought = useAfterTaxHere({
    sourceCoin: swap?.source_coin ?? '',
    destinationCoin: swap?.destination_coin ?? '',
    destinationAmount: swap?.estimated_destination_amount ?? 0,
  });

  const handleDialogConfirm = () => {
    // A pair of one coin with itself is not sent, and the dialog stays open.
    if (token0 === token1) return;
    // Only one action goes out. Creating the position beside the swap order would ask for it
    // twice, as the order already carries it.
    dispatch(swap ? createQuickTradeAmmSwap({ params: paidWithOne(request, swap) }) : createAmmPosition(request));
    // Closes without waiting for the answer; the form's button shows the progress and its alert an
    // error in creating the position.
    setConfirming(false);
    sendEventLog('pool_confirm_add_liquidity');
  };
  return (
    <ConfirmDialog
      isOpened={confirming}
      modalSize="md"
      testID="confirm-amm-position"
      title={translate('add_liquidity')}
      confirmText={translate('add_liquidity')}
      cancelText={translate('button_cancel')}
      body={
        <>
          <Facts>
            <Fact label={translate('pool_leaves_wallet')}>
              {leaving(plan).map(({ coin, amount }) => (
                <VText key={coin} bold testID={`leaves-${coin}`}>
                  {coinText(amount, coin)}
                </VText>
              ))}
            </Fact>
            {swap && (
              <Fact label={translate('pool_swapped_first')}>
                <VText align="right">
                  {`${coinText(swap.source_amount, swap.source_coin)} → ~${coinText(
                    bought.left,
                    swap.destination_coin,
                  )}`}
                </VText>
              </Fact>
            )}
            {swap && (
              <Fact label={translate('swap_fee_inside')}>
                {formatAmmSwapFee({ sourceCoin: swap.source_coin, swapRoute: swap.estimated_swap_route })[0]}
              </Fact>
            )}
            <Price
              label={translate('pool_price_lowest')}
              price={priceOfTick(request.tick_lower)}
              {...{ token0, token1 }}
            />
            <Price
              label={translate('pool_price_highest')}
              price={priceOfTick(request.tick_upper)}
              {...{ token0, token1 }}
            />
          </Facts>
          {price.impact}
          <VText color="text600">{translate('pool_rest_returns')}</VText>
          {price.consent}
        </>
      }
      disableConfirmButton={price.isMissing}
      onClose={() => setConfirming(false)}
      onConfirm={handleDialogConfirm}
    />
  );
}

/** The order that swaps the part carries the position, which begins with what it brought. */
const paidWithOne = (request: Plan['request'], swap: NonNullable<Plan['swap']>) => ({
  ...swap,
  slippage_tolerance: Number(request.slippageTolerance),
  payable_type: PAYABLE_TYPES.AMM_POSITION,
  payable_info: {
    token0: request.token0,
    amount0_desired: request.amount0Desired,
    token1: request.token1,
    amount1_desired: request.amount1Desired,
    price_scale: request.priceScale,
    slippage_tolerance: request.slippageTolerance,
    tick_lower: request.tick_lower,
    tick_upper: request.tick_upper,
  },
});
