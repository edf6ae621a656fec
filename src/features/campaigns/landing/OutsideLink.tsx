import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';

interface Props {
  /** Not every build knows the place. */
  address?: string;
  icon?: string;
  title: string;
  isRound?: boolean;
}

/** A link that looks like a button, to where the operator has more of a campaign. */
export const OutsideLink = ({ address, icon, title, isRound }: Props) =>
  address ? (
    <ExternalLink href={address} variant="none">
      <View style={[styles.button, isRound && styles.round]}>
        {icon && <Icon name={icon} size={20} color="white" />}
        <VText bold color="white">
          {title}
        </VText>
      </View>
    </ExternalLink>
  ) : null;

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
  round: { borderRadius: 30 },
});
