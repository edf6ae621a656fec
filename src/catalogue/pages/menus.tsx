/*
 * Assembles the catalogue group for dropdowns, pills, modals and the small messages that go with
 * them. Examples that open and close something own that state themselves, through `useDropdown` or
 * `useState`, and pass the opening and closing functions down to the buttons and items inside.
 * Those calls make `useExample` a hook, to be run during render. Simple cases are handed to
 * `plainPage`, and the selectable entries come from one helper that turns a name into a value and
 * label pair.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ErrorMessage } from '@/ui/classic/ErrorMessage';
import { Item } from '@/ui/classic/Item';
import { ListEmptyItem } from '@/ui/classic/ListEmptyItem';
import { ModalWrapper } from '@/ui/classic/ModalWrapper';
import { Pills } from '@/ui/classic/Pills';
import { PlainText } from '@/ui/classic/PlainText';
import { QrDialog } from '@/ui/classic/QrDialog';
import { SelectDropdown } from '@/ui/classic/SelectDropdown';
import { ToggleDropdown } from '@/ui/classic/ToggleDropdown';
import { ToggleText } from '@/ui/classic/ToggleText';
import { useDropdown } from '@/ui/classic/useDropdown';
import { VButton } from '@/ui/classic/VButton';
import { VModal } from '@/ui/classic/VModal';
import { VTable } from '@/ui/classic/VTable';
import type { CatalogueGroup } from '../page';
import { plainPage } from '../plainPage';
import { getLorem, SAMPLE_LINK } from '../samples';

const SIZES = ['xs', 'md', 'lg'] as const;
/**
 * Serves both modal components, whose size props have different names: `size` on VModal and
 * `modalSize` on ModalWrapper.
 */
const MODAL_SIZES = ['sm', 'md', 'lg', 'auto'] as const;

export const menus: CatalogueGroup = {
  name: 'Menus and modals',
  pages: [
    {
      name: 'ToggleDropdown',
      description: 'For menus that no select fits. useDropdown opens and closes it.',
      props: {
        ToggleDropdown: {
          align: ['String', ['left', 'right']],
          block: 'Boolean',
          toggle: 'Node',
          menu: 'Node',
          onOpen: 'Function',
          onClose: 'Function',
        },
        ToggleText: { label: 'Node', size: ['String', SIZES], bold: 'Boolean', negative: 'Boolean' },
        Item: { label: 'Node', size: ['String', SIZES], selected: 'Boolean', onClick: 'Function' },
      },
      useExample({ select, toggle, handler, action }) {
        // The three results belong together: the ref goes to ToggleDropdown, `openDropdown` to the
        // text that is pressed, and `closeDropdown` to the menu items. Without the ref on the
        // dropdown, the two functions would have nothing to act on.
        const { refDropdown, openDropdown, closeDropdown } = useDropdown();
        // Shared by the toggle text and the menu items, so one control resizes both and they stay
        // in step.
        const size = select('size', SIZES, 'md');
        return (
          <ToggleDropdown
            ref={refDropdown}
            align={select('align', ['left', 'right'], 'left')}
            onOpen={handler('onOpen')}
            onClose={handler('onClose')}
            toggle={<ToggleText size={size} bold={toggle('bold')} label="Your account" openDropdown={openDropdown} />}
            menu={
              <View role="menu">
                {['Wallets', 'Trades', 'Log out'].map(label => (
                  <Item
                    key={label}
                    size={size}
                    label={label}
                    onClick={() => {
                      // `action('onClick')` returns a function, which is called at once with the
                      // label, so the log shows which item was chosen. The closing call that
                      // follows is what this handler relies on to shut the menu.
                      action('onClick')(label);
                      closeDropdown();
                    }}
                  />
                ))}
              </View>
            }
          />
        );
      },
    },
    {
      name: 'SelectDropdown',
      description: 'The body of the three selects, here with a choice in each of two columns.',
      props: {
        items: 'ArrayOfObject',
        hasMultiCols: 'Boolean',
        toggleProps: 'Object',
        unlimitedMenuHeight: 'Boolean',
        onSelect: 'Function',
      },
      // The two groups each have an `onSelect` of their own, so a choice under 'Side' is reported
      // separately from one under 'Coin'. The control's name, 'toggleProps.type', spells out the
      // path of the nested prop that it sets.
      useExample: ({ select, toggle, action }) => (
        <SelectDropdown
          hasMultiCols
          label="Offers"
          placeholder="All of them"
          unlimitedMenuHeight={toggle('unlimitedMenuHeight')}
          toggleProps={{ type: select('toggleProps.type', ['button', 'text', 'icon'], 'button') }}
          items={[
            { title: 'Side', items: ['Buy', 'Sell'].map(asEntry), onSelect: action('onSelect') },
            { title: 'Coin', items: ['Bitcoin', 'Ethereum', 'Tether'].map(asEntry), onSelect: action('onSelect') },
          ]}
        />
      ),
    },
    plainPage(
      'Pills',
      Pills,
      { items: 'ArrayOfObject', initialValue: 'String', onChange: 'Function' },
      { items: ['Bitcoin', 'Ethereum', 'Tether'].map(asEntry), initialValue: 'Bitcoin' },
    ),
    {
      name: 'VModal',
      props: {
        VModal: {
          open: 'Boolean',
          onClose: 'Function',
          size: ['String', MODAL_SIZES],
          backdropClose: 'Boolean',
          scroll: 'Boolean',
          top: 'Boolean',
        },
        ModalWrapper: { isOpened: 'Boolean', onClose: 'Function', modalSize: ['String', MODAL_SIZES] },
      },
      useExample({ select, toggle }) {
        // Holds the name of the open modal, or undefined when both are closed. A single value
        // instead of two booleans means that the two can never be open together, and one `close`
        // function fits both.
        const [opened, setOpened] = useState<'VModal' | 'ModalWrapper'>();
        const size = select('size', MODAL_SIZES, 'md');
        const close = () => setOpened(undefined);
        // The same content goes into both modals, so what differs between them on screen comes
        // from the wrappers. Its button calls `close` directly, a way out that still works when
        // 'backdropClose' is switched off.
        const content = (
          <>
            <PlainText>{getLorem(true)}</PlainText>
            <VButton onClick={close}>Close</VButton>
          </>
        );
        // Both modals stay in the tree and are steered by their open flags. Pressing the first
        // button sets 'VModal', which makes `open` true and leaves `isOpened` false; `close` turns
        // both false.
        return (
          <>
            <VButton onClick={() => setOpened('VModal')}>VModal</VButton>
            <VModal
              open={opened === 'VModal'}
              onClose={close}
              size={size}
              backdropClose={toggle('backdropClose', true)}
              scroll={toggle('scroll')}
              top={toggle('top')}
              label="A modal"
            >
              {content}
            </VModal>
            <VButton variant="light" onClick={() => setOpened('ModalWrapper')}>
              ModalWrapper
            </VButton>
            <ModalWrapper isOpened={opened === 'ModalWrapper'} onClose={close} modalSize={size}>
              {content}
            </ModalWrapper>
          </>
        );
      },
    },
    plainPage('QrDialog', QrDialog, { open: 'Boolean', value: 'String', onClose: 'Function' }, { value: SAMPLE_LINK }),
    plainPage(
      'ErrorMessage',
      ErrorMessage,
      { size: ['String', SIZES], message: 'Node' },
      { size: 'md', message: 'Please fill this in.' },
    ),
    {
      name: 'ListEmptyItem',
      props: { testID: 'String' },
      useExample: () => (
        <VTable fullWidth>
          <ListEmptyItem />
        </VTable>
      ),
    },
  ],
};

/**
 * Uses the name as both value and label, which is why 'Bitcoin' works as the initial value of
 * Pills. It has to remain a function declaration: the Pills entry calls it while `menus` is being
 * built, above this line, and that works because declarations are hoisted. An arrow function in a
 * `const` would throw at load. Names must be distinct within a list, or their values could not be
 * told apart.
 */
function asEntry(name: string) {
  return { value: name, label: name };
}
