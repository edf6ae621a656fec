/*
 * Draws a gift's picture above its title and wish, with a note below while its status is
 * 'pending'. The picture's address is made from the supply name, and a load error switches to a
 * general picture.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { VImage } from '@/ui/classic/VImage';
import { VText } from '@/ui/kit/VText';
import type { LuckyGift as LuckyGiftRecord } from '../records';

const USUAL_PICTURE = '/Vantorix_Li xi 2023-email head.png';

/** The card that comes with lucky money. */
export function LuckyGift({ gift }: { gift: LuckyGiftRecord }) {
  const { lucky_words_title, lucky_words_content, gift_supply_name, status } = gift;
  // Once set it stays set while the card is mounted. If the general picture fails too, the same
  // value is set again, so nothing loops.
  const [isMissing, setMissing] = useState(false);
  // The name '#gold' gives '/lucky_gift/gold.png'.
  const own = `/lucky_gift/${gift_supply_name.replace('#', '')}.png`;
  return (
    <View style={styles.card}>
      <VImage
        width={240}
        src={isMissing ? USUAL_PICTURE : own}
        alt={lucky_words_title}
        onError={() => setMissing(true)}
      />
      <VText heading={2} type="h4" align="center">
        {lucky_words_title}
      </VText>
      <VText size={20} align="center">
        {lucky_words_content}
      </VText>
      {status === 'pending' && (
        <VText color="text500" align="center">{`* ${translate('lucky_gift_not_confirmed_warning')}`}</VText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ card: { alignItems: 'center', gap: 8 } });
