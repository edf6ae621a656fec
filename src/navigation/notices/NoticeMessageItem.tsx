import { memo } from 'react';
import { View } from 'react-native';
import type { OperatorNotice } from '@/core/env/records';
import { ALERT_VARIANTS, Alert } from '@/ui/classic/Alert';
import { HtmlView } from '@/ui/classic/HtmlView';
import { Message } from '@/ui/classic/Message';
import { Folded } from './Folded';

interface Props {
  item: OperatorNotice;
  /** It takes turns with others. */
  isFolded?: boolean;
}

/** One notice in a box of its kind. Its markup is drawn with the app's own elements, so nothing in it can run. */
export const NoticeMessageItem = memo(function NoticeMessageItem({ item, isFolded }: Props) {
  const kind = ALERT_VARIANTS.find(variant => variant === item.bootstrap_class) ?? 'info';
  const words = <Words html={item.message} />;
  return (
    <Alert testID="notice-message" variant={kind}>
      <Message type={kind} message={isFolded ? <Folded>{words}</Folded> : words} />
    </Alert>
  );
});

/** Articles leave room below their last line; a box has its own. */
const Words = ({ html }: { html: string }) => (
  <View style={{ marginBottom: -12 }}>
    <HtmlView htmlString={html} size={14} />
  </View>
);
