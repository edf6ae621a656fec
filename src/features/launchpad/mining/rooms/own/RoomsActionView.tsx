/*
 * Offers a user without a room the two ways in, creating one or joining quickly, with a note if
 * the last room expired and a link to the rankings where there are some. It keeps no state:
 * presses go out through the handlers, and what is shown depends on the props.
 */
import { StyleSheet, View } from 'react-native';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { VImage } from '@/ui/classic/VImage';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { CreateButton } from '../CreateButton';
import { DialogLink } from '../DialogLink';
import { styles } from '../styles';

interface Props {
  onClickCreateRoom(): void;
  /**
   * The null says that no particular room is meant. In the join routine a missing id leads to a
   * request with an empty body, which leaves the choice of room to the server.
   */
  onClickQuickJoinRoom(roomId: null): void;
  /** Nothing while there was no challenge yet. */
  onShowRankings?: () => void;
  hasExpired: boolean;
  /**
   * Disables both buttons together, so that a second way in can't be pressed while the first is
   * under way.
   */
  isBusy: boolean;
  isLgScreen: boolean;
}

export const RoomsActionView = ({ isLgScreen, isBusy, hasExpired, ...on }: Props) => (
  <Box backgroundColor="white" padding="4x" style={own.box}>
    <View style={[own.words, styles.block]}>
      {hasExpired && (
        <DialogLink label={translate('room_has_expired')}>
          <Alert variant="info">{translate('expired_rule')}</Alert>
        </DialogLink>
      )}
      <VText size={16}>{translate('miner_not_in_room')}</VText>
      <View style={styles.line}>
        <CreateButton testID="create-new-mining-room" disabled={isBusy} onClick={on.onClickCreateRoom} />
        <Button
          size="small"
          title={translate('quick_join')}
          disabled={isBusy}
          onPress={() => on.onClickQuickJoinRoom(null)}
        />
      </View>
      {on.onShowRankings && (
        <VText size={16} underline color="primaryA" pressRole="button" onPress={on.onShowRankings}>
          {translate('party_room_rankings')}
        </VText>
      )}
    </View>
    {isLgScreen && (
      <View style={own.picture}>
        <VImage src={`${COIN_CURRENCY_CONFIG.domain}/KOVRA_landing_page_banner_group.png`} />
      </View>
    )}
  </Box>
);

/**
 * On a large screen the text and the picture share the width 7 to 5 after the gap: 1224 inside the
 * padding gives 700 and 500. Without the picture the text takes the whole row.
 */
const own = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  words: { flex: 7 },
  picture: { flex: 5 },
});
