import { type ComponentType, useState } from 'react';
import { popupOnDemand } from '@/ui/base/popupOnDemand';

const ChatSelector = popupOnDemand(async () => (await import('./ChatSelector')).ChatSelector);

/** Gives a component an `onClick` that lets the user choose how to reach the support team. */
export const withChatSelectorModal = <Props extends object>(Component: ComponentType<Props & { onClick(): void }>) =>
  function WithChatSelector({ context, ...props }: Props & { context?: string }) {
    const [isOpened, setOpened] = useState(false);
    return (
      <>
        <Component {...(props as unknown as Props)} onClick={() => setOpened(true)} />
        <ChatSelector isOpened={isOpened} closeModal={() => setOpened(false)} context={context} />
      </>
    );
  };
