import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RouteAction } from '@/core/location/records';
import { PageHead } from '@/navigation/location/PageHead';
import { usePageTitle } from '@/navigation/location/usePageTitle';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { COLORS } from '@/ui/kit/config/colors';

interface WrapperContentProps {
  /** What the page is called. */
  title: string;
  /** The page from which it is usually opened. */
  back?: RouteAction;
  /** What has to be read first. */
  head: ReactNode;
  children: ReactNode;
}

/** The frame of the page. On phones its head goes on where the dark header ends, and the rest overlaps it. */
export const WrapperContent = ({
  title,
  back = { type: 'root.dashboard.wallets' },
  head,
  children,
}: WrapperContentProps) => {
  usePageTitle(title);
  if (isNativeApp)
    return (
      <View>
        <View style={styles.band}>{head}</View>
        <View style={styles.content}>{children}</View>
      </View>
    );
  return (
    <Container>
      <PageHead title={title} back={back} />
      <View style={styles.head}>{head}</View>
      {children}
    </Container>
  );
};

const OVERLAP = 24;

const styles = StyleSheet.create({
  band: { paddingHorizontal: 16, paddingTop: 4, paddingBottom: OVERLAP + 12, backgroundColor: COLORS.violet1000 },
  content: { marginTop: -OVERLAP, paddingHorizontal: 16, paddingBottom: 16 },
  head: { marginBottom: 12, padding: 16, borderRadius: 4, backgroundColor: COLORS.white },
});
