import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useIsLoggedIn } from '@/core/session';
import { withSpace } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { Box } from '@/ui/kit/Box';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { selectProjectNftName } from '../../store/projectSlice';
import { useNFTBalance } from '../../trading/market/useNFTBalance';
import { useOnOfferWords } from '../../trading/market/useOnOfferWords';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';

/** How many of the project's NFTs the user has. */
export function NFTBalance() {
  const t = useArtuvoTranslate();
  const owned = useNFTBalance();
  const onOffer = useOnOfferWords(useSelector(selectProjectNftName));
  const isLarge = useLgScreen();
  if (!useIsLoggedIn() || owned === undefined) return null;
  return (
    <Box testID="nft-balance" backgroundColor="violet50" padding={isLarge ? '4x' : '6x'} style={styles.line}>
      <Icon icon="wallet" size={20} color="primaryA" />
      <VText size={14} style={styles.text}>
        {withSpace(t('projects.presale.you-own'))}
        <VText bold>{owned}</VText> {t('projects.presale.nft-of-this-project')}
        {onOffer && ` · ${onOffer}`}
      </VText>
    </Box>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
