import { StyleSheet, View } from 'react-native';
import { isOwnPicture } from '@/core/env/ownAddress';
import { VImage } from '@/ui/classic/VImage';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

interface Merchant {
  logoUrl?: string | null;
  name: string;
}

/** Whom the customer pays: the logo, or the name of who has none. */
export const MerchantBrandingHeader = ({ merchant: { logoUrl, name } }: { merchant: Merchant }) => (
  <View testID="merchant-branding-header" style={styles.band}>
    {isOwnPicture(logoUrl) ? (
      <VImage src={logoUrl} alt={name} width={178} height={56} resizeMode="contain" />
    ) : (
      <VText bold size={24} color="white" align="center">
        {name}
      </VText>
    )}
  </View>
);

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    minHeight: 72,
    padding: 8,
    backgroundColor: COLORS.violet1000,
  },
});
