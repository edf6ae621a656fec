/*
 * Puts the given words on a picture of a person holding a sheet, with one set of measures for each
 * of three sizes.
 */
import { PaperPicture } from '@/features/verification/handwritten-paper';

/** How the selfie should look. */
export const HandwrittenPaperImage = ({ handWrittenContent }: { handWrittenContent: string }) => (
  <PaperPicture
    src="/verify/man_hold_paper2.png"
    alt="man hold paper auth"
    layout={LAYOUT}
    handWrittenContent={handWrittenContent}
  />
);

/**
 * It may stand below the component although it is a const, because it is read only on rendering.
 */
const LAYOUT = {
  large: { width: 320, bottom: 80, left: 130, size: 16 },
  medium: { width: 170, bottom: 50, left: 80, size: 12 },
  small: { width: 106, bottom: 23, left: 40, size: 8 },
};
