/*
 * Draws the gift box as a small lozenge in a line. With a link a click just follows it; without
 * one it calls onReload, so following a link does not also ask for the box again.
 */
import { translate } from '@/i18n';
import { IconWithText, Lozenge, VerticalLayout } from '@/ui/classic';
import { ExternalLink } from '@/ui/shared';

interface Props {
  link?: string;
  onReload(): void;
}

/** Among other things of a line. */
export const GiftBoxLink = ({ link, onReload }: Props) => (
  <VerticalLayout.Item testID="gift-box">
    <ExternalLink href={link} variant="none" onClick={link ? undefined : onReload}>
      <Lozenge variant="primary" special>
        <IconWithText icon="box" iconProps={{ size: 12, color: 'white' }} spacing="xs">
          {translate('rewards')}
        </IconWithText>
      </Lozenge>
    </ExternalLink>
  </VerticalLayout.Item>
);
