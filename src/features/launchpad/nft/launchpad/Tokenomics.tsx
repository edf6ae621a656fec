/*
 * Puts the description of the token and its formula under one heading, as two separate panels.
 */
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { Panel } from '../pieces/Panel';
import { Titled } from '../pieces/Titled';
import { WhatIsQelta } from './WhatIsQelta';

/** The token of the projects' marketplace. */
export const Tokenomics = () => (
  <Titled title="Tokenomics">
    <WhatIsQelta />
    <TokenomicsFormula />
  </Titled>
);

/**
 * Tokenomics may use this constant from above, since it reads it only when rendering, after the
 * whole module has run.
 */
const TokenomicsFormula = () => (
  <Panel>
    <VText type="h6">{translate('artuvo_qelta_shares')}</VText>
    <VText type="l2" bold color="violet700">
      {translate('artuvo_qelta_formula')}
    </VText>
    <VText>{translate('artuvo_qelta_total')}</VText>
  </Panel>
);
