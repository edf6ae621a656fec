/*
 * Draws one voucher as a ticket with two separate presses: the body calls handleClick, the
 * ticket's button calls handleUse. It holds no state and decides nothing about the voucher, since
 * texts, icon and disabled state come in ready. The screen size changes measures, and on a large
 * screen an info icon stands beside the title.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/classic/Icon';
import { Voucher } from '@/ui/kit/Voucher';
import { VText } from '@/ui/kit/VText';

interface Props {
  title: string;
  promise: string;
  time: string;
  icon: string;
  btnTitle: string;
  /**
   * Passed to the ticket and not to the body, so the details still open for a voucher that can't
   * be used.
   */
  disabled: boolean;
  isLgScreen: boolean;
  handleClick(): void;
  handleUse(): void;
  testID?: string;
}

/** A ticket. A press on it tells more, the button at its side uses it. */
export const RewardCenterItem = ({
  title,
  promise,
  time,
  icon,
  btnTitle,
  disabled,
  isLgScreen,
  handleClick,
  handleUse,
  testID,
}: Props) => (
  <Voucher
    size={isLgScreen ? 'lg' : 'sm'}
    btnTitle={btnTitle}
    btnTitleStyle={{ fontSize: isLgScreen ? 16 : 14 }}
    disabled={disabled}
    onPress={handleUse}
  >
    <Pressable testID={testID} role="button" onPress={handleClick} style={styles.body}>
      <Icon icon={icon} size={isLgScreen ? 60 : 44} color="primaryA" bgShape="circle" bgColor="white" />
      <View style={styles.words}>
        <View style={styles.title}>
          <VText bold style={styles.wraps}>
            {title}
          </VText>
          {isLgScreen && <Icon icon="circle-info" size={16} color="primaryA" />}
        </View>
        <VText type="l4">{promise}</VText>
        <VText type="l4" color="text500">
          {time}
        </VText>
      </View>
    </Pressable>
  </Voucher>
);

/**
 * The title may shrink, which makes a long one wrap instead of pushing the info icon out of the
 * row.
 */
const styles = StyleSheet.create({
  body: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  wraps: { flexShrink: 1 },
});
