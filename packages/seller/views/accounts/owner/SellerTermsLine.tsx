/*
 * Shows the terms line and opens its link as a web page in the app's modal, under the link's own
 * title, instead of leaving for the browser.
 */
import { TncLinkText } from '@tavreno/common/ui/sections/TncLinkText';
import { WebPage } from '@tavreno/common/ui/webPage/WebPage';
import { useSellerNavigation } from '../../shared/useSellerNavigation';

/** What somebody agrees to by logging in. */
export const SellerTermsLine = () => {
  const navigation = useSellerNavigation();
  return (
    <TncLinkText
      openLink={({ url, title }) =>
        navigation.navigate('modal', { title, view: <WebPage url={url} />, screenName: 'web_view' })
      }
    />
  );
};
