/*
 * Lays out the pricing step: a tab picks the price type, which decides whether a unit price or a
 * margin is asked for, followed by quantity and order limits. The inputs get no values from here.
 * The preview at the end receives the whole offer, so it is drawn again with the form's current
 * values.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { KitField } from '@/ui/kit/KitField';
import { SegmentTab } from '@/ui/kit/SegmentTab';
import { Section } from '../../classic/sections/Section';
import { MarketPreview } from '../../standing';
import { MarginInput } from '../fields/MarginInput';
import { OrderLimitInput } from '../fields/OrderLimitInput';
import { QuantityInput } from '../fields/QuantityInput';
import { RequiredName } from '../fields/RequiredName';
import { UnitPriceInput } from '../fields/UnitPriceInput';
import { useCreateEditOffer } from '../form';

/**
 * The order must match the two tabs below, which are written out by hand: index 0 is fixed and
 * index 1 is dynamic. Swapping only one of the lists would make each tab set the other type.
 */
const priceTypes = ['fixed', 'dynamic'] as const;

/** The price, how much there is of it, and what others will see of both. */
export function Step2() {
  // The form holds the price type, not this component, so the tab and the input beneath it cannot
  // disagree.
  const { offer, priceType, setPriceType } = useCreateEditOffer();
  return (
    <>
      <Section testID="offer-price">
        <SegmentTab
          testID="price-type"
          currentTab={priceTypes.indexOf(priceType)}
          tabs={[{ name: translate('offer_price_type_fixed') }, { name: translate('offer_price_type_dynamic') }]}
          onChangeTab={index => setPriceType(priceTypes[index] ?? 'dynamic')}
        />
        {priceType === 'fixed' ? <UnitPriceInput /> : <MarginInput />}
      </Section>
      <Section testID="offer-amount">
        <QuantityInput />
        <KitField label={<RequiredName>{translate('offer_order_limit')}</RequiredName>}>
          <View style={styles.limits}>
            <View style={styles.limit}>
              <OrderLimitInput isMin />
            </View>
            <View style={styles.limit}>
              <OrderLimitInput isMin={false} />
            </View>
          </View>
        </KitField>
      </Section>
      <MarketPreview values={offer} />
    </>
  );
}

const styles = StyleSheet.create({ limits: { flexDirection: 'row', gap: 8 }, limit: { flex: 1 } });
