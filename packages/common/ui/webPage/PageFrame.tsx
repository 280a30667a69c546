import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { openUrl } from '../../platform/openUrl';
import { isOwnPage, OWN_PAGE } from '../../shared/utilities/ownPage';
import { isValidHttpUrl } from '../../shared/utilities/urlSchemes';
import type { PageFrameProps } from './pageFrameProps';
import { PageLoading } from './PageLoading';
import { PageProblem } from './PageProblem';
import { useTap } from './useTap';

/** What a page loads by itself: web pages, and the empty or written ones in its frames. */
const isPage = (url: string): boolean => isValidHttpUrl(url) || url.startsWith('about:');

/** The web view runs it in whatever page it has got to. */
const onOwnPages = (script: string): string =>
  `if (new RegExp(${JSON.stringify(OWN_PAGE.source)}, 'i').test(location.href)) {\n${script}\n}\ntrue;`;

/**
 * The web view. A link in its page that is no web address, such as a phone number or a payment, opens the app for it,
 * but only after a tap: a page can follow its links by itself.
 */
export const PageFrame = ({
  ref,
  url = '',
  html,
  onLink,
  onAddress,
  mayOpen = () => true,
  onLoaded,
  onFailed,
  incognito = false,
  runsScripts = true,
  setUp,
  headers,
  onMessage,
  knowsPosition = false,
}: PageFrameProps) => {
  const page = useRef<WebView>(null);
  const canGoBack = useRef(false);
  const [isOwn, setOwn] = useState(isOwnPage(url));
  const { isFresh, handlers } = useTap();

  useImperativeHandle(
    ref,
    () => ({
      goBack: () => {
        if (canGoBack.current) page.current?.goBack();
        return canGoBack.current;
      },
    }),
    [],
  );

  const mayLoad = (address: string): boolean => {
    onAddress?.(address);
    if (!mayOpen(address)) return false;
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
        geolocationEnabled={knowsPosition && isOwn}
        incognito={incognito}
        injectedJavaScriptBeforeContentLoaded={setUp && onOwnPages(setUp)}
        javaScriptEnabled={runsScripts}
        // iOS asks for the app as a whole: another host's frame in the page would get it as well.
        mediaCapturePermissionGrantType="grantIfSameHostElseDeny"
        onError={onFailed}
        onLoad={onLoaded}
        onMessage={
          onMessage &&
          (({ nativeEvent: { url: sender, data } }) => {
            if (isOwnPage(sender)) onMessage(data);
          })
        }
        // Not every redirect asks whether it may load.
        onNavigationStateChange={({ url: address, canGoBack: can }) => {
          canGoBack.current = can;
          setOwn(isOwnPage(address));
          onAddress?.(address);
        }}
        // Android opens a window of its own for some links, and shows it nowhere.
        onOpenWindow={({ nativeEvent: { targetUrl } }) => {
          if (mayLoad(targetUrl) && isValidHttpUrl(targetUrl))
            page.current?.injectJavaScript(`location.assign(${JSON.stringify(targetUrl)}); true;`);
        }}
        onShouldStartLoadWithRequest={({ url: address }) => mayLoad(address)}
        // It would hand any other address to the phone without asking.
        originWhitelist={['*']}
        renderError={() =>
          onFailed ? <PageLoading /> : <PageProblem tryAgain={() => page.current?.reload()} />
        }
        renderLoading={() => <PageLoading />}
        source={html ? { html } : { uri: url, headers: isOwnPage(url) ? headers : undefined }}
        startInLoadingState
      />
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
