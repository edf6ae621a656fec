/*
 * Lays out a modal with an optional title bar, a scrolling body and a row of buttons. A press on
 * confirm goes through `usePressOnce`; its working state and the caller's `loading` merge into one
 * busy flag. That flag locks cancel and closing and sets the confirm button to loading. Whether
 * the dialog is open stays with the caller, who has to react to the callbacks.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n/translate';
import { TitleBar } from '../base/modal/TitleBar';
import { useModalSide } from '../base/modal/useModalSide';
import type { PaletteColor } from '../base/palette';
import type { ModalSize } from '../base/props';
import { usePressOnce } from '../base/usePressOnce';
import { Body } from '../kit/Body';
import { AutoStackedInlineList } from './AutoStackedInlineList';
import { Message } from './Message';
import { TwoColCompact } from './TwoColCompact';
import { VButton } from './VButton';
import { VerticalLayout } from './VerticalLayout';
import { VModal } from './VModal';
import { VTextWrapper } from './VTextWrapper';

export interface ConfirmDialogProps {
  isOpened?: boolean;
  /** Without a title there is no close icon either. */
  title?: ReactNode;
  titleBgColor?: PaletteColor;
  body?: ReactNode;
  extraInfo?: ReactNode;
  /** Runs once for a press. While the promise that it may give is open, the button shows that it works. */
  onConfirm?: () => unknown;
  /** `onClose` when absent. */
  onCancel?: () => void;
  /**
   * Without it the title bar has no close icon, and cancel needs an `onCancel` to do anything.
   */
  onClose?: () => void;
  confirmText?: ReactNode;
  cancelText?: ReactNode;
  hideCancelButton?: boolean;
  /**
   * Wins over `customConfirmButton` too.
   */
  hideConfirmButton?: boolean;
  disableConfirmButton?: boolean;
  /** Whoever confirms gives something up: staying is the strong button. */
  isLoss?: boolean;
  /** The answer is on its way: a spinner turns, and the dialog can't be left. */
  loading?: boolean;
  /**
   * Takes the place of the whole confirm button, so `onConfirm`, `confirmText` and
   * `disableConfirmButton` no longer reach anything, and it has to show its own progress.
   */
  customConfirmButton?: ReactNode;
  buttonsAlignedRight?: boolean;
  modalSize?: ModalSize;
  alignTop?: boolean;
  backdropClose?: boolean;
  isBodyNoPadding?: boolean;
  testID?: string;
}

/** Asks before anything binding, or tells something that must be seen. */
export const ConfirmDialog = memo(function ConfirmDialog({
  isOpened,
  title,
  titleBgColor,
  body,
  extraInfo,
  onConfirm,
  onClose,
  onCancel = onClose,
  confirmText = translate('dialogYes'),
  cancelText = translate('dialogNo'),
  hideCancelButton,
  hideConfirmButton,
  disableConfirmButton,
  isLoss = false,
  loading,
  customConfirmButton,
  buttonsAlignedRight,
  modalSize,
  alignTop,
  backdropClose,
  isBodyNoPadding,
  testID,
}: ConfirmDialogProps) {
  const { press, isWorking } = usePressOnce(onConfirm);
  // Either source is enough: a caller that tracks the work itself, or the press made here.
  const isBusy = loading || isWorking;
  // Taking the handler away while busy leaves the modal nothing to call when someone tries to
  // close it.
  const close = isBusy ? undefined : onClose;
  const side = useModalSide();

  // Buttons fill their column in the two-column layout, and keep to a wider fixed look when
  // aligned right.
  const buttonLook = { block: !buttonsAlignedRight, wider: buttonsAlignedRight };
  // `onCancel` may be the plain `onClose`, which bypasses `close`; `disabled` is what holds it
  // back while busy.
  const cancelButton = !hideCancelButton && (
    <VButton
      {...buttonLook}
      testID="dialog-cancel"
      variant={isLoss ? 'primary' : 'tertiary'}
      outline={!isLoss}
      disabled={isBusy}
      onClick={onCancel}
    >
      {cancelText}
    </VButton>
  );
  // With `isLoss` the looks swap and Enter is no longer taken, so a stray key can't confirm the
  // loss.
  const confirmButton =
    !hideConfirmButton &&
    (customConfirmButton || (
      <VButton
        {...buttonLook}
        testID="dialog-confirm"
        takesEnter={!isLoss}
        variant={isLoss ? 'tertiary' : 'primary'}
        outline={isLoss}
        disabled={disableConfirmButton}
        loading={isBusy}
        onClick={press}
      >
        {confirmText}
      </VButton>
    ));

  // The modal's label is the first plain string of body and title: an element as body with the
  // title "Delete" gives "Delete", and two elements give the general text. The top padding of the
  // body drops from `side` to 8 under a title.
  return (
    <VModal
      open={isOpened}
      onClose={close}
      size={modalSize}
      top={alignTop}
      backdropClose={backdropClose}
      label={[body, title].find(text => typeof text === 'string') ?? translate('dialogConfirmation')}
    >
      <View testID={testID} style={styles.frame}>
        {title && <TitleBar title={title} onClose={onClose && (close ?? wait)} backgroundColor={titleBgColor} />}
        <Body
          scroll
          testID="modal-dialog-body"
          style={!isBodyNoPadding && { paddingHorizontal: side, paddingTop: title ? 8 : side, paddingBottom: 8 }}
        >
          <VerticalLayout itemSpacing="xl">
            <VTextWrapper size={16}>{body}</VTextWrapper>
            {extraInfo && <Message message={extraInfo} />}
          </VerticalLayout>
        </Body>
        <View testID="modal-dialog-action" style={{ padding: side, paddingTop: 16 }}>
          {buttonsAlignedRight ? (
            <AutoStackedInlineList itemSpacing="sm" justifyContent="flex-end">
              {cancelButton}
              {confirmButton}
            </AutoStackedInlineList>
          ) : (
            <TwoColCompact leftCol={cancelButton} rightCol={confirmButton} />
          )}
        </View>
      </View>
    </VModal>
  );
});

/** While the answer is on its way the close icon stands where it was. */
const wait = () => {};

/**
 * Lets the frame give way when the height is short, so that the body can scroll.
 */
const styles = StyleSheet.create({ frame: { flexShrink: 1 } });
