/*
 * Describes what lies over other content: dialogs, a sheet, a video, an info popup and an overlay.
 * Dialogs get open and onClose, and their examples keep that state and must set it back to false
 * on closing. The sheet is shown through a ref, and the overlay follows a control directly. The
 * pages are exported one by one and not gathered into a group here.
 */
import { useRef, useState } from 'react';
import { BottomSheet } from '@/ui/classic/BottomSheet';
import { Box } from '@/ui/classic/Box';
import { Dialog } from '@/ui/classic/Dialog';
import { ErrorDialog } from '@/ui/classic/ErrorDialog';
import { InfoPopup } from '@/ui/classic/InfoPopup';
import { Overlay } from '@/ui/classic/Overlay';
import { PlainText } from '@/ui/classic/PlainText';
import { VButton } from '@/ui/classic/VButton';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { VideoModal } from '@/ui/classic/VideoModal';
import { VModal } from '@/ui/classic/VModal';
import { Example, Section } from '../docs';
import type { CataloguePage } from '../page';
import { plainPage } from '../plainPage';
import { SAMPLE_VIDEO } from '../samples';

/**
 * Dialog is the frame with its header, body and footer; being open or closed is the business of
 * the VModal around it.
 */
export const dialogPage: CataloguePage = {
  name: 'Dialog',
  props: { testID: 'String', children: 'Node' },
  useExample({ toggle }) {
    const [isOpen, setOpen] = useState(false);
    // Serves both ways out, the modal's own onClose and the button in the footer, so they end in
    // the same state. Without the footer, only onClose is left.
    const close = () => setOpen(false);
    // The children of VModal are evaluated with each render, open or not, so the three toggles are
    // asked for even before the dialog is first shown. A part that is off becomes false, which
    // React draws as nothing.
    return (
      <>
        <VButton onClick={() => setOpen(true)}>Trigger</VButton>
        <VModal open={isOpen} onClose={close}>
          <Dialog>
            {toggle('has header', true) && <Dialog.Header>Header content.</Dialog.Header>}
            {toggle('has body', true) && <Dialog.Body>Body content.</Dialog.Body>}
            {toggle('has footer', true) && (
              <Dialog.Footer>
                <VButton onClick={close}>Close</VButton>
              </Dialog.Footer>
            )}
          </Dialog>
        </VModal>
      </>
    );
  },
};

/**
 * Unlike Dialog, this one takes open and onClose itself and needs no VModal around it.
 */
export const errorDialogPage: CataloguePage = {
  name: 'ErrorDialog',
  title: 'Error Dialog',
  props: { open: 'Boolean', onClose: 'Function', message: 'String' },
  useExample({ text }) {
    // The dialog goes by this value, so onClose has to set it to false; otherwise the next render
    // would ask for it to be open again.
    const [isOpen, setOpen] = useState(false);
    return (
      <>
        <VButton onClick={() => setOpen(true)}>Trigger</VButton>
        <ErrorDialog
          open={isOpen}
          onClose={() => setOpen(false)}
          message={text('message', 'This is an error message.')}
        />
      </>
    );
  },
};

export const bottomSheetPage: CataloguePage = {
  name: 'BottomSheet',
  description: 'Use this component to render BottomSheet,support web and mobile',
  props: { height: 'Number', initialShow: 'Boolean' },
  useExample({ number, toggle }) {
    // The type names only show, the one method the example needs. The ref is null until the sheet
    // is mounted, hence "?." in the handler.
    const sheet = useRef<{ show(): void }>(null);
    // The example keeps no state for the sheet: after show is called, it isn't told here whether
    // the sheet is open.
    return (
      <Example>
        <Section>
          <VButton onClick={() => sheet.current?.show()}>
            <PlainText>Show</PlainText>
          </VButton>
          <BottomSheet ref={sheet} height={number('height', 300)} initialShow={toggle('initialShow')}>
            <PlainText>Content goes here</PlainText>
          </BottomSheet>
        </Section>
      </Example>
    );
  },
};

/**
 * Only url is given a starting value; open and onClose are listed in the table but not set here.
 */
export const videoModalPage = plainPage(
  'VideoModal',
  VideoModal,
  { url: 'String', open: 'Boolean', onClose: 'Function' },
  { url: SAMPLE_VIDEO },
);

/**
 * The last argument is the sentence that describes the component; the video page does without one.
 */
export const infoPopupPage = plainPage(
  'InfoPopup',
  InfoPopup,
  { testID: 'String', message: 'Node', iconProps: 'Object', alignTop: 'Boolean' },
  { message: 'This is a default message' },
  'Use this component to show the info icon. When clicking on the icon, a popup will be shown.',
);

export const overlayPage: CataloguePage = {
  name: 'Overlay',
  description: 'Use this component to show an overlay on top of another component.',
  props: { testID: 'String', children: 'Node', content: 'Node', show: 'Boolean' },
  // The children are what gets covered, the content is what lies on top. Both are passed all the
  // time, and show alone decides between them, so nothing has to be built when it changes.
  useExample: ({ toggle }) => (
    <Overlay
      show={toggle('show')}
      content={
        <VerticalLayout itemSpacing="lg">
          <VerticalLayout.Item>
            <PlainText align="center">Share this post in order for your comment to be approved</PlainText>
          </VerticalLayout.Item>
          <VerticalLayout.Item alignItems="center">
            <VButton align="center">Upload sharing proof</VButton>
          </VerticalLayout.Item>
        </VerticalLayout>
      }
    >
      <Box>
        <PlainText>Your comment</PlainText>
      </Box>
    </Overlay>
  ),
};
