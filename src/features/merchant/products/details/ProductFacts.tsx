/*
 * Lays out one loaded product for its merchant, with a button that leads to the edit page. It only
 * reads the record it is given; loading and changing happen elsewhere.
 */
import { StyleSheet } from 'react-native';
import { formatCoinAmount } from '@/core/amounts';
import { formatDateTime } from '@/core/dates';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import type { MerchantProduct } from '../records';

/**
 * Needs a complete record, so the caller renders it only once the product is there.
 */
export function ProductFacts({ product }: { product: MerchantProduct }) {
  // The price is formatted with the product's own coin_currency rather than a fixed coin, and the
  // id is taken for the edit page's address.
  const { id, name, description, price, coin_currency, created_at_timestamp } = product;
  const stateGo = useStateGo();
  return (
    <Card style={styles.facts}>
      <VText heading={2} type="h4">
        {name}
      </VText>
      {description && <VText>{description}</VText>}
      <Facts>
        <Fact label={translate('price')}>{formatCoinAmount(price, coin_currency, { unitFormat: 'unit' })}</Fact>
        <Fact label={translate('merchant_product_since')}>{formatDateTime(created_at_timestamp)}</Fact>
      </Facts>
      <Button
        type="light"
        title={translate('edit')}
        onPress={() => stateGo({ type: 'root.merchantProductEdit', payload: { id } })}
      />
    </Card>
  );
}

const styles = StyleSheet.create({ facts: { gap: 12 } });
