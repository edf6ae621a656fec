import { type ReactNode, useState } from 'react';
import { translate } from '@/i18n/translate';
import { popupOnDemand } from '../base/popupOnDemand';
import { Icon, type IconProps } from './Icon';

export interface InfoPopupProps {
  message: ReactNode;
  title?: ReactNode;
  iconProps?: Partial<IconProps>;
  alignTop?: boolean;
  testID?: string;
}

const InfoSheet = popupOnDemand(async () => (await import('./InfoSheet')).InfoSheet);

/** An icon behind which there is an explanation. In a row that can be pressed its press stays its own. */
export function InfoPopup({ message, title, iconProps, alignTop = false, testID }: InfoPopupProps) {
  const [isOpened, setOpened] = useState(false);
  return (
    <>
      <Icon
        accessibilityLabel={translate('information')}
        color="secondary-light"
        {...iconProps}
        icon="info"
        testID={testID ? `${testID}-info-popup` : ''}
        onClick={() => setOpened(true)}
      />
      <InfoSheet {...{ isOpened, message, title, alignTop }} closeModal={() => setOpened(false)} />
    </>
  );
}
