/*
 * Stacks the promoted features above the products, inside the loader that requests the product
 * data when it mounts and draws the sheet around both.
 */
import { StyleSheet, View } from 'react-native';
import { PromotedFeatureSection } from '../sections/promoted';
import { HomeProductSection, ProductWidgetLoader } from '../widgets';

/** What else can be done here. */
export const Products = () => (
  <ProductWidgetLoader>
    <View style={styles.rows}>
      <PromotedFeatureSection />
      <HomeProductSection />
    </View>
  </ProductWidgetLoader>
);

const styles = StyleSheet.create({ rows: { gap: 8, paddingVertical: 16 } });
