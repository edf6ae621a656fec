import { useCallback } from 'react';
import { useStateGo } from '@/core/location';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Box } from '@/ui/kit/Box';
import { COLORS } from '@/ui/kit/config/colors';
import { HeaderBack } from './HeaderBack';
import { TopMenuButton } from './TopMenuButton';

/** Left in the header of the market: the menu on its front door, else the way back there. */
export const HeaderLeftAction = withComponentMemo(({ adsRatesVisible }: { adsRatesVisible: boolean }) => {
  const stateGo = useStateGo();
  const goToLanding = useCallback(() => stateGo({ type: 'root.landing' }), [stateGo]);
  return (
    <Box paddingLeft={adsRatesVisible ? '3x' : '1x'}>
      {adsRatesVisible ? <TopMenuButton isLandingPage color={COLORS.text800} /> : <HeaderBack onPress={goToLanding} />}
    </Box>
  );
}, 'HeaderLeftAction');
