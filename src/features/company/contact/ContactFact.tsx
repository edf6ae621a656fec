import { CopiableArea } from '@/ui/classic/CopiableArea';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { Fact } from '@/ui/shared/Facts';

interface Props {
  label: string;
  value: string;
  /** Where a press on the value leads, such as to a mail. */
  href?: string;
}

/** One way to reach the company, ready to be copied. */
export const ContactFact = ({ label, value, href }: Props) => (
  <Fact label={label}>
    {value ? (
      <CopiableArea value={value} name={label} inline noBorder textTruncate={false}>
        {href && <ExternalLink href={href}>{value}</ExternalLink>}
      </CopiableArea>
    ) : (
      '--'
    )}
  </Fact>
);
