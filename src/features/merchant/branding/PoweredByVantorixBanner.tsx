import { StyleSheet, View } from 'react-native';
import { VImage } from '@/ui/classic/VImage';

/** The customer came from a shop and may never have heard of us. */
export const PoweredByVantorixBanner = () => (
  <View style={styles.banner}>
    <VImage src="/powered-by-vantorix.png" alt="Powered by Vantorix" width={140} height={22} resizeMode="contain" />
  </View>
);

const styles = StyleSheet.create({ banner: { alignItems: 'center', padding: 16 } });
