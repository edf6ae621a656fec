/*
 * Shows the partners' logos in rows that wrap to the width of the screen.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { VImage } from '@/ui/classic/VImage';
import { CampaignSection } from '../landing';

/**
 * Each key is the name of an image file as well as the React key; the value is what screen readers
 * say for the logo.
 */
const partners = { tiktok: 'TikTok', bizverse: 'Bizverse', vietcetera: 'Vietcetera', artuvo: 'Artuvo' };

export const Partners = () => (
  <CampaignSection title={translate('investment_contest_partner')}>
    <View style={styles.logos}>
      {Object.entries(partners).map(([file, name]) => (
        <VImage
          key={file}
          src={`/investment-contest/${file}.png`}
          alt={name}
          width={200}
          height={100}
          resizeMode="contain"
        />
      ))}
    </View>
  </CampaignSection>
);

const styles = StyleSheet.create({
  logos: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around', gap: 16 },
});
