import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { setTranslated } from '@/core/env';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import NotFoundPage from '@/navigation/pages/NotFoundPage';
import { isWeb } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import type { OrderKind } from '../orderPage';
import { WayBack } from './head/WayBack';
import { OrderView } from './OrderView';
import { useOrder } from './useOrder';

/** The page of one kind of order. */
export const orderPageOf = (kind: OrderKind) =>
  function OrderPage({ match: { params } }: PageProps) {
    const { order, error, load } = useOrder(kind, String(params.ref ?? ''));
    useEffect(() => void setTranslated(translate('swap_details')), []);
    if (!params.ref) return <NotFoundPage />;
    if (order) return <OrderView key={order.ref} order={order} />;
    return (
      <Container>
        {error ? (
          <View style={styles.failed}>
            {isWeb && <WayBack />}
            <LoadFailed message={error} onReload={load} />
          </View>
        ) : (
          <Skeleton rows={5} rowHeight={88} />
        )}
      </Container>
    );
  };

const styles = StyleSheet.create({ failed: { paddingTop: 24 } });
