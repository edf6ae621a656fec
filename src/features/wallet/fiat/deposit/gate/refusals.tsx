/*
 * Shows why a wallet cannot be used, as an error alert without a close button inside a deposit
 * step.
 */
import { toUpperCase } from '@/core/amounts';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { DepositStep } from '../wizard/DepositStep';

interface RefusalProps {
  currency: string;
  reason: string;
}

/** Why somebody cannot use a wallet. */
const Refusal = ({ currency, reason }: RefusalProps) => (
  <DepositStep currency={currency}>
    <AlertSection type="error" hideCloseBtn content={reason} />
  </DepositStep>
);

/**
 * The currency goes into the words as it comes, so the caller formats it first, as
 * FiatWalletPreUse does with displayCurrency; UnableToUse changes the case itself.
 */
export const FiatUnsupported = ({ country, currency }: { country: string; currency: string }) => (
  <Refusal currency={currency} reason={translate('fiat_account_unsupported', { country, currency })} />
);

export const UnableToUse = ({ currency }: { currency: string }) => (
  <Refusal currency={currency} reason={translate('fiat_account_cant_open', { currency: toUpperCase(currency) })} />
);
