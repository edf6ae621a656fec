/*
 * Shows the accepted file types and the size limit in one line; without props the list is empty
 * and the limit 10 MB.
 */
import { inSeries, translate } from '@/i18n';
import { PlainText } from '@/ui/classic/PlainText';

interface FileUploadNoteProps {
  extentions?: string[];
  uploadSizeLimitInMB?: number;
}

/** Which files are taken. */
export const FileUploadNote = ({ extentions = [], uploadSizeLimitInMB = 10 }: FileUploadNoteProps) => (
  <PlainText size={14} color="text500">
    {`${inSeries(extentions)} | ${translate('maximum_size_each_file', { max_size: `${uploadSizeLimitInMB} MB` })}`}
  </PlainText>
);
