import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';

/** The way out for who can't get codes any more. */
export const LostPhone = ({ onStart }: { onStart: () => void }) => (
  <Card testID="lost-phone" style={{ gap: 8 }}>
    <VText type="h6" heading={2}>
      {translate('recovery_title')}
    </VText>
    <VText color="text600">{translate('recovery_text')}</VText>
    <Button
      type="text"
      size="small"
      align="left"
      paddingHorizontal="0x"
      title={translate('recovery_start')}
      onPress={onStart}
    />
  </Card>
);
