import { createContext, type ReactNode, useContext } from 'react';
import { VButton } from '@/ui/classic';
import { WayButton } from '../display/WayButton';

/** The list of wallets and menus have room for words alone. */
export const InListContext = createContext(false);

interface Props {
  label: string;
  icon: string;
  /** What most people want; elsewhere another way. */
  type?: 'primary';
  disabled?: boolean;
  handleAction: () => void;
  /** What the button opens, drawn beside it. */
  children?: ReactNode;
  testID?: string;
}

/** One thing that can be done with a currency. */
export function ActionButton({ label, icon, type, handleAction, children, ...button }: Props) {
  const isInList = useContext(InListContext);
  return (
    <>
      {isInList ? (
        <VButton {...button} size="md" variant="link" onClick={handleAction}>
          {label}
        </VButton>
      ) : (
        <WayButton {...button} {...{ icon, type }} title={label} onPress={handleAction} />
      )}
      {children}
    </>
  );
}
