/*
 * Offers the choice between buying and selling in two drawings with the same props: a row of tabs
 * and the kit's segmented switch. Neither keeps the choice; the owner passes offerType and changes
 * it in onChange.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { SegmentTab } from '@/ui/kit/SegmentTab';
import { VText } from '@/ui/kit/VText';
import type { OfferType } from '../records';

interface SideChoiceProps {
  /** What the reader wants to do. */
  offerType: OfferType;
  /**
   * The row of tabs calls this for the current side too, while the switch keeps such a press to
   * itself.
   */
  onChange(side: OfferType): void;
}

/**
 * The order matters: 'buy' stands left, where its rounded corner belongs, and the switch turns
 * positions into sides by it.
 */
const sides: OfferType[] = ['buy', 'sell'];

/** Buying or selling, at the top of a panel. */
export const OfferTypeTab = ({ offerType, onChange }: SideChoiceProps) => (
  <View role="tablist" style={styles.row}>
    {sides.map(side => (
      <Pressable
        key={side}
        role="tab"
        aria-selected={side === offerType}
        onPress={() => onChange(side)}
        style={[
          styles.tab,
          side === 'buy' ? { borderTopLeftRadius: 4 } : { borderTopRightRadius: 4 },
          side === offerType && styles.current,
        ]}
      >
        <VText type="l1" selectable={false}>
          {translate(side)}
        </VText>
      </Pressable>
    ))}
  </View>
);

/** The same as the kit's switch. */
export const MobileView = ({ offerType, onChange }: SideChoiceProps) => (
  <SegmentTab
    tabs={sides.map(side => ({ name: translate(side) }))}
    currentTab={sides.indexOf(offerType)}
    onChangeTab={index => {
      // The switch reports a position, so 1 becomes 'sell'. A position outside the list gives
      // undefined and is dropped.
      const side = sides[index];
      if (side && side !== offerType) onChange(side);
    }}
    activeTextColor={offerType === 'buy' ? 'green600' : 'red500'}
  />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  tab: { flex: 1, height: 52, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.violettwo100 },
  current: { backgroundColor: COLORS.white },
});
