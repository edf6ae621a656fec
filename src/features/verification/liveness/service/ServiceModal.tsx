/*
 * Shows the page of a service in a sheet of full height, opened and closed by isOpened. Each
 * message goes through readServiceMessage together with its sender and the address, before
 * handleMessage sees it.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { OutsidePage } from '../../OutsidePage';
import { readServiceMessage, type ServiceMessage } from './serviceMessage';

/** Draws what opens the check. */
export type DrawOpener = (opener: { handleButtonClick(): void }) => ReactNode;

interface ServiceModalProps {
  isOpened: boolean;
  onClose(): void;
  title: string;
  /** Of the service's page. */
  address: string;
  /**
   * Also called for messages from another site and for text that isn't JSON; both arrive as an
   * empty object, so eventName may be absent.
   */
  handleMessage(message: ServiceMessage): void;
}

/** The page of an outside check, above everything else. */
export const ServiceModal = ({ isOpened, onClose, title, address, handleMessage }: ServiceModalProps) => (
  <BottomSheet
    ref={useSheet(isOpened)}
    title={title}
    height="100%"
    animation={!isTestEnv}
    backDropClosable={false}
    onClose={onClose}
  >
    <OutsidePage
      title={title}
      address={address}
      onMessage={(text, from) => handleMessage(readServiceMessage(text, from, address))}
      style={styles.page}
    />
  </BottomSheet>
);

/**
 * Starts at a height of 300, grows into free room and doesn't shrink.
 */
const styles = StyleSheet.create({ page: { flexGrow: 1, flexShrink: 0, flexBasis: 300, width: '100%' } });
