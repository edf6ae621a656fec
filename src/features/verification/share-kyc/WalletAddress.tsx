import { StyleSheet } from 'react-native';
import { translate } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { VText } from '@/ui/kit/VText';

/** So many letters at each end are what people compare. */
const END = 6;

/** The wallet that hears the result, whole: only its owner can tell whether it is theirs. */
export const WalletAddress = ({ address }: { address: string }) => (
  <Box style={styles.box}>
    <VText type="l4" color="text500" align="center">
      {translate('share_kyc_wallet')}
    </VText>
    <VText type="l2" align="center" selectable testID="share-kyc-wallet">
      <VText bold>{address.slice(0, END)}</VText>
      {address.slice(END, -END)}
      <VText bold>{address.slice(END).slice(-END)}</VText>
    </VText>
  </Box>
);

const styles = StyleSheet.create({ box: { alignSelf: 'stretch', gap: 4 } });
