import { COLORS_PALETTE } from '../base/palette';
import { VView } from '../base/VView';
import { Spin } from '../kit/Spin';

/** Holds the place of a page that is on its way. */
export const Loading = () => (
  <VView alignItems="center" justifyContent="center">
    <Spin size="large" color={COLORS_PALETTE.gray} />
  </VView>
);
