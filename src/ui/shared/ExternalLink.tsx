import { BaseLink } from '../base/BaseLink';
import { addressClick } from '../base/openLink';
import type { LinkProps } from '../classic/Link';

export type ExternalLinkProps = LinkProps;

/** A link out of the page. It opens beside it, and on the phone through the shell. */
export const ExternalLink = ({ onClick, ...props }: LinkProps) => (
  <BaseLink
    {...props}
    target="_blank"
    onPress={event => {
      addressClick(event, props.href);
      onClick?.(event);
    }}
  />
);
