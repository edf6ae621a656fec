import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { fetchAmmPoolStates } from '@/core/market/actions';
import { useCurrentUser } from '@/core/session';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';
import { useGeneration } from '../../offer-row/generation';
import { SubmitTrade, type TypedAmount, useOpenTradeForm } from '../../open-trade-form';
import type { OfferRecord } from '../../records';
import { ClassicOffer } from './ClassicOffer';
import { OfferDetailsView } from './OfferDetailsView';
import { useObstacle } from './obstacle';
import { useHandleTitle } from './useHandleTitle';

interface OfferDetailsPageProps {
  offer: OfferRecord;
  /** The amount that somebody looked for, or typed here before; in coins when it names no money. */
  wanted: { amount?: unknown; currency?: unknown };
}

const typedAmount = ({ amount, currency }: OfferDetailsPageProps['wanted']): TypedAmount | undefined =>
  amount ? { name: currency ? 'fiatAmount' : 'amount', text: String(amount) } : undefined;

/** An offer with all that somebody needs to decide, and the way to trade. */
export function OfferDetailsPage({ offer, wanted }: OfferDetailsPageProps) {
  const form = useOpenTradeForm(offer, typedAmount(wanted));
  const isMyOffer = useCurrentUser()?.id === offer.user_id;
  const obstacle = useObstacle(offer, isMyOffer);
  const hasBar = useHasNextStepBar();
  useHandleTitle(offer);

  // Amounts are also told in dollars, at the rates of the liquidity pools.
  const dispatch = useDispatch();
  useEffect(() => void dispatch(fetchAmmPoolStates()), [dispatch]);

  const Offer = useGeneration() === 'classic' ? ClassicOffer : OfferDetailsView;
  const nextStep = !obstacle && <SubmitTrade form={form} />;
  return (
    <PageWithNextStep nextStep={hasBar && nextStep}>
      <Offer form={form} isMyOffer={isMyOffer} obstacle={obstacle} nextStep={!hasBar && nextStep} />
    </PageWithNextStep>
  );
}
