import { StyleSheet, View } from 'react-native';
import { isValidHttpUrl } from '../../shared/utilities/urlSchemes';
import { COLORS } from '../theme/COLORS';
import { PageFrame } from './PageFrame';
import { PageProblem } from './PageProblem';

interface WebPageProps {
  /** Nothing is shown without one; any address but a web page's is refused. */
  url?: string;
}

export const WebPage = ({ url = '' }: WebPageProps) => (
  <View style={styles.page}>
    {isValidHttpUrl(url) ? <PageFrame url={url} /> : url !== '' && <PageProblem />}
  </View>
);

// A browser's frame is clear where its page is.
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.white } });
