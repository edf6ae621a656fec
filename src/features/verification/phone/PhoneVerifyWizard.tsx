import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { selectIsPhoneNumberVerified } from '@/core/session';
import { Spin } from '@/ui/kit/Spin';
import { AddPhoneNumberStep } from './AddPhoneNumberStep';
import { openPhoneVerifyWizard } from './actions';
import { PhoneVerified } from './PhoneVerified';
import { SurePhoneVerification } from './SurePhoneVerification';
import { phoneVerifyWizard } from './slice';
import { WizardFrame } from './WizardFrame';

interface PhoneVerifyWizardProps {
  /** Says why a trade needs the number. */
  forTransaction?: boolean;
  /** The steps alone, for a page that has a frame of its own. */
  basedLayout?: boolean;
  /** Where the user trades, by its code; the market that the app is in when absent. */
  country?: string;
  /** Told "verified" once the number is proven here. */
  onPhoneNumberUpdated?(status: string): void;
}

/** Proves a phone number: the number first, then the code that is sent to it. */
export function PhoneVerifyWizard({ basedLayout, ...props }: PhoneVerifyWizardProps) {
  const hasFrame = useServerEnv('new_design_phone_verification_enabled', false) && !basedLayout;
  const steps = <Steps {...props} />;
  return hasFrame ? <WizardFrame>{steps}</WizardFrame> : steps;
}

function Steps({ forTransaction, country, onPhoneNumberUpdated }: PhoneVerifyWizardProps) {
  const dispatch = useDispatch();
  const { step, isLookedUp, phoneVerified, otpRetryCount } = useSelector(phoneVerifyWizard.select);
  const isVerified = useSelector(selectIsPhoneNumberVerified) || phoneVerified;

  const caller = useRef(onPhoneNumberUpdated);
  caller.current = onPhoneNumberUpdated;
  useEffect(() => {
    dispatch(openPhoneVerifyWizard({ onPhoneNumberUpdated: status => caller.current?.(status) }));
    // Whoever has left the page isn't led on by an answer that comes late.
    return () => {
      caller.current = undefined;
    };
  }, [dispatch]);

  if (isVerified) return <PhoneVerified />;
  if (!isLookedUp) return <Spin style={{ padding: 24 }} />;
  // With each new code the field is empty again.
  if (step === 'code') return <SurePhoneVerification key={otpRetryCount} />;
  return <AddPhoneNumberStep forTransaction={forTransaction} country={country} />;
}
