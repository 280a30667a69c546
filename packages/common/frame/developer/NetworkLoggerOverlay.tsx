/*
 * Puts a thin bar on the screen that opens a window with the logged requests. Logging begins when
 * the overlay mounts, whether or not the bar is shown, while the bar itself needs both the
 * tester's choice and a test build. The list reads the log through a hook, and each row turns its
 * request into text.
 */
import { useLayoutEffect, useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { isDevQAEnabled } from '../../platform/buildConfig';
import { PressTarget } from '../../ui/buttons/PressTarget';
import { ModalWindow } from '../../ui/sheets/ModalWindow';
import { COLORS } from '../../ui/theme/COLORS';
import { FONTS } from '../../ui/theme/FONTS';
import { DevMenuSelectors } from './devMenu';
import { startRequestLog, useRequestLog, type LoggedRequest } from './requestLog';

/**
 * A string is shown as it is, without added quotes. JSON.stringify gives undefined for undefined,
 * as with a request that has no answer yet, and that reads as nothing.
 */
const inFull = (value: unknown): string =>
  typeof value === 'string' ? value : (JSON.stringify(value, null, 2) ?? 'nothing');

/**
 * A status of 0 counts as no answer: status 0 after 120 reads "failed · 120 ms", and 404 after 35
 * reads "404 · 35 ms".
 */
const outcomeOf = ({ end }: LoggedRequest): string =>
  end ? `${end.status || 'failed'} · ${end.after} ms` : 'waiting …';

/**
 * A request still waiting has not failed. Of those that ended, status 0 and anything from 400 up
 * turn red, while 399 does not.
 */
const hasFailed = ({ end }: LoggedRequest): boolean =>
  end !== undefined && (!end.status || end.status >= 400);

/**
 * Each row keeps its own open state. FlatList may unmount rows far out of view, and such a row
 * comes back closed. The details are turned into text only while the row is open.
 */
const RequestRow = ({ request }: { request: LoggedRequest }) => {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.row}>
      <PressTarget accessibilityRole="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)}>
        <Text style={styles.address}>
          {request.method} {request.url}
        </Text>
        <Text style={[styles.outcome, hasFailed(request) && styles.failed]}>
          {new Date(request.startedAt).toLocaleTimeString()} · {outcomeOf(request)}
        </Text>
      </PressTarget>
      {isOpen && (
        <Text selectable style={styles.detail}>
          {`Headers: ${inFull(request.headers)}\n\nBody: ${inFull(request.body)}\n\nAnswer: ${inFull(request.end?.response)}`}
        </Text>
      )}
    </View>
  );
};

/**
 * The log is read here and not in the overlay, so a new entry need not redraw the bar and the
 * window. FlatList wants string keys, hence String(id).
 */
const RequestList = () => (
  <FlatList
    data={useRequestLog()}
    keyExtractor={({ id }) => String(id)}
    ListEmptyComponent={<Text style={styles.empty}>No request has been sent yet.</Text>}
    renderItem={({ item }) => <RequestRow request={item} />}
  />
);

/**
 * Lets a tester read what the app sends and gets. It stands below a bundle's screens, so that it hides nothing of them.
 * A release build keeps no log and shows none, whatever an earlier test build stored.
 */
export const NetworkLoggerOverlay = () => {
  const [isOpen, setOpen] = useState(false);
  // The selector hook stands first, because && would skip it in a release build if the order were
  // turned round.
  const isShown = useSelector(DevMenuSelectors.getShowNetworkLogger) && isDevQAEnabled();

  // Before the effects of the screens beside it, which send the first requests.
  useLayoutEffect(() => {
    // Does not look at isShown, so a tester who switches the logger on later still finds the
    // earlier requests.
    if (isDevQAEnabled()) startRequestLog();
  }, []);

  // Has to come after all the hooks: React needs the same hooks in every render, shown or not.
  if (!isShown) return null;
  const close = (): void => setOpen(false);
  return (
    <>
      <PressTarget accessibilityRole="button" onPress={() => setOpen(true)} style={styles.bar}>
        <Text style={styles.barText}>View Network Response</Text>
      </PressTarget>
      <ModalWindow animationType="slide" onClose={close} visible={isOpen}>
        <View style={styles.page}>
          <PressTarget accessibilityRole="button" onPress={close} style={styles.hide}>
            <Text style={styles.hideText}>Hide Logger</Text>
          </PressTarget>
          <RequestList />
        </View>
      </ModalWindow>
    </>
  );
};

const styles = StyleSheet.create({
  bar: { height: 20, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.black2 },
  barText: { fontFamily: FONTS.appFontMedium, fontSize: 12, lineHeight: 16, color: COLORS.white },
  page: { flex: 1, paddingTop: initialWindowMetrics?.insets.top, backgroundColor: COLORS.white },
  hide: { minHeight: 48, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.purple },
  hideText: { fontFamily: FONTS.appFontMedium, fontSize: 16, color: COLORS.white },
  row: { padding: 12, borderBottomWidth: 1, borderBottomColor: COLORS.paleGrey },
  address: { fontFamily: FONTS.appFontMedium, fontSize: 12, lineHeight: 17, color: COLORS.black2 },
  outcome: { fontFamily: FONTS.appFont, fontSize: 12, lineHeight: 17, color: COLORS.grey3 },
  failed: { color: COLORS.red },
  detail: { marginTop: 8, fontFamily: FONTS.appFont, fontSize: 11, lineHeight: 15, color: COLORS.black2 },
  empty: { padding: 24, textAlign: 'center', fontFamily: FONTS.appFont, fontSize: 14, color: COLORS.grey3 },
});
