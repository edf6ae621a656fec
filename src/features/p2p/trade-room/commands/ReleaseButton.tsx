/*
 * Opens the question about a release; since tradeProcessing is also true during the release
 * itself, isReleasing is taken out of the disabled condition, and the button loads for its own
 * command and is disabled for others.
 */
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';

interface ReleaseButtonProps {
  tradeProcessing: boolean;
  /** It is the release itself that is under way. */
  isReleasing?: boolean;
  handleOpenReleaseTradePopup(): void;
}

export const ReleaseButton = ({ tradeProcessing, isReleasing, handleOpenReleaseTradePopup }: ReleaseButtonProps) => (
  <Button
    testID="btn-release-trade"
    size="large"
    fullWidth
    backgroundColor="primaryA"
    title={translate('trade_release')}
    disabled={tradeProcessing && !isReleasing}
    loading={isReleasing}
    onPress={handleOpenReleaseTradePopup}
  />
);
