import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { Guard } from '@/ui/shared/states/Guard';
import { useRouteLocation } from '../../location/hooks';

interface Props {
  /** What opens the panel. */
  children: ReactNode;
  accessibilityLabel: string;
  panel: ReactNode;
  /** The panel takes the whole width below the header. */
  wide?: boolean;
}

/** A button of the header with a panel below it. Opening a page, a press beside it and Escape close the panel. */
export function HeaderMenu({ children, accessibilityLabel, panel, wide = false }: Props) {
  const [open, setOpen] = useState(false);
  // Another one after each move, also to the page that is open already.
  const location = useRouteLocation();
  useEffect(() => setOpen(false), [location]);

  return (
    <View {...onEscape(() => setOpen(false))}>
      <Pressable
        role="button"
        aria-expanded={open}
        accessibilityLabel={accessibilityLabel}
        onPress={() => setOpen(!open)}
        style={styles.button}
      >
        {children}
      </Pressable>
      {open && (
        <>
          <Pressable aria-hidden tabIndex={-1} onPress={() => setOpen(false)} style={styles.backdrop} />
          <View style={[styles.panel, wide ? styles.wide : styles.narrow]}>
            <Guard fallback={retry => <Button type="text" title={translate('reload')} onPress={retry} />}>
              {panel}
            </Guard>
          </View>
        </>
      )}
    </View>
  );
}

/** Only browsers know this event, and the toolkit's types only phones. */
const onEscape = (close: () => void) =>
  ({ onKeyDown: (event: KeyboardEvent) => event.key === 'Escape' && close() }) as unknown as ViewProps;

const styles = StyleSheet.create({
  button: { minHeight: 44, minWidth: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  backdrop: { position: 'fixed' as 'absolute', inset: 0, cursor: 'auto' },
  panel: {
    position: 'absolute',
    backgroundColor: COLORS.white,
    paddingVertical: 8,
    boxShadow: '0 8px 24px rgba(39,19,58,0.12)',
  },
  narrow: { top: 52, right: 0, minWidth: 240, borderRadius: 4 },
  // Below the header, and no higher than what is left of the window.
  wide: {
    position: 'fixed' as 'absolute',
    top: 65,
    left: 0,
    right: 0,
    maxHeight: 'calc(100vh - 65px)' as '100%',
    overflow: 'scroll',
  },
});
