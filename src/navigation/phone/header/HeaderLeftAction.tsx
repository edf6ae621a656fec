import { useCallback } from 'react';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { VView } from '@/ui/base/VView';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Box } from '@/ui/kit/Box';
import { COLORS } from '@/ui/kit/config/colors';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';
import { HeaderBack } from './HeaderBack';
import { TopMenuButton } from './TopMenuButton';

/** Left in the header of the market: the menu on its front door, else the way back there. */
export const HeaderLeftAction = withComponentMemo(({ adsRatesVisible }: { adsRatesVisible: boolean }) => {
  const stateGo = useStateGo();
  const goToLanding = useCallback(() => stateGo({ type: 'root.landing' }), [stateGo]);
  return (
    <Box paddingLeft={adsRatesVisible ? '3x' : '1x'}>
      {adsRatesVisible ? (
        <VView flexDirection="row" alignItems="center">
          <TopMenuButton isLandingPage color={COLORS.text800} />
          <Space horizontal size="2x" />
          <VText type="l1" bold>
            {translate('p2p_trading')}
          </VText>
        </VView>
      ) : (
        <HeaderBack onPress={goToLanding} />
      )}
    </Box>
  );
}, 'HeaderLeftAction');
