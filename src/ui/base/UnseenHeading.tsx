import { StyleSheet } from 'react-native';
import { VText } from '../kit/VText';

/** The main heading of a page whose first sight says by itself what it is: for those who hear the page. */
export const UnseenHeading = ({ children }: { children: string }) => (
  <VText heading={1} numberOfLines={1} style={styles.unseen}>
    {children}
  </VText>
);

const styles = StyleSheet.create({ unseen: { position: 'absolute', width: 1, height: 1, opacity: 0.01 } });
