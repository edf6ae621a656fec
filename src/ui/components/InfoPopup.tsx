/*
 * Shows an icon whose press opens an explanation, in a bottom sheet or in a modal, depending on a
 * flag from the store. Both take the same ref, so the icon and the close button work without
 * knowing which one is mounted. The icon's name, test ID and press handler come after `iconProps`
 * and win over it, while its label and colour are defaults that `iconProps` can replace.
 */
import { type ReactNode, useRef } from 'react';
import { useSelector } from 'react-redux';
import { selectUserP2PV2Enabled } from '@/core/session/selectors';
import { translate } from '@/i18n/translate';
import { isTestEnv } from '@/platform/target';
import type { OpenHandle } from '../base/props';
import { BottomSheet } from '../kit/BottomSheet';
import type { ButtonProps } from '../kit/Button';
import { Modal } from '../kit/Modal';
import { VText as KitText } from '../kit/VText';
import { Icon, type IconProps } from './Icon';
import { VTextWrapper } from './VTextWrapper';

/**
 * `title` goes to the sheet only, with a translated default, and `alignTop` to the modal only.
 */
export interface InfoPopupProps {
  message: ReactNode;
  title?: ReactNode;
  iconProps?: Partial<IconProps>;
  alignTop?: boolean;
  testID?: string;
}

/** An icon behind which there is an explanation. In a row that can be pressed its press stays its own. */
export function InfoPopup({ message, title, iconProps, alignTop = false, testID }: InfoPopupProps) {
  const popup = useRef<OpenHandle>(null);
  const isNewer = useSelector(selectUserP2PV2Enabled);
  const closeButton: ButtonProps = {
    testID: 'dialog-confirm',
    accessibilityRole: 'button',
    title: translate('close'),
    // The ref is read at the moment of the press, when the popup is mounted, not during this
    // render.
    onPress: () => popup.current?.close(),
  };
  // The animation is switched off in the test environment.
  const common = { ref: popup, testID: 'modal-dialog', animation: !isTestEnv };
  return (
    <>
      <Icon
        accessibilityLabel={translate('information')}
        color="secondary-light"
        {...iconProps}
        icon="info"
        testID={testID ? `${testID}-info-popup` : ''}
        onClick={() => popup.current?.open()}
      />
      {isNewer ? (
        <BottomSheet
          {...common}
          title={title ?? translate('offers_change')}
          scroll
          // Also for an icon that stands in a sheet.
          shouldPreventMultiModal={false}
          actionButtons={[{ ...closeButton, type: 'primary' }]}
        >
          <KitText type="l2">{message}</KitText>
        </BottomSheet>
      ) : (
        <Modal {...common} centered={!alignTop} actionButtons={[closeButton]}>
          <VTextWrapper size={16}>{message}</VTextWrapper>
        </Modal>
      )}
    </>
  );
}
