import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { AppText } from '@tavreno/common/ui/text/AppText';
import { LogoutConfirmation } from '@tavreno/seller/views/accounts/logout/LogoutConfirmation';
import { Example, Examples } from './Examples';

export const NoticesPart = () => {
  const [tries, setTries] = useState(0);
  const tryAgain = (): void => setTries((count) => count + 1);
  return (
    <Examples>
      <Example style={styles.inset} title="How often it was tried again">
        <AppText>{tries}</AppText>
      </Example>
      <Example title="Notice: nothing loaded">
        <Notice
          onPress={tryAgain}
          text="Check your connection and try again. What you have typed is still there."
          title="Your transactions didn’t load"
        />
      </Example>
      <Example title="Notice: nothing there yet">
        <Notice
          picture={COMMON_ICONS.placeholderListView}
          pictureStyle={styles.picture}
          text="Homes that you like will wait for you here."
          title="No saved homes yet"
        />
      </Example>
      <Example style={styles.light} title="TryAgain: a section that didn't load">
        <TryAgain onPress={tryAgain} />
      </Example>
      <Example style={styles.dark} title="TryAgain in the dark, with a long text">
        <TryAgain
          isLight
          onPress={tryAgain}
          text="The offers of the banks that you have chosen didn’t load"
        />
      </Example>
      <Example title="LogoutConfirmation, in a panel">
        <LogoutConfirmation />
      </Example>
    </Examples>
  );
};

const styles = StyleSheet.create({
  inset: { marginHorizontal: 16 },
  picture: { width: 160, height: 100 },
  light: { padding: 16, backgroundColor: '#ffffff' },
  dark: { padding: 16, backgroundColor: '#222222' },
});
