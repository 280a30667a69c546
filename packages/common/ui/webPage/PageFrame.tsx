import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { openUrl } from '../../platform/openUrl';
import { isValidHttpUrl } from '../../shared/utilities/urlSchemes';
import { PageLoading } from './PageLoading';
import { PageProblem } from './PageProblem';
import { useTap } from './useTap';

/** What a page loads by itself: web pages, and the empty or written ones in its frames. */
const isPage = (url: string): boolean => isValidHttpUrl(url) || url.startsWith('about:');

interface PageFrameProps {
  url?: string;
  html?: string;
  onLink?: (address: string) => void;
  onAddress?: (address: string) => void;
  runsScripts?: boolean;
}

/**
 * The web view. A link in its page that is no web address, such as a phone number or a payment, opens the app for it,
 * but only after a tap: a page can follow its links by itself.
 */
export const PageFrame = ({ url = '', html, onLink, onAddress, runsScripts = true }: PageFrameProps) => {
  const page = useRef<WebView>(null);
  const { isFresh, handlers } = useTap();

  const mayLoad = (address: string): boolean => {
    onAddress?.(address);
    if (onLink && address !== (html ? 'about:blank' : url)) {
      onLink(address);
      return false;
    }
    if (isPage(address)) return true;
    if (isFresh()) openUrl(address).catch(() => {});
    return false;
  };

  return (
    <View {...handlers} style={styles.page}>
      <WebView
        ref={page}
        geolocationEnabled={false}
        javaScriptEnabled={runsScripts}
        // iOS asks for the app as a whole: another host's frame in the page would get it as well.
        mediaCapturePermissionGrantType="grantIfSameHostElseDeny"
        // Not every redirect asks whether it may load.
        onNavigationStateChange={({ url: address }) => onAddress?.(address)}
        // Android opens a window of its own for some links, and shows it nowhere.
        onOpenWindow={({ nativeEvent: { targetUrl } }) => {
          if (mayLoad(targetUrl) && isValidHttpUrl(targetUrl))
            page.current?.injectJavaScript(`location.assign(${JSON.stringify(targetUrl)}); true;`);
        }}
        onShouldStartLoadWithRequest={({ url: address }) => mayLoad(address)}
        // It would hand any other address to the phone without asking.
        originWhitelist={['*']}
        renderError={() => <PageProblem tryAgain={() => page.current?.reload()} />}
        renderLoading={() => <PageLoading />}
        source={html ? { html } : { uri: url }}
        startInLoadingState
      />
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
