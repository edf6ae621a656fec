import type { ReactNode } from 'react';
import { Link } from '@/ui/kit/Link';
import { VText } from '@/ui/kit/VText';

/** A text or a link, as data says; nothing for a type that we do not know. */
export const Translator = ({ type, props, children }: { type: string; props?: object; children?: ReactNode }) => {
  if (type === 'text') return <VText {...props}>{children}</VText>;
  if (type === 'link') return <Link {...props}>{children}</Link>;
  return null;
};
