/*
 * Shows a thread as an inverted FlatList with titles between the days. rowsOf turns messages into
 * rows, the caller draws each one through renderMessage, and more is called at the end of the list
 * or from the retry notice. As the list is upside down, its header is the bottom edge, where
 * children stand, and its footer is the top, where the loader and the notice appear.
 */
import type { ReactElement, ReactNode, Ref } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { parseDateForDaysAndMonth } from '@tavreno/common/shared/dates/relativeLabels';
import { RingLoader } from '@tavreno/common/ui/loaders/RingLoader';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { ShownMessage } from '../text/parseDialogMessages';
import type { Thread } from './createThread';

interface ThreadRow {
  message: ShownMessage;
  index: number;
  /** Of the day that begins with it. */
  title: string | undefined;
}

/** Newest first: a day's title stands with its oldest message. */
export const rowsOf = (messages: readonly ShownMessage[]): ThreadRow[] => {
  const titles = messages.map(({ dateSent }) => parseDateForDaysAndMonth(dateSent));
  // A row gets a title when the next, older one has another. For Today, Today, Thur, 1 Jan the
  // titles are undefined, Today and Thur, 1 Jan; the last row is compared with undefined and so
  // keeps its own. This holds only while the messages come newest first.
  return messages.map((message, index) => ({
    message,
    index,
    title: titles[index] === titles[index + 1] ? undefined : titles[index],
  }));
};

interface ThreadMessagesProps {
  thread: Thread & { more: () => void };
  /**
   * The index counts from the newest, which is 0, so it shifts when a message arrives. Rows are
   * therefore keyed by id.
   */
  renderMessage: (message: ShownMessage, index: number) => ReactElement;
  /** Beneath the newest. */
  children: ReactNode;
  ref: Ref<FlatList<ThreadRow>>;
}

/** What was said, by days. The list stands on its head, so that the newest is in sight and older ones join above. */
export const ThreadMessages = ({ thread, renderMessage, children, ref }: ThreadMessagesProps) => {
  const { messages, state, more } = thread;
  const older = {
    loading: <RingLoader containerStyle={styles.loader} size={30} />,
    failed: <TryAgain onPress={more} style={styles.failure} text="Older messages didn’t load" />,
    idle: null,
    complete: null,
  };
  return (
    <FlatList
      ref={ref}
      ListFooterComponent={older[state]}
      ListHeaderComponent={<View>{children}</View>}
      contentContainerStyle={styles.content}
      data={rowsOf(messages)}
      inverted
      keyExtractor={({ message }) => message.id}
      keyboardShouldPersistTaps="handled"
      // Whoever reads older ones stays there when a new one comes.
      maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: 80 }}
      onEndReached={() => {
        // While loading, a page is already on its way, and after complete there is none. After
        // failed only the notice asks again, so scrolling doesn't repeat a failing request.
        if (state === 'idle') more();
      }}
      renderItem={({ item: { message, index, title } }) => (
        <View>
          {title && (
            <RoleText kind="note" style={styles.day} tone="quiet">
              {title}
            </RoleText>
          )}
          {renderMessage(message, index)}
        </View>
      )}
      testID="thread"
    />
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 12, paddingVertical: 8 },
  loader: { alignItems: 'center', paddingVertical: 16 },
  failure: { marginVertical: 8 },
  day: {
    alignSelf: 'center',
    marginVertical: 8,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 10,
    backgroundColor: ROLES.light.inset,
  },
});
