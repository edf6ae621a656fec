import { createContext, type ReactNode, type RefObject, useContext, useMemo, useRef, useState } from 'react';
import type { View } from 'react-native';
import type { OpenHandle } from '@/ui/base/props';
import type { PriceTimeWindow } from '../../create/records';

interface CreateScreen {
  isSelectBankDialogOpened: boolean;
  setSelectBankDialogOpened(isOpened: boolean): void;
  timeWindow: PriceTimeWindow;
  setTimeWindow(window: PriceTimeWindow): void;
  bottomSheetRef: RefObject<OpenHandle | null>;
  openOrdersRef: RefObject<View | null>;
  /** What the form's button does; Enter in an amount does the same. */
  submitRef: RefObject<() => void>;
}

const CreateScreenContext = createContext<CreateScreen | null>(null);

function useCreateScreen() {
  const screen = useContext(CreateScreenContext);
  if (!screen) throw new Error('A part of the swap screen stands outside of it');
  return screen;
}

/** What the parts of the swap screen share beside the form. */
export function SwapCreateProvider({ children }: { children: ReactNode }) {
  const [isSelectBankDialogOpened, setSelectBankDialogOpened] = useState(false);
  const [timeWindow, setTimeWindow] = useState<PriceTimeWindow>('day');
  const bottomSheetRef = useRef<OpenHandle>(null);
  const openOrdersRef = useRef<View>(null);
  const submitRef = useRef(() => {});
  const screen = useMemo(
    () => ({
      ...{ isSelectBankDialogOpened, setSelectBankDialogOpened, timeWindow, setTimeWindow },
      ...{ bottomSheetRef, openOrdersRef, submitRef },
    }),
    [isSelectBankDialogOpened, timeWindow],
  );
  return <CreateScreenContext value={screen}>{children}</CreateScreenContext>;
}

/** Whether the user chooses how to put missing money into the wallet. */
export function useSwapCreateSelectBankDialog() {
  const { isSelectBankDialogOpened, setSelectBankDialogOpened } = useCreateScreen();
  return { isSelectBankDialogOpened, setSelectBankDialogOpened };
}

export function useSwapCreateTimeWindow() {
  const { timeWindow, setTimeWindow } = useCreateScreen();
  return { timeWindow, setTimeWindow };
}

/** Opens and closes the price chart. */
export const useSwapCreateBottomSheetRef = () => useCreateScreen().bottomSheetRef;

/** Where the user's open orders stand: a new one is brought into sight there. */
export const useSwapCreateOpenOrdersRef = () => useCreateScreen().openOrdersRef;

export const useSwapSubmitRef = () => useCreateScreen().submitRef;
