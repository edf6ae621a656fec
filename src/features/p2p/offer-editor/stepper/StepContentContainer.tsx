/*
 * Shows the component that belongs to the current step and asks for the market's rates for the
 * offer's country, at once and then every 15 seconds.
 */
import { useDispatch } from 'react-redux';
import { useIntervalEffect } from '@/core/hooks';
import { fetchOfferAdsRates } from '../actions';
import { useCreateEditOffer } from './form';
import { Step1 } from './steps/Step1';
import { Step2 } from './steps/Step2';
import { Step3Container } from './steps/Step3Container';

/**
 * Each value of currentStep needs an entry: React can't render an undefined component.
 */
const contents = { 1: Step1, 2: Step2, 3: Step3Container };

/** The fields of the current step, beside fresh prices of the market. */
export function StepContentContainer() {
  const dispatch = useDispatch();
  const { countryCode, currentStep } = useCreateEditOffer();
  useIntervalEffect(() => void dispatch(fetchOfferAdsRates(countryCode)), { interval: 15_000, leading: true }, [
    countryCode,
  ]);
  const Content = contents[currentStep];
  return <Content />;
}
