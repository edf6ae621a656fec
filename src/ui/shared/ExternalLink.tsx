import type { LinkProps } from '../components/Link';
import { placeholder } from '../pending';

export type ExternalLinkProps = LinkProps;

export const ExternalLink = placeholder<ExternalLinkProps>('shared/ExternalLink');
