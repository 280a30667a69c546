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
  /** Told of each address to which the page goes, perhaps more than once. */
  onAddress?: (address: string) => void;
  runsScripts?: boolean;
}

const contentOf = ({ url, html, ...rest }: WebPageProps) => {
  if (html) return <PageFrame {...rest} html={html} />;
  if (!url) return null;
  return isValidHttpUrl(url) ? <PageFrame {...rest} url={url} /> : <PageProblem />;
};

export const WebPage = (props: WebPageProps) => <View style={styles.page}>{contentOf(props)}</View>;

// A browser's frame is clear where its page is.
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.white } });
