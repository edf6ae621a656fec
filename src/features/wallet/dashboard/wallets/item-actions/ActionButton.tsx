import { createContext, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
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
        <View style={styles.inList}>
          <VButton {...button} size="md" variant="link" onClick={handleAction}>
            {label}
          </VButton>
        </View>
      ) : (
        <WayButton {...button} {...{ icon, type }} title={label} onPress={handleAction} />
      )}
      {children}
    </>
  );
}

/** Long words take a second line instead of covering the amount beside them. */
const styles = StyleSheet.create({ inList: { flexShrink: 1 } });
