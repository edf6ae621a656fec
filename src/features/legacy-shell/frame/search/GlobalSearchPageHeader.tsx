/*
 * Shows the back button, the field and a search button above the page. What is typed stays in a
 * ref, and both the keyboard's search key and the button send it to the web view as one message.
 */
import { useRef } from 'react';
import { Pressable, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { sendMessageToWebViewAction } from '../../bridge/actions';
import { SvgIcon } from '../../core/SvgIcon';
import { GlobalSearchInput } from './GlobalSearchInput';
import { styles } from './styles';

interface Props {
  onBack?: () => void;
  backColor: string;
}

/** Here somebody types what they look for; the page finds it. */
export const GlobalSearchPageHeader = withComponentMemo(({ onBack, backColor }: Props) => {
  const dispatch = useDispatch();
  // A ref and not state, since nothing drawn here depends on the text; submit reads the newest
  // value when it runs.
  const typed = useRef('');
  // Typing "abc" sends "GLOBAL_SEARCH:abc". With nothing typed the message still goes out, ending
  // at the colon.
  const submit = () => void dispatch(sendMessageToWebViewAction(`GLOBAL_SEARCH:${typed.current}`));
  return (
    <View style={[styles.navbar_container, styles.other_navbar]}>
      <Pressable role="button" aria-label="backButton" onPress={onBack} style={styles.button}>
        <SvgIcon name="chevron-left" width={16} height={16} color={backColor} />
      </Pressable>
      <GlobalSearchInput
        autoFocus
        onChangeText={text => {
          typed.current = text;
        }}
        onSubmitEditing={submit}
      />
      <Pressable role="button" onPress={submit} style={styles.button}>
        <Text style={[styles.search, { color: backColor }]}>Search</Text>
      </Pressable>
    </View>
  );
}, 'GlobalSearchPageHeader');
