/*
 * Fills a left and a right column with one box each and sends a click to the route of that box.
 * The route type carries the choice further: PromotedFeatureView compares it with
 * 'root.tradePromoted' to decide which products it lists, so a renamed type has to change there
 * too.
 */
import { memo } from 'react';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { TwoColCompact } from '@/ui/classic/TwoColCompact';
import { PromotedFeatureBox } from './PromotedFeatureBox';

/** The ways to all that one can trade, and to all that brings something in. */
export const PromotedFeatureSection = memo(() => {
  // Both click handlers use this function and differ just in the route type.
  const stateGo = useStateGo();
  return (
    <Container>
      <TwoColCompact
        leftCol={
          <PromotedFeatureBox
            icon="home-trade"
            title={translate('promoted_trade_title')}
            subtitle={translate('promoted_trade_subtitle')}
            testID="trade-section"
            onClick={() => stateGo({ type: 'root.tradePromoted' })}
          />
        }
        rightCol={
          <PromotedFeatureBox
            icon="home-earn"
            title={translate('promoted_earn_title')}
            subtitle={translate('promoted_earn_subtitle')}
            testID="earn-section"
            onClick={() => stateGo({ type: 'root.earnPromoted' })}
          />
        }
      />
    </Container>
  );
});
