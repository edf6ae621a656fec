import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import type { DocumentType } from '../../../records';
import { UploadDocument } from '../../upload';
import { documentTaken } from '../actions';
import { FileUploadNote } from '../FileUploadNote';
import { verifyAdvancedDocumentsReducer } from '../slice';

interface DocumentFieldProps {
  type: DocumentType;
  media?: 'image' | 'video';
  label?: string;
  /** What is written or said in it. */
  instruction?: string;
  onInstructionExpired?(): void;
}

/** One picture or video, which is noted as soon as the exchange has it. */
export function DocumentField({ type, media = 'image', instruction, ...upload }: DocumentFieldProps) {
  const dispatch = useDispatch();
  const address = useSelector(verifyAdvancedDocumentsReducer.select).taken[type]?.address;
  return (
    <View style={styles.field}>
      <UploadDocument
        {...upload}
        testID={`upload-${type}`}
        type={type}
        media={media}
        value={address}
        // The servers take a document with an instruction only while that is good.
        extraData={instruction ? { document_type: type, random_instruction: instruction } : undefined}
        onChange={uploaded => dispatch(documentTaken({ type, address: uploaded, instruction }))}
      />
      {media === 'image' ? <ImageNote /> : <VideoNote />}
    </View>
  );
}

const ImageNote = () => (
  <FileUploadNote
    extentions={useServerEnv('image_exts', [])}
    uploadSizeLimitInMB={useServerEnv('image_file_upload_size_limit_in_mb', 10)}
  />
);

const VideoNote = () => (
  <FileUploadNote
    extentions={useServerEnv('video_exts', [])}
    uploadSizeLimitInMB={useServerEnv('video_file_upload_size_limit_in_mb', 100)}
  />
);

const styles = StyleSheet.create({ field: { gap: 8 } });
