/*
 * Shares the state of the coin dialog through a context, so that the button that opens it and the
 * dialog itself need no props from a common parent.
 */
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { useContextState } from '@/core/hooks';

interface CreateScreen {
  coinDialogOpen: boolean;
  showCoinDialog(): void;
  hideCoinDialog(): void;
}

/**
 * Outside the provider the dialog counts as closed, and both functions do nothing instead of
 * throwing.
 */
export const InvestmentCreateConText = createContext<CreateScreen>({
  coinDialogOpen: false,
  showCoinDialog: () => {},
  hideCoinDialog: () => {},
});

/** What the parts of the page share beside the form. */
export function InvestmentCreateProvider({ children }: { children: ReactNode }) {
  const { values, updateKey } = useContextState({ coinDialogOpen: false });
  // The memo keeps the context value the same object until a value changes; otherwise each render
  // of the provider would render its readers again.
  const screen = useMemo(
    () => ({
      ...values,
      showCoinDialog: () => updateKey('coinDialogOpen', true),
      hideCoinDialog: () => updateKey('coinDialogOpen', false),
    }),
    [values, updateKey],
  );
  return <InvestmentCreateConText value={screen}>{children}</InvestmentCreateConText>;
}

export const useCreateScreen = () => useContext(InvestmentCreateConText);
