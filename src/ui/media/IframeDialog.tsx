import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { translate } from '@/i18n';
import { WebPage } from '@/platform/WebPage';
import { ConfirmDialog, type ConfirmDialogProps } from '../classic/ConfirmDialog';
import { youtubeId } from './youtubeId';

export interface IframeDialogProps
  extends Pick<
    ConfirmDialogProps,
    | 'isOpened'
    | 'modalSize'
    | 'confirmText'
    | 'cancelText'
    | 'hideCancelButton'
    | 'hideConfirmButton'
    | 'onCancel'
    | 'onClose'
    | 'onConfirm'
  > {
  url?: string;
  /** In place of the address: another address or the page itself. */
  source?: { uri?: string; html?: string };
  /** Told of each address that the page moves to. */
  handleNavigationChange?: (event: { url: string }) => void;
}

/** Shows a page of the web in a dialog. */
export function IframeDialog({ url, source, handleNavigationChange, ...dialog }: IframeDialogProps) {
  const { height } = useWindowDimensions();
  const isVideo = !!url && youtubeId(url) !== undefined;
  const title = translate(isVideo ? 'embedded_video' : 'embedded_page');
  return (
    <ConfirmDialog
      {...dialog}
      // Without buttons the title bar has the way out.
      title={dialog.hideCancelButton && dialog.hideConfirmButton ? title : undefined}
      backdropClose
      isBodyNoPadding
      body={
        <View style={isVideo ? styles.video : [styles.page, { height: Math.min(480, height * 0.6) }]}>
          <WebPage
            address={source?.uri ?? url}
            html={source?.html}
            title={title}
            purpose={isVideo ? 'film' : 'reading'}
            onNavigate={address => handleNavigationChange?.({ url: address })}
          />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ page: { width: '100%' }, video: { width: '100%', aspectRatio: 16 / 9 } });
