/*
 * Stacks the promoted features above the product section, for the phone's sheet and the website's
 * lower part alike.
 */
import { StyleSheet, View } from 'react-native';
import { PromotedFeatureSection } from '../sections/promoted';
import { HomeProductSection } from '../widgets';

/** What else can be done here. */
export const Products = () => (
  <View style={styles.rows}>
    <PromotedFeatureSection />
    <HomeProductSection />
  </View>
);

const styles = StyleSheet.create({ rows: { gap: 8, paddingVertical: 16 } });
