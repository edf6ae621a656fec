import { IconWithText, PlainText } from '@/ui/classic';

/** What a table alone does not tell. */
export const FeeNote = ({ note }: { note: string }) => (
  <IconWithText icon="info" iconProps={{ size: 14, color: 'info' }}>
    <PlainText size={14}>{note}</PlainText>
  </IconWithText>
);
