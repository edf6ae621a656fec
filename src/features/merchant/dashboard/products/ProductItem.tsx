import { Pressable, StyleSheet, View } from 'react-native';
import { formatCoinAmount } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import type { MerchantProduct } from '../../products/records';

interface Props {
  isFirst: boolean;
  merchantProduct: MerchantProduct;
}

/** A product and its price; a press opens its page, with the link for customers. */
export function ProductItem({ isFirst, merchantProduct: { id, name, description, price, coin_currency } }: Props) {
  const stateGo = useStateGo();
  return (
    <Pressable
      role="link"
      style={[styles.item, !isFirst && styles.next]}
      onPress={() => stateGo({ type: 'root.merchantProductDetails', payload: { id } })}
    >
      <View style={styles.words}>
        <VText bold>{name}</VText>
        {description && (
          <VText type="l4" color="text500" numberOfLines={1}>
            {description}
          </VText>
        )}
      </View>
      <VText bold>{formatCoinAmount(price, coin_currency, { unitFormat: 'unit' })}</VText>
      <Icon name="chevron-right" size={16} color="text500" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, paddingVertical: 8 },
  next: { borderTopWidth: 1, borderTopColor: COLORS.gray100 },
  words: { flex: 1, gap: 2 },
});
