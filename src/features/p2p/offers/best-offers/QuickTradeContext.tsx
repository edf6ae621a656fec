import { createContext, type ReactNode, useContext, useEffect, useMemo } from 'react';
import { useContextState } from '@/core/hooks';

interface QuickTrade {
  /** Trades are paid from the user's own money here, at once. */
  isInstantTrade: boolean;
  /** The user has to show who they are before a trade. */
  isKycRequired: boolean;
  // Callers pass a second argument, which has no effect.
  setIsInstantTrade(value: boolean, _?: boolean): void;
  setIsKycRequired(value: boolean, _?: boolean): void;
}

const QuickTradeContext = createContext<QuickTrade>({
  isInstantTrade: false,
  isKycRequired: false,
  setIsInstantTrade: () => {},
  setIsKycRequired: () => {},
});

export const useQuickTradeContext = () => useContext(QuickTradeContext);

/** What all parts of a page with a quick trade share. */
export function QuickTradeContextProvider({ children }: { children: ReactNode }) {
  const { values, updateKey } = useContextState({ isInstantTrade: false, isKycRequired: false });
  // Whoever forces a value does so again with each new setter: these stay the same.
  const setters = useMemo(
    () => ({
      setIsInstantTrade: (value: boolean) => updateKey('isInstantTrade', value),
      setIsKycRequired: (value: boolean) => updateKey('isKycRequired', value),
    }),
    [updateKey],
  );
  const shared = useMemo(() => ({ ...values, ...setters }), [values, setters]);
  return <QuickTradeContext value={shared}>{children}</QuickTradeContext>;
}

/** The page says from the start that documents are needed. */
export function useKycRequired(forced = false) {
  const { isKycRequired, setIsKycRequired } = useQuickTradeContext();
  useEffect(() => {
    if (forced) setIsKycRequired(forced, false);
  }, [forced, setIsKycRequired]);
  return { isKycRequired, setIsKycRequired };
}
