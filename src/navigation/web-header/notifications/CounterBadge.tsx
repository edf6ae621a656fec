/*
 * Draws the small coloured badge that the header's counters and the sound switch share. It holds
 * no state and handles no press; the callers wrap it in their own Pressable.
 */
import { StyleSheet, View } from 'react-native';
import { Badge } from '@/ui/classic/Badge';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

interface Props {
  variant: 'info' | 'warning' | 'secondary' | 'danger';
  icon: string;
  /**
   * Zero counts as a number and is drawn as 0; only undefined leaves the icon alone.
   */
  count?: number;
}

/** A number and what it counts, or the icon alone. */
export const CounterBadge = ({ variant, icon, count }: Props) => (
  <Badge
    variant={variant}
    value={
      <View style={styles.value}>
        {count !== undefined && (
          <VText type="l5" color="white" bold>
            {count}
          </VText>
        )}
        <Icon name={icon} size={14} color="white" />
      </View>
    }
  />
);

const styles = StyleSheet.create({
  value: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 3, paddingVertical: 4 },
});
