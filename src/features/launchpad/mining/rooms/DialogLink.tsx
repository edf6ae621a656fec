/*
 * Draws an underlined text button that opens an InfoDialog around the children it is given.
 * Whether the dialog is open is kept in the link itself, so two links side by side open and close
 * independently.
 */
import { type ReactNode, useState } from 'react';
import { Icon } from '@/ui/classic/Icon';
import { Button } from '@/ui/kit/Button';
import { InfoDialog } from './InfoDialog';

interface Props {
  label: string;
  /**
   * Left out, the label also heads the dialog.
   */
  title?: string;
  children: ReactNode;
}

/** Words behind which there is more to read. */
export function DialogLink({ label, title = label, children }: Props) {
  const [isOpened, setOpened] = useState(false);
  return (
    <>
      <Button
        type="text"
        size="small"
        align="left"
        paddingHorizontal="0"
        title={label}
        titleProps={{ underline: true }}
        right={<Icon icon="info" size={14} color="primaryA" />}
        onPress={() => setOpened(true)}
      />
      <InfoDialog title={title} isOpened={isOpened} onClose={() => setOpened(false)}>
        {children}
      </InfoDialog>
    </>
  );
}
