import { StyleSheet, View } from 'react-native';
import { isValidHttpUrl } from '../../shared/utilities/urlSchemes';
import { COLORS } from '../theme/COLORS';
import { PageFrame } from './PageFrame';
import type { PageFrameProps } from './pageFrameProps';
import { PageProblem } from './PageProblem';

const contentOf = ({ url, html, ...rest }: PageFrameProps) => {
  if (html) return <PageFrame {...rest} html={html} />;
  if (!url) return null;
  return isValidHttpUrl(url) ? <PageFrame {...rest} url={url} /> : <PageProblem />;
};

/** A web page. Without an address nothing is shown, and any but a web page's is refused. */
export const WebPage = (props: PageFrameProps) => <View style={styles.page}>{contentOf(props)}</View>;

// A browser's frame is clear where its page is.
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.white } });
