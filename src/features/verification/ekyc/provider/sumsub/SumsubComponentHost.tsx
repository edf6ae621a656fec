/*
 * Leads somebody through two steps of instructions to Sumsub's page and turns what that page says
 * into the callbacks of `SumsubEvents`. The step is kept here and mirrored in the navigation
 * history, so going back moves one step and doesn't leave the screen. Each event but the error
 * goes on to `onSubmitted` unread; an error ends the check through `onError` and then `onGoBack`.
 */
import { type ReactNode, useState } from 'react';
import { translate } from '@/i18n';
import { useStepsInHistory } from '@/navigation';
import { settings } from '@/platform/settings';
import { VerificationPage } from '../../../VerificationPage';
import { GuideBox } from '../GuideBox';
import { ProviderPage } from '../ProviderPage';
import { Layout } from './Layout';
import type { SumsubPayload } from './useSubmitted';

export interface SumsubEvents {
  onSubmitted(type: string, payload?: SumsubPayload): void;
  /** `error` is for the user. */
  onError(failure: { error: string; isExpiredSession?: boolean }): void;
  /** The check is over without a result. */
  onGoBack(): void;
}

interface SumsubComponentHostProps extends SumsubEvents {
  apiKey: string;
  lang: string;
  i18n?: Record<string, Record<string, string>>;
  uiConf: { customCss: string };
  country?: string;
  /** What is to be read before the check. */
  children?: ReactNode;
}

/**
 * The order is the order on screen, and the places in the history are counted from it.
 */
const STEPS = ['prepare', 'ready', 'check'] as const;

/** Says what to have at hand, and then shows Sumsub's own page. */
export function SumsubComponentHost({
  apiKey,
  onSubmitted,
  onError,
  onGoBack,
  children,
  ...facts
}: SumsubComponentHostProps) {
  const [step, setStep] = useState<(typeof STEPS)[number]>('prepare');
  // The history counts from 1: `check` is place 3, and going back to place 2 gives `STEPS[1]`,
  // which is `ready`. A place outside the list falls back to `prepare`.
  useStepsInHistory(STEPS.indexOf(step) + 1, shown => setStep(STEPS[shown - 1] ?? 'prepare'), 'identityStep');
  if (step === 'prepare')
    return (
      <Layout
        title={translate('verify_document')}
        subTitle={translate('verify_document_description')}
        submitText={translate('next')}
        onClick={() => setStep('ready')}
      >
        {children}
        <GuideBox />
      </Layout>
    );
  if (step === 'ready')
    return (
      <Layout
        isReadyInstructionStep
        title={translate('ekyc_take_photos')}
        subTitle={translate('ekyc_provider_receives', { provider: 'Sumsub' })}
        submitText={translate('verify_now_button')}
        onBack={() => setStep('prepare')}
        onClick={() => setStep('check')}
      />
    );
  const hear = (event: string, payload: unknown) => {
    if (event !== 'idCheck.onError') {
      onSubmitted(event, payload as SumsubPayload);
      return;
    }
    // Tells a session that ran out from a check that failed. The caller needs the difference,
    // because only the second counts against the user.
    const isExpiredSession = (payload as { code?: string }).code === 'access-token-expired';
    onError({
      error: translate(isExpiredSession ? 'sumsub_access_token_is_expired' : 'ekyc_check_failed'),
      isExpiredSession,
    });
    // Comes after `onError`, so the reason is already set when the owner starts over and this
    // component may go away.
    onGoBack();
  };
  // `facts` is whatever the parameters above don't name: `lang`, `i18n`, `uiConf` and `country`. A
  // new prop that is not named there reaches Sumsub's page as well.
  return (
    <VerificationPage title={translate('ekyc_identity_verification')} onBack={() => setStep('ready')}>
      <ProviderPage url={settings.SUMSUB_URL} facts={{ accessToken: apiKey, ...facts }} title="Sumsub" onEvent={hear} />
    </VerificationPage>
  );
}
