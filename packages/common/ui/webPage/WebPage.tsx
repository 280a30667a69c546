import { StyleSheet, View } from 'react-native';
import { isValidHttpUrl } from '../../shared/utilities/urlSchemes';
import { COLORS } from '../theme/COLORS';
import { PageFrame } from './PageFrame';
import { PageProblem } from './PageProblem';

interface WebPageProps {
  /** Nothing is shown without one; any address but a web page's is refused. */
  url?: string;
  /** The page itself, in place of its address. */
  html?: string;
  /** Takes the page's links: then it leads nowhere by itself. */
  onLink?: (address: string) => void;
}

const contentOf = ({ url, html, onLink }: WebPageProps) => {
  if (html) return <PageFrame html={html} onLink={onLink} />;
  if (!url) return null;
  return isValidHttpUrl(url) ? <PageFrame onLink={onLink} url={url} /> : <PageProblem />;
};

export const WebPage = (props: WebPageProps) => <View style={styles.page}>{contentOf(props)}</View>;

// A browser's frame is clear where its page is.
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.white } });
