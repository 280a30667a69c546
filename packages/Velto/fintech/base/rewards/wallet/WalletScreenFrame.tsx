/*
 * Puts the wallet history on a dark screen under a header with a back button. The screen's own
 * scrolling is switched off, which leaves that to the list.
 */
import { StyleSheet, View } from 'react-native';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { WalletHistoryList, type WalletHistoryListProps } from './WalletHistoryList';

/**
 * The props are the list's own and go through untouched, so a prop added to
 * `WalletHistoryListProps` reaches the list without a change here.
 */
export const WalletScreenFrame = (list: WalletHistoryListProps) => {
  const navigation = useSuiteNavigation();
  return (
    <Screen
      dark
      header={
        <View style={styles.header}>
          <PressArea
            accessibilityLabel="Back"
            hitSlop={24}
            onPress={() => navigation.goBack()}
            testID="wallet_back"
          >
            <ArrowLeft color={COLORS.white60} size={20} />
          </PressArea>
        </View>
      }
      scroll={false}
      testID="wallet_screen"
    >
      <WalletHistoryList {...list} />
    </Screen>
  );
};

const styles = StyleSheet.create({
  header: { alignItems: 'flex-start', paddingLeft: 24, paddingTop: 24, paddingBottom: 12 },
});
