/*
 * Draws a button-like link with an icon and a title that leads to the address it is given. Its
 * look is fixed here; the caller picks only the icon and the words.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';

interface Props {
  /** Where the operator speaks there. Not every build knows the place. */
  address?: string;
  icon: string;
  title: string;
}

/**
 * The address decides whether there is a link at all, so callers can pass on a missing one without
 * checking first.
 */
export const CommunityLink = ({ address, icon, title }: Props) =>
  address && (
    <ExternalLink href={address} variant="none">
      <View style={styles.button}>
        <Icon name={icon} size={20} color="white" />
        <VText bold color="white">
          {title}
        </VText>
      </View>
    </ExternalLink>
  );

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 24,
    borderRadius: 4,
    backgroundColor: COLORS.primaryA,
  },
});
