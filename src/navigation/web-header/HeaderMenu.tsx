import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { Guard } from '@/ui/shared/states/Guard';
import { useRouteLocation } from '../location/hooks';

interface Props {
  /** What opens the panel. */
  children: ReactNode;
  accessibilityLabel: string;
  panel: ReactNode;
  /** The panel takes the whole width below the header. */
  wide?: boolean;
  /** The edge of the button that the panel is in line with. */
  align?: 'left' | 'right';
  testID?: string;
}

const CloseContext = createContext(() => {});
/** Closes the menu that a control stands in, and gives the focus back to the menu's button. */
export const useCloseMenu = () => useContext(CloseContext);

/**
 * A button of the header with a panel below it. Opening a page closes the panel, also the page that is open already; so do
 * a press beside it, Escape, and the focus when it goes on to the next control.
 */
export function HeaderMenu({ children, accessibilityLabel, panel, wide = false, align = 'right', testID }: Props) {
  const [open, setOpen] = useState(false);
  const button = useRef<View>(null);
  // Another one after each move, also to the page that is open already.
  const location = useRouteLocation();
  useEffect(() => setOpen(false), [location]);
  const goBack = () => {
    setOpen(false);
    button.current?.focus();
  };

  return (
    <View {...(open ? leavingBy(goBack, () => setOpen(false)) : openingBy(() => setOpen(true)))} style={styles.menu}>
      <Pressable
        ref={button}
        role="button"
        aria-expanded={open}
        testID={testID}
        accessibilityLabel={accessibilityLabel}
        onPress={() => setOpen(!open)}
        style={[styles.button, open && styles.open]}
      >
        <View style={styles.look}>{children}</View>
      </Pressable>
      {open && (
        <>
          <Pressable aria-hidden tabIndex={-1} onPress={goBack} style={styles.backdrop} />
          <View tabIndex={-1} style={[styles.panel, wide ? styles.wide : [styles.narrow, { [align]: 0 }]]}>
            <Guard fallback={retry => <Button type="text" title={translate('reload')} onPress={retry} />}>
              <CloseContext value={goBack}>{panel}</CloseContext>
            </Guard>
          </View>
        </>
      )}
    </View>
  );
}

/** Only browsers know these events, and the toolkit's types only phones. */
const openingBy = (open: () => void) =>
  ({
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== 'ArrowDown') return;
      event.preventDefault(); // the page stays where it is
      open();
    },
  }) as unknown as ViewProps;
const leavingBy = (goBack: () => void, goOn: () => void) =>
  ({
    onKeyDown: ({ key }: KeyboardEvent) => key === 'Escape' && goBack(),
    // Without a next one the whole window has lost the focus, and will have it again.
    onBlur: ({ currentTarget, relatedTarget: next }: { currentTarget: Node; relatedTarget: Node | null }) =>
      next && !currentTarget.contains(next) && goOn(),
  }) as unknown as ViewProps;

const styles = StyleSheet.create({
  // Where the header is full, long words give way.
  menu: { flexShrink: 1, minWidth: 44 },
  button: { height: 64, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8 },
  look: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  open: { backgroundColor: COLORS.violet800 },
  // The header stays free: from an open menu, one press leads to the next.
  backdrop: { position: 'fixed' as 'absolute', inset: 0, top: 64, cursor: 'auto' },
  panel: {
    outlineStyle: 'none' as 'solid',
    position: 'absolute',
    backgroundColor: COLORS.white,
    paddingVertical: 8,
    boxShadow: '0 8px 24px rgba(39,19,58,0.12)',
  },
  narrow: { top: 64, minWidth: 240, borderBottomLeftRadius: 4, borderBottomRightRadius: 4 },
  // Below the header, and no higher than what is left of the window.
  wide: {
    position: 'fixed' as 'absolute',
    top: 64,
    left: 0,
    right: 0,
    maxHeight: 'calc(100vh - 64px)' as '100%',
    overflow: 'scroll',
  },
});
