/*
 * Defines catalogue pages for Alert, Badge, Lozenge, Message and Loading. A hand-written page
 * pairs a `props` table, where a prop maps to a type name or to a type name plus its allowed
 * values, with a `useExample` that draws the component from the controls it receives as arguments.
 * The same constant arrays feed the table and the matching `select`, so the documented values and
 * the ones on offer cannot drift apart. Loading has nothing to adjust and goes through `plainPage`
 * with an empty table.
 */
import type { AnyColor } from '@/ui/base/palette';
import { TEXT_COLORS, TEXT_SIZES } from '@/ui/base/textStyle';
import { ALERT_VARIANTS, Alert } from '@/ui/classic/Alert';
import { SIZES as BADGE_SIZES, VARIANTS as BADGE_VARIANTS, Badge } from '@/ui/classic/Badge';
import { Icon } from '@/ui/classic/Icon';
import { IconWithText } from '@/ui/classic/IconWithText';
import { Loading } from '@/ui/classic/Loading';
import { SIZES as LOZENGE_SIZES, VARIANTS as LOZENGE_VARIANTS, Lozenge } from '@/ui/classic/Lozenge';
import { Message, TYPES } from '@/ui/classic/Message';
import { PlainText } from '@/ui/classic/PlainText';
import type { CataloguePage } from '../page';
import { plainPage } from '../plainPage';
import { described, getContent, starred } from '../samples';

export const alertPage: CataloguePage = {
  name: 'Alert',
  props: {
    testID: 'String',
    children: 'Node',
    variant: ['String', ALERT_VARIANTS],
    dismissible: 'Boolean',
    onDismiss: 'Function',
  },
  // `sample` takes a label, a map from choice name to content, and the name of the starting
  // choice. The last argument is a key and not content: 'String' starts the alert with "Some
  // Text".
  useExample: ({ sample, select, toggle, handler }) => (
    <Alert
      variant={select('variant', ALERT_VARIANTS, 'info')}
      dismissible={toggle('dismissible')}
      onDismiss={handler('onDismiss', 'onDismiss')}
    >
      {sample(
        'children type',
        {
          String: 'Some Text',
          VText: (
            <PlainText size={16} color="primary" bold>
              I am size 16, color primary, bold
            </PlainText>
          ),
          IconWithText: starred,
        },
        'String',
      )}
    </Alert>
  ),
};

export const badgePage: CataloguePage = {
  name: 'Badge',
  props: {
    testID: 'String',
    children: 'Node',
    onClick: 'Function',
    value: 'Node',
    variant: ['String', BADGE_VARIANTS],
    size: ['String', BADGE_SIZES],
  },
  // The falsy samples 0, null, undefined and '' are separate entries because a component can treat
  // them differently: a truthiness test drops 0, while a null check keeps it. The default '9'
  // names the key whose value is the number 9, whereas '+99' passes a string.
  useExample: ({ sample, select, handler }) => (
    <Badge
      onClick={handler('onClick')}
      value={sample(
        'value type',
        {
          0: 0,
          9: 9,
          99: 99,
          Null: null,
          Undefined: undefined,
          EmptyString: '',
          IconWithText: <IconWithText icon="clock">19</IconWithText>,
          '+99': '+99',
        },
        '9',
      )}
      variant={select('variant', BADGE_VARIANTS, 'red')}
      size={select('size', BADGE_SIZES, 'md')}
    >
      {sample('children type', { Icon: <Icon icon="bell" size={16} />, Null: null }, 'Null')}
    </Badge>
  ),
};

export const lozengePage: CataloguePage = {
  name: 'Lozenge',
  props: {
    testID: 'String',
    children: 'Node',
    size: ['String', LOZENGE_SIZES],
    variant: ['String', LOZENGE_VARIANTS],
    special: 'Boolean',
  },
  // The three samples put plain text, an icon with text and a styled text into the same lozenge,
  // so a change to its size or variant can be checked against nested elements too.
  useExample: ({ sample, select, toggle }) => (
    <Lozenge
      size={select('size', LOZENGE_SIZES, 'md')}
      variant={select('variant', LOZENGE_VARIANTS, 'success')}
      special={toggle('special')}
    >
      {sample(
        'children type',
        { String: 'lozenge text', IconWithText: starred, VText: described(14, false) },
        'String',
      )}
    </Lozenge>
  ),
};

export const messagePage: CataloguePage = {
  name: 'Message',
  description: 'Title must be short for perfect looks.',
  props: {
    type: ['String', TYPES],
    title: 'String',
    message: 'String',
    textSize: ['Number', TEXT_SIZES],
    textColor: ['String', TEXT_COLORS],
  },
  // Title comes from an editable control, while the body is the fixed 'message' sample. The cast
  // on `textColor` acts at compile time alone: nothing checks the chosen value when the page runs,
  // so TEXT_COLORS has to hold valid colours.
  useExample: ({ select, text }) => (
    <Message
      type={select('type', TYPES, 'info')}
      title={text('title', 'important')}
      message={getContent('message').content}
      textSize={select('textSize', TEXT_SIZES, 14)}
      textColor={select('textColor', TEXT_COLORS, 'base') as AnyColor}
    />
  ),
};

export const loadingPage = plainPage('Loading', Loading, {});
