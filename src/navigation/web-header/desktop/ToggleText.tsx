import { StyleSheet } from 'react-native';
import { useXlScreen } from '@/ui/kit/config/screens';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { useEntrySize } from './useEntrySize';

interface Props {
  children: string;
  /** Takes the place of the text in narrower windows. */
  icon?: string;
  /** In wider ones too. */
  isSmall?: boolean;
}

/** What a dropdown of the bar reads. */
export function ToggleText({ children, icon, isSmall = false }: Props) {
  const size = useEntrySize();
  const hasRoom = (useXlScreen() && !isSmall) || !icon;
  return (
    <>
      {hasRoom ? (
        <VText size={size} color="lightPurple800" numberOfLines={1} style={styles.text}>
          {children}
        </VText>
      ) : (
        <Icon name={icon} size={20} color="lightPurple800" />
      )}
      <Icon name="down-dir" size={14} color="lightPurple800" />
    </>
  );
}

const styles = StyleSheet.create({ text: { flexShrink: 1 } });
