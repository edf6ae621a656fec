/*
 * Draws an orange band that invites people to the operator's channels elsewhere. It keeps no
 * state: screen size, login and the way to register come in as props, while the channels come from
 * `getSocialData`, which picks them by country and drops those without an address.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { getSocialData } from './socialData';

interface Props {
  isLgScreen: boolean;
  isLoggedIn: boolean;
  /**
   * Called from the button that shows only while `isLoggedIn` is false.
   */
  onRegister(): void;
}

/**
 * An icon says nothing to a screen reader, so the view around it carries the channel's name. The
 * icon's name can serve as key because no two channels in one country's list share it.
 */
export const CommunitySocial = ({ isLgScreen, isLoggedIn, onRegister }: Props) => (
  <View style={styles.band}>
    <ContainerCompact>
      <View style={styles.middle}>
        <VText heading={2} size={isLgScreen ? 36 : 32} bold align="center" color="text900">
          {translate('mrv_community_join')}
        </VText>
        <VText size={20} align="center" color="text600">
          {translate('mrv_comumutiy_channel')}
        </VText>
        <View style={styles.accounts}>
          {getSocialData().map(({ icon, link, name }) => (
            <ExternalLink key={icon} href={link} variant="none">
              <View accessible aria-label={name} role="img">
                <Icon name={icon} size={44} color="primaryB" />
              </View>
            </ExternalLink>
          ))}
        </View>
        {!isLoggedIn && <Button fullWidth title={translate('register_now')} onPress={onRegister} />}
      </View>
    </ContainerCompact>
  </View>
);

const styles = StyleSheet.create({
  band: { paddingVertical: 48, backgroundColor: COLORS.orange50 },
  middle: { alignItems: 'center', gap: 16 },
  accounts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 16, marginVertical: 8 },
});
