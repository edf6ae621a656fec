import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { loadWords } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { classStyle } from '@/ui/base/classStyle';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen, useTallScreen } from '@/ui/kit/config/screens';
import { later } from '@/ui/shared/later';
import { Logo } from './Logo';
import { MobileBar } from './mobile/MobileBar';

// It has much to say, and phones never see it.
const DesktopBar = later(async () => {
  const [{ DesktopBar }] = await Promise.all([
    import('./desktop/DesktopBar'),
    loadWords('navigationHeader', 'navigationMenu'),
  ]);
  return DesktopBar;
}, null);

/** The top of every page: where one can go, in which market one is, and who is signed in. */
export function Header() {
  const isWide = useLgScreen();
  const isTall = useTallScreen();
  const classes = [
    'zorv-header-top',
    useServerEnv<boolean>('demo_mode') && 'demo-mode',
    useServerEnv<boolean>('wholesale') && 'wholesale',
  ];
  const isClosed = useServerEnv('maintenance_mode', false);
  return (
    <View
      role="banner"
      tabIndex={-1} // a press beside its controls takes the focus from an open menu, which closes it
      style={[styles.header, isTall && styles.inSight, classStyle(classes.filter(Boolean).join(' '))]}
    >
      <Container>
        <View style={styles.row}>
          <Logo />
          {/* During maintenance every way leads to the same page. */}
          {!isClosed && (isWide ? <DesktopBar /> : <MobileBar />)}
        </View>
      </Container>
    </View>
  );
}

const styles = StyleSheet.create({
  inSight: { position: 'sticky' as 'relative', top: 0 },
  header: { zIndex: 10, backgroundColor: COLORS.violet1000 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 64, gap: 16 },
});
