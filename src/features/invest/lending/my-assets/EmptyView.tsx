/*
 * Shows a card in place of an empty list; type picks both texts, and a press hands it back to
 * onGoToForm.
 */
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';

interface Props {
  type: 'supply' | 'borrow';
  onGoToForm(type: 'supply' | 'borrow'): void;
}

export const EmptyView = ({ type, onGoToForm }: Props) => (
  <Card>
    <EmptyBox
      title={translate(`lending_${type}_empty`)}
      btnTitle={translate(`lending_${type}_assets`)}
      onPress={() => onGoToForm(type)}
    />
  </Card>
);
