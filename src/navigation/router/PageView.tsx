import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { Loading } from '@/ui/components/Loading';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import type { PageProps } from '../records';
import { PageGuard } from './PageGuard';
import type { PageLoad } from './usePage';

/** Draws a page, or what stands in its place while it is fetched and when it fails. */
export function PageView({ page: { module, failed, retry }, match, location }: PageProps & { page: PageLoad }) {
  if (failed) return <NoPage onRetry={retry} />;
  if (!module) return <Loading />;
  return (
    <PageGuard fallback={again => <NoPage onRetry={again} />}>
      <module.default match={match} location={location} />
    </PageGuard>
  );
}

const NoPage = ({ onRetry }: { onRetry: () => void }) => (
  <Container>
    <View style={styles.message}>
      <VText type="l2" align="center">
        {translate('page_not_loaded')}
      </VText>
      <Button title={translate('reload')} onPress={onRetry} />
    </View>
  </Container>
);

const styles = StyleSheet.create({ message: { alignItems: 'center', gap: 16, paddingVertical: 48 } });
