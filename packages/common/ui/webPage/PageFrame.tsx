import { useRef } from 'react';
import { WebView } from 'react-native-webview';
import { isValidHttpUrl } from '../../shared/utilities/urlSchemes';
import { PageLoading } from './PageLoading';
import { PageProblem } from './PageProblem';

/** The web view. A link in its page that is no web address, such as a phone number, opens the app for it. */
export const PageFrame = ({ url = '', html }: { url?: string; html?: string }) => {
  const page = useRef<WebView>(null);
  return (
    <WebView
      ref={page}
      // Android opens a window of its own for some links, and shows it nowhere.
      onOpenWindow={({ nativeEvent: { targetUrl } }) => {
        if (isValidHttpUrl(targetUrl))
          page.current?.injectJavaScript(`location.assign(${JSON.stringify(targetUrl)}); true;`);
      }}
      originWhitelist={['http://*', 'https://*']}
      renderError={() => <PageProblem tryAgain={() => page.current?.reload()} />}
      renderLoading={() => <PageLoading />}
      source={html ? { html } : { uri: url }}
      startInLoadingState
    />
  );
};
