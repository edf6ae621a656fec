import { useEffect } from 'react';
import { useCurrentUser } from '@/core/session';
import { isBarred } from '@/features/verification/isBarred';
import { isKycEligibleStatus } from '@/features/verification/isKycEligibleStatus';
import { InstantTradeSwitchInfo } from './InstantTradeSwitchInfo';
import { KycNotice } from './KycNotice';
import { useKycRequired } from './QuickTradeContext';
import { useHasWallet } from './useHasWallet';
import { useInstantTrade, usePaymentSettings, useSettingWithCountryDefault } from './usePaymentSettings';
import type { QuickTrade } from './useQuickTrade';

interface QuickTradeExtrasProps {
  /** Absent where the switch stands among the filters. */
  quickTrade?: QuickTrade;
}

/** What a quick trade has for people with an account: paying from their money here, and what is still missing for it. */
export function QuickTradeExtras({ quickTrade }: QuickTradeExtrasProps) {
  const hasWallet = useHasWallet();
  const user = useCurrentUser();
  const needsDocuments = !isKycEligibleStatus(user?.doc_status);
  const { isKycRequired } = useKycRequired(needsDocuments);
  useRememberedChoice();
  return (
    <>
      {isKycRequired && needsDocuments && !isBarred(user) && <KycNotice />}
      {quickTrade && hasWallet && <InstantTradeSwitchInfo {...quickTrade} />}
    </>
  );
}

/** Whoever paid from their money here the last time does so again, unless the address asks for another way. */
function useRememberedChoice() {
  const remembered = useSettingWithCountryDefault<boolean>('instant_trade') ?? false;
  const { isFiatWalletAllowed, setSelectedPaymentMethods } = usePaymentSettings();
  useInstantTrade(remembered);
  useEffect(() => {
    if (remembered && isFiatWalletAllowed) setSelectedPaymentMethods(['fiat_wallet']);
  }, [remembered]);
}
