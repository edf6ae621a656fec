/*
 * Shows the ways to ask or tell the user something: notices, dialogs and sheets, each page with a
 * trigger that starts it. The classic dialogs are controlled from outside, by an isOpened flag in
 * local state that their callbacks must set back to false; the kit ones are opened and closed
 * through a ref with open and close. The example functions call React hooks, so they have to be
 * run during the render of a component, and hook order must not change between renders. Confirming
 * mostly ends in a notice, a recorded action or a plain close, never in real work.
 */
import { useRef, useState } from 'react';
import { noticeError, noticeSuccess, noticeWarning } from '@/core/toast';
import type { OpenHandle } from '@/ui/base/props';
import { AutoWrappedInlineList } from '@/ui/classic/AutoWrappedInlineList';
import { ConfirmButton } from '@/ui/classic/ConfirmButton';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { ConfirmDialogWithAlert } from '@/ui/classic/ConfirmDialogWithAlert';
import { SelectDialog } from '@/ui/classic/SelectDialog';
import { VButton } from '@/ui/classic/VButton';
import { BottomSheet as KitBottomSheet } from '@/ui/kit/BottomSheet';
import { Modal } from '@/ui/kit/Modal';
import { VText } from '@/ui/kit/VText';
import type { CatalogueGroup } from '../page';
import { getLorem } from '../samples';

/**
 * Shared opener for the examples. The label is typed as a string and falls back to "Trigger"; the
 * SelectDialog page passes the chosen value instead, so the button doubles as a display of it.
 */
const Trigger = ({ onClick, children = 'Trigger' }: { onClick(): void; children?: string }) => (
  <VButton onClick={onClick}>{children}</VButton>
);

/**
 * Resolves after the given milliseconds and never rejects. It can't be cancelled, so code after an
 * await on it runs even if the dialog has been closed meanwhile.
 */
const later = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

export const questions: CatalogueGroup = {
  name: 'Questions and notices',
  pages: [
    {
      name: 'Notices',
      element: 'noticeSuccess',
      description: 'Answer an action from anywhere and leave by themselves, or when they are tapped.',
      props: { message: 'Node', autoClose: 'Number' },
      // The three triggers share one options object, so autoClose applies to whichever notice is
      // fired next. The message control changes the success notice only; the other two show filler
      // text.
      useExample({ text, number }) {
        const message = text('message', 'Your offer is online');
        // Starts at 5000, and is read on every render, so a new value counts from the next click
        // on.
        const options = { autoClose: number('autoClose', 5000) };
        return (
          <AutoWrappedInlineList itemHorizontalSpacing="md" itemVerticalSpacing="md">
            <Trigger onClick={() => noticeSuccess(message, options)}>Success</Trigger>
            <Trigger onClick={() => noticeWarning(getLorem(), options)}>Warning</Trigger>
            <Trigger onClick={() => noticeError(getLorem(true), options)}>Error</Trigger>
          </AutoWrappedInlineList>
        );
      },
    },
    {
      name: 'ConfirmDialog',
      description: 'Stands before anything binding. The confirm button counts once, and shows that it works.',
      props: {
        isOpened: 'Boolean',
        title: 'Node',
        body: 'Node',
        extraInfo: 'Node',
        onConfirm: ['Function', 'may give a promise'],
        onCancel: 'Function',
        onClose: 'Function',
        confirmText: 'Node',
        cancelText: 'Node',
        hideCancelButton: 'Boolean',
        hideConfirmButton: 'Boolean',
        disableConfirmButton: 'Boolean',
        loading: 'Boolean',
        customConfirmButton: 'Node',
        buttonsAlignedRight: 'Boolean',
        modalSize: ['String', ['sm', 'md', 'lg']],
        alignTop: 'Boolean',
        backdropClose: 'Boolean',
        isBodyNoPadding: 'Boolean',
        titleBgColor: 'String',
      },
      // The dialog keeps no open state of its own here: the trigger sets isOpened, and both
      // onClose and the end of onConfirm clear it. Leaving out either one would keep the dialog on
      // screen after that path.
      useExample({ toggle, select, text, action }) {
        const [isOpened, setOpened] = useState(false);
        const close = () => setOpened(false);
        // Eight copies of the long filler joined by blank lines make a body tall enough to try
        // scrolling and alignTop.
        const isLong = toggle('long body');
        // Taken during render and called later inside onConfirm, because the handler has more to
        // do than record the click.
        const confirmed = action('onConfirm');
        // Gathers what the controls decide; the fixed props follow the spread in the JSX, so they
        // would win if a name were ever in both. The "as const" keeps the sizes as literal types,
        // so select returns one of them and not any string. With its toggle off, extraInfo is
        // false, which React draws as nothing.
        const props = {
          title: text('title', 'Release 0.00302078 BTC?'),
          modalSize: select('modalSize', ['sm', 'md', 'lg'] as const, 'sm'),
          extraInfo: toggle('has extraInfo') && getLorem(),
          hideCancelButton: toggle('hideCancelButton'),
          disableConfirmButton: toggle('disableConfirmButton'),
          buttonsAlignedRight: toggle('buttonsAlignedRight'),
          alignTop: toggle('alignTop'),
          backdropClose: toggle('backdropClose'),
        };
        return (
          <>
            <Trigger onClick={() => setOpened(true)} />
            <ConfirmDialog
              {...props}
              isOpened={isOpened}
              onClose={close}
              body={
                isLong
                  ? Array(8).fill(getLorem(true)).join('\n\n')
                  : 'You have seen 5,000,000 ₫ on your account. This can’t be undone.'
              }
              confirmText="Release"
              cancelText="Not yet"
              onConfirm={async () => {
                // Recorded before the wait, so the click shows up at once and not 1500 ms later.
                confirmed();
                // Stands in for a slow request. As the handler is async, the dialog gets a promise
                // that stays pending for 1.5 seconds, which gives it time to show its working
                // state.
                await later(1500);
                noticeSuccess('Released');
                // Closing comes last on purpose: done before the wait, it would hide the dialog
                // and with it the working state this page is there to show.
                close();
              }}
            />
          </>
        );
      },
    },
    {
      name: 'ConfirmDialogWithAlert',
      props: {
        alertMessage: 'Node',
        alertType: ['String', ['danger', 'warning', 'info', 'success']],
        alertAtTop: 'Boolean',
        confirmationMessage: 'Node',
        children: 'Node',
      },
      // Confirming and closing share one function, so either answer just hides the dialog and
      // nothing is recorded. The alert types are repeated with "as const" so that the chosen one
      // fits the prop's literal type.
      useExample({ toggle, select }) {
        const [isOpened, setOpened] = useState(false);
        const close = () => setOpened(false);
        return (
          <>
            <Trigger onClick={() => setOpened(true)} />
            <ConfirmDialogWithAlert
              isOpened={isOpened}
              title="Please confirm"
              alertType={select('alertType', ['danger', 'warning', 'info', 'success'] as const, 'warning')}
              alertAtTop={toggle('alertAtTop')}
              alertMessage="This price is 12 % above the market."
              confirmationMessage="Publish the offer with it?"
              onConfirm={close}
              onClose={close}
            />
          </>
        );
      },
    },
    {
      name: 'ConfirmButton',
      props: { buttonId: 'String', buttonProps: 'Object', modalProps: 'Object', onOpen: 'Function' },
      // No open state is needed here, unlike on the other pages: the button is given its dialog's
      // props and opens it itself. Props for the button go in buttonProps and those for the
      // dialog, onConfirm included, in modalProps; onOpen sits beside them.
      useExample: ({ action }) => (
        <ConfirmButton
          buttonProps={{ text: 'Delete offer', variant: 'danger' }}
          modalProps={{ onConfirm: action('onConfirm'), modalSize: 'sm' }}
          onOpen={action('onOpen')}
        />
      ),
    },
    {
      name: 'SelectDialog',
      props: {
        title: 'Node',
        isOpened: 'Boolean',
        onClose: 'Function',
        items: 'ArrayOfObject',
        value: 'String',
        onSelect: 'Function',
      },
      // Two separate states: whether the dialog is open and which country is chosen. Closing
      // without a choice touches only the first, so the former value stays on the trigger. The
      // starting value has to be one of COUNTRIES to match an item in the list.
      useExample() {
        const [isOpened, setOpened] = useState(false);
        const [value, setValue] = useState('Vietnam');
        return (
          <>
            <Trigger onClick={() => setOpened(true)}>{value}</Trigger>
            <SelectDialog
              title="Market"
              isOpened={isOpened}
              onClose={() => setOpened(false)}
              items={COUNTRIES.map(name => ({ value: name, label: name }))}
              value={value}
              onSelect={next => {
                // Both are set here because choosing should also dismiss the dialog; with the
                // value alone, it would stay open over the updated trigger.
                setValue(next);
                setOpened(false);
              }}
            />
          </>
        );
      },
    },
    {
      name: 'Kit Modal',
      props: {
        ref: ['Object', 'open(), close()'],
        title: 'Node',
        centered: 'Boolean',
        scroll: 'Boolean',
        width: 'String|Number',
        height: 'String|Number',
        animation: 'Boolean',
        actionButtons: 'ArrayOfObject',
      },
      // The opposite of the classic dialogs: no isOpened flag, the example just calls the handle.
      // Opening therefore doesn't render the example again by itself.
      useExample({ toggle }) {
        // Null until the Modal has mounted, hence the optional calls, which then do nothing. With
        // the title toggle off, undefined is passed, the same as giving no title.
        const modal = useRef<OpenHandle>(null);
        return (
          <>
            <Trigger onClick={() => modal.current?.open()} />
            <Modal
              ref={modal}
              title={toggle('has title', true) ? 'How your money is kept safe' : undefined}
              centered={toggle('centered', true)}
              actionButtons={[{ title: 'Close', onPress: () => modal.current?.close() }]}
            >
              <VText type="l2">{getLorem(true)}</VText>
            </Modal>
          </>
        );
      },
    },
    {
      name: 'Kit BottomSheet',
      description: 'Rises from the lower edge of a phone, and can be pulled down again.',
      props: {
        ref: ['Object', 'open(), close()'],
        title: 'Node',
        onClose: 'Function',
        actionButtons: 'ArrayOfObject',
        height: 'String|Number',
        width: 'String|Number',
        modalSize: ['String', ['md', 'lg']],
        backDropClosable: 'Boolean',
        closable: 'Boolean',
        showTopHandler: 'Boolean',
        shouldPreventMultiModal: 'Boolean',
        noFooterBorder: 'Boolean',
        scroll: 'Boolean',
        bodyStyle: 'Object',
      },
      // Combines both styles: the sheet is driven by a ref, the question on top of it by the
      // isAsking state. "Later" closes the sheet, while "Remind now" leaves it open and raises the
      // dialog. The dialog is a sibling of the sheet, not a child, so it doesn't depend on the
      // sheet's content being drawn.
      useExample({ toggle, action }) {
        const sheet = useRef<OpenHandle>(null);
        const [isAsking, setAsking] = useState(false);
        return (
          <>
            <Trigger onClick={() => sheet.current?.open()} />
            <KitBottomSheet
              ref={sheet}
              title="Remind the buyer"
              onClose={action('onClose')}
              closable={toggle('closable', true)}
              showTopHandler={toggle('showTopHandler', true)}
              height={toggle('full height') ? '100%' : undefined}
              actionButtons={[
                { title: 'Later', type: 'light', onPress: () => sheet.current?.close() },
                { title: 'Remind now', onPress: () => setAsking(true) },
              ]}
            >
              <VText type="l2">{getLorem(toggle('long body'))}</VText>
            </KitBottomSheet>
            <ConfirmDialog
              isOpened={isAsking}
              title="Send an SMS?"
              body="One reminder a trade is free."
              modalSize="sm"
              onClose={() => setAsking(false)}
              onConfirm={() => {
                // Only the question is closed; the sheet stays as it was, ready for another try.
                setAsking(false);
                noticeSuccess('The buyer was reminded');
              }}
            />
          </>
        );
      },
    },
  ],
};

/**
 * Each name serves as both value and label of an item, so names must be unique. Being declared
 * below the group is fine, since it is read only when the example runs, after the module has
 * loaded; reading it directly in the group's literal would throw.
 */
const COUNTRIES = [
  'Vietnam',
  'Nigeria',
  'South Africa',
  'India',
  'Philippines',
  'Kenya',
  'Indonesia',
  'Malaysia',
  'Ghana',
  'Tanzania',
  'Cambodia',
  'Venezuela',
  'Colombia',
  'Brazil',
  'Turkey',
  'Pakistan',
];
