import { type ReactNode, useState } from 'react';
import { translate } from '@/i18n';
import { BaseLink } from '@/ui/base/BaseLink';
import { InfoDialog } from './InfoDialog';

interface Props {
  title?: string;
  children: ReactNode;
  onClose?(): void;
}

/** A link behind which the rest stands. It is drawn, and loads, when it is opened. */
export function MoreDetails({ title, children, onClose }: Props) {
  const [isOpened, setOpened] = useState(false);
  const close = () => {
    setOpened(false);
    onClose?.();
  };
  return (
    <>
      <BaseLink isTarget testID="more-details" onPress={() => setOpened(true)}>
        {translate('more_details')}
      </BaseLink>
      <InfoDialog isOpened={isOpened} title={title} body={children} onClose={close} />
    </>
  );
}
