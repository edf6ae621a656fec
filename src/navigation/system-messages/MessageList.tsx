import { useServerEnv } from '@/core/env';
import { HtmlView } from '@/ui/atoms/HtmlView';
import type { AlertVariant } from '@/ui/base/props';
import { Alert } from '@/ui/components/Alert';
import { VerticalLayout } from '@/ui/components/VerticalLayout';

/** All messages of the operator, wherever in the app each belongs. */
export const MessageList = () => (
  <VerticalLayout itemSpacing="md">
    {useServerEnv('notice_msgs', []).map(({ id, bootstrap_class, message }) => (
      <VerticalLayout.Item key={id}>
        <Alert variant={bootstrap_class as AlertVariant}>
          <HtmlView htmlString={message} />
        </Alert>
      </VerticalLayout.Item>
    ))}
  </VerticalLayout>
);
