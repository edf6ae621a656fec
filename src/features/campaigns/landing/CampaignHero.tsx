import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Banner } from '@/ui/classic/Banner';
import { VImage } from '@/ui/classic/VImage';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';

interface Props {
  title: string;
  /** Its level in the page's outline, if it is a heading. */
  heading?: 1 | 2;
  /** Where the campaign's pictures lie. */
  folder: string;
  children: ReactNode;
}

/** A campaign's name and what it is about, beside a picture; on small screens below it. */
export function CampaignHero({ title, heading, folder, children }: Props) {
  const isWide = useLgScreen();
  return (
    <Banner bgColor="violet1000">
      <View style={isWide ? styles.row : styles.column}>
        {!isWide && <VImage src={`${folder}/banner-hero-mobile.png`} height={200} lazyload={false} />}
        <View style={styles.words}>
          <VText heading={heading} bold transform="uppercase" color="white" size={isWide ? 40 : 32}>
            {title}
          </VText>
          {children}
        </View>
        {isWide && <VImage src={`${folder}/banner-hero-desktop.png`} width={584} height={340} lazyload={false} />}
      </View>
    </Banner>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  column: { gap: 24 },
  words: { flexGrow: 1, flexShrink: 1, alignItems: 'flex-start', gap: 24 },
});
