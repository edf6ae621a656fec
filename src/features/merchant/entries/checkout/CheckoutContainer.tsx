import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { stateGo } from '@/core/location/actions';
import type { PageProps } from '@/navigation';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Loading } from '@/ui/classic/Loading';
import { createMerchantCharge } from './actions';
import { requestOf } from './requestOf';

/** Where a shop sends its customers. The charge is made as they come, and they go on to pay it. */
export function CheckoutContainer({ match }: Pick<PageProps, 'match'>) {
  const dispatch = useDispatch();
  useEffect(() => {
    const link = match.params?.options?.query ?? match.params;
    dispatch(link ? createMerchantCharge(requestOf(link)) : stateGo({ type: 'root.landing' }));
  }, []);
  return (
    <ContainerCompact testID="merchant-checkout">
      <View style={styles.middle}>
        <Loading />
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ middle: { paddingVertical: 96 } });
