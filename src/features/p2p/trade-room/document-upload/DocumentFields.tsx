/*
 * Draws the form for one picture and keeps no state of its own: what it shows and what its
 * controls call comes from the useDocument result that the parent passes in. A tap on the framed
 * place runs choose, the radios run setConfirmed, and the hook's next render brings the new values
 * back. Sending is not started here; the parent calls send on the same object, so both must share
 * one useDocument call.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import type { TextKey } from '@/i18n/words';
import { Icon } from '@/ui/classic/Icon';
import { ProgressBar } from '@/ui/classic/ProgressBar';
import { Radio } from '@/ui/classic/Radio';
import { COLORS } from '@/ui/kit/config/colors';
import { Spin } from '@/ui/kit/Spin';
import { VText } from '@/ui/kit/VText';
import type { useDocument } from './useDocument';

interface DocumentFieldsProps {
  /**
   * Typed from the hook itself, so a field renamed or dropped there shows up here as a type error.
   */
  document: ReturnType<typeof useDocument>;
  /** Keys of what it is for, and of what can be chosen. */
  description: TextKey;
  helpText: TextKey;
}

/** Where somebody chooses a picture, sees it, and says what it is. */
export function DocumentFields({ document, description, helpText }: DocumentFieldsProps) {
  // isSending comes from the store and is true during an upload started elsewhere too, while
  // progress belongs to this hook alone. During another's upload this place is therefore blocked
  // as well, but shows its own last progress.
  const { file, choose, confirmation, isConfirmed, setConfirmed, isSending, progress, problem } = document;
  // The bar waits for a progress above 0, so an upload whose share is unknown shows just the
  // spinner; a share of 0.4 becomes 40. While isConfirmed is undefined neither radio is selected,
  // because false is a real answer and not the lack of one.
  return (
    <View style={styles.fields}>
      <VText>{translate(description)}</VText>
      <Pressable
        testID="choose-document"
        role="button"
        disabled={isSending}
        aria-busy={isSending}
        onPress={choose}
        style={[styles.place, !file && styles.empty]}
      >
        {file ? (
          <Image source={{ uri: file.address }} alt={file.name} resizeMode="contain" style={styles.preview} />
        ) : (
          <Icon icon="upload" size={24} color="primaryA" />
        )}
        <VText type="l4" color={file ? 'text500' : 'primaryA'} bold={!file}>
          {translate(file ? 'chat_another_picture' : 'ui_choose_image')}
        </VText>
        {isSending && (
          <View style={styles.sending}>
            <Spin size="large" />
            <VText bold>{translate('chat_sending')}</VText>
            {progress > 0 && (
              <View style={styles.progress}>
                <ProgressBar value={progress * 100} />
              </View>
            )}
          </View>
        )}
      </Pressable>
      <VText type="l4" color="text500">
        {translate(helpText)}
      </VText>
      {confirmation && (
        <View role="radiogroup">
          {[true, false].map(answer => (
            <Radio
              key={String(answer)}
              value={answer}
              label={translate(answer ? confirmation.text : confirmation.otherText)}
              selected={isConfirmed === answer}
              disabled={isSending}
              onClick={setConfirmed}
            />
          ))}
        </View>
      )}
      {problem && (
        <View role="alert">
          <VText color="red500">{problem}</VText>
        </View>
      )}
    </View>
  );
}

/**
 * The sending layer is absolute with inset 0, so it covers the place without changing its height.
 * The empty style comes after place in the style array and so replaces its border colour.
 */
const styles = StyleSheet.create({
  fields: { gap: 12 },
  place: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 120,
    padding: 8,
    borderWidth: 1,
    borderColor: COLORS.gray200,
    borderRadius: 8,
    overflow: 'hidden',
  },
  empty: { borderStyle: 'dashed', borderColor: COLORS.violet200, backgroundColor: COLORS.violettwo50 },
  preview: { width: '100%', height: 200 },
  progress: { alignSelf: 'stretch', marginHorizontal: 32 },
  sending: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: 'rgba(255,255,255,0.8)',
  },
});
