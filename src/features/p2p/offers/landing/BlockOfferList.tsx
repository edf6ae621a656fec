/*
 * Sets the quick list of offers into the page's container, with 24 of space above it and twice
 * that below.
 */
import { StyleSheet, View } from 'react-native';
import { Container } from '@/ui/base/Container';
import { OfferQuickList } from './OfferQuickList';

/** The offers below the page's greeting. */
export const BlockOfferList = () => (
  <Container>
    <View style={styles.block}>
      <OfferQuickList />
    </View>
  </Container>
);

const styles = StyleSheet.create({ block: { paddingTop: 24, paddingBottom: 48 } });
