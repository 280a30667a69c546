/*
 * Frames a news page: the status bar, then the header with its back button, then whatever the page
 * passes as children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StatusBarView } from '@tavreno/common/ui/headers/StatusBarView';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { NewsHeader, type NewsHeaderProps } from './NewsHeader';

interface NewsPageProps extends NewsHeaderProps {
  /**
   * Marks the outermost view, so a test can tell which page is shown.
   */
  testID: string;
  children: ReactNode;
}

/** What the pages of the reader have in common. */
export const NewsPage = ({ navigation, testID, children }: NewsPageProps) => (
  <View style={styles.page} testID={testID}>
    <StatusBarView backgroundColor={COLORS.white} barStyle="dark-content" />
    <NewsHeader navigation={navigation} />
    {children}
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.white } });
