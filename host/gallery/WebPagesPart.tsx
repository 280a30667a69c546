/*
 * Hands one of three addresses to a web page view, picked by a row of buttons, to show how the
 * view deals with an ordinary, a script and an empty one.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { WebPage } from '@tavreno/common/ui/webPage/WebPage';

/**
 * React Native's types know no location, hence the cast. It is read as the module loads, so
 * importing this where there is no location throws.
 */
const browser = globalThis as unknown as { location: { origin: string } };

const ADDRESSES = {
  'A page': `${browser.location.origin}/app/phone.css`,
  Refused: 'javascript:alert(1)',
  None: '',
};

export const WebPagesPart = () => {
  const [url, setUrl] = useState('');
  return (
    <View style={styles.page}>
      <View style={styles.row}>
        {Object.entries(ADDRESSES).map(([title, address]) => (
          <ActionButton key={title} buttonType="OUTLINE" onPress={() => setUrl(address)} title={title} />
        ))}
      </View>
      <WebPage url={url} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { flexDirection: 'row', columnGap: 12, padding: 16 },
});
