import { StyleSheet } from 'react-native';
import { SvgIcon } from '@/ui/base/SvgIcon';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Box } from '@/ui/kit/Box';

interface Props {
  icon: string;
  color: string;
  onPress: () => void;
  /** What it does, for people who do not see the icon. */
  label?: string;
  testID?: string;
}

/** An icon button in the header of a stack. */
export const NavBarButton = withComponentMemo(
  ({ icon, color, onPress, label, testID }: Props) => (
    <Box
      paddingVertical="1x"
      paddingHorizontal="3x"
      onPress={onPress}
      accessibilityLabel={label}
      style={styles.target}
      testID={testID}
    >
      <SvgIcon name={icon} width={24} height={24} color={color} />
    </Box>
  ),
  'NavBarButton',
);

const styles = StyleSheet.create({ target: { minHeight: 44, justifyContent: 'center' } });
