/*
 * Small button to the user's assets, shared by both layouts of the banner; the caller does the
 * navigating.
 */
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';

export const MyAssetButton = ({ onGoToMyAsset }: { onGoToMyAsset(): void }) => (
  <Button
    testID="lending-my-assets"
    type="light"
    size="small"
    wider
    align="left"
    title={translate('my_assets')}
    onPress={onGoToMyAsset}
  />
);
