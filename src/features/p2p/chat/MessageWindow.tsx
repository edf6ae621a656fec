import { type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { translate } from '@/i18n';
import { RefreshContext } from '@/ui/base/RefreshContext';
import { Button } from '@/ui/kit/Button';

interface MessageWindowProps {
  /** Changes with each message of anybody. */
  newest?: unknown;
  /** Changes when the reader writes something. */
  ownNewest?: unknown;
  /** How many earlier messages are not shown yet. */
  hidden: number;
  children: ReactNode;
}

/** So near to the end, somebody reads the newest message. In pixels. */
const NEAR = 48;

/**
 * A window on a chat. It stays with the newest message; whoever has scrolled up to read keeps their place and is told
 * that there is something new.
 */
export function MessageWindow({ newest, ownNewest, hidden, children }: MessageWindowProps) {
  const scroll = useRef<ScrollView>(null);
  const isAtEnd = useRef(true);
  const height = useRef<number>(undefined);
  const offset = useRef(0);
  const lastHidden = useRef(hidden);
  const [hasNews, setHasNews] = useState(false);

  const showEnd = () => {
    isAtEnd.current = true;
    setHasNews(false);
    scroll.current?.scrollToEnd({ animated: false });
  };
  const keepEnd = () => isAtEnd.current && showEnd();
  const noteMove = ({ contentSize, contentOffset, layoutMeasurement }: NativeScrollEvent) => {
    // A window also moves when its content shrinks and grows. Its reader did not, and is taken along in a moment.
    if (Math.abs(contentSize.height - (height.current ?? contentSize.height)) > 1) return;
    offset.current = contentOffset.y;
    isAtEnd.current = contentSize.height - contentOffset.y - layoutMeasurement.height < NEAR;
    if (isAtEnd.current) setHasNews(false);
  };
  /** Whoever asked for earlier messages goes on reading where they were: what came stands above. */
  const keepPlace = (grown: number) => {
    if (lastHidden.current !== hidden && !isAtEnd.current)
      scroll.current?.scrollTo({ y: offset.current + grown, animated: false });
    lastHidden.current = hidden;
  };
  useEffect(() => setHasNews(!isAtEnd.current), [newest]);
  useEffect(showEnd, [ownNewest]);

  return (
    <View style={styles.window}>
      <ScrollView
        ref={scroll}
        refreshControl={useContext(RefreshContext)}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => noteMove(nativeEvent)}
        onContentSizeChange={(_, newHeight) => {
          keepPlace(newHeight - (height.current ?? newHeight));
          height.current = newHeight;
          keepEnd();
        }}
        onLayout={keepEnd} // the keyboard takes half of the window
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled // a chat can stand on a page that scrolls too
        style={styles.scroll}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      {hasNews && (
        <View style={styles.news}>
          <Button size="small" shape="round" title={translate('chat_new_messages')} onPress={showEnd} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  scroll: { overflowAnchor: 'none' } as ViewStyle, // some browsers keep the place themselves, others don't
  // A short chat stands at the bottom, beside the place to write.
  content: { flexGrow: 1, justifyContent: 'flex-end', gap: 16, padding: 16 },
  news: { position: 'absolute', bottom: 8, left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
});
