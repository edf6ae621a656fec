/*
 * Draws the card with the merchant's products: a heading, a button that leads to the page for a
 * new product, and the list itself. It reads the rows and their state from the store and hands the
 * list a `load` that dispatches the request for a page; the answer comes back through the same
 * selection.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { useOpenPage } from '@/navigation/location/useOpenPage';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { loadMerchantProducts } from '../actions';
import { merchantDashboard } from '../slice';
import { ProductList } from './ProductList';

export function ProductListSection() {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const { merchantProducts, loading, meta, error } = useSelector(merchantDashboard.select);
  const load = ({ page }: { page?: number }) => void dispatch(loadMerchantProducts({ page }));
  // On the phone products are added and changed above this list, which is open all the while.
  const isInFront = useContext(FocusedContext);
  const page = useOpenPage();
  // Coming to the front asks again for the page that is open, so what was changed above shows up;
  // going behind asks for nothing. `page` is no trigger here: a change of page alone doesn't load
  // through this hook.
  useUpdate(() => {
    if (isInFront) load({ page });
  }, [isInFront]);
  return (
    <Card testID="products" style={styles.section}>
      <View style={styles.head}>
        <VText heading={2} type="h6">
          {translate('products')}
        </VText>
        <Button
          size="small"
          title={translate('merchant_new_product')}
          onPress={() => stateGo({ type: 'root.merchantProductCreate' })}
        />
      </View>
      <ProductList {...{ merchantProducts, loading, meta, error }} onLoad={load} />
    </Card>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 12 },
});
